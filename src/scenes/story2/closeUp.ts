import { HEAD } from '../../../art/story2/skeletons';
import type { ParticleEffect } from '../../engine';
import { Story2Dress } from '../../game/story2/Story2Dress';
import { Story2Make } from '../../game/story2/Story2Make';
import * as chapter from '../chapter/closeUp';
import { stream } from '../chapter/tools';
import { person } from './person';

/** Cold air sinks from the ice. */
const cold: ParticleEffect = {
  pictures: ['s2_tool_cold'],
  rate: 5,
  life: [0.8, 1.3],
  area: [60, 20],
  speed: [20, 50],
  direction: [240, 300],
  size: [0.5, 0.8],
  endSize: 1.1,
  fadeIn: 0.3,
  fadeOut: 0.6,
};

/** The editor of chapter 2 before the mirror. */
export const closeUp = () =>
  chapter.closeUp({
    make: new Story2Make(),
    dress: new Story2Dress(),
    person,
    head: HEAD,
    carried: { ice: [stream('cold', cold, { x: -60, y: -20, active: false })] },
  });
