import { HEAD } from '../../../art/story5/skeletons';
import type { ParticleEffect } from '../../engine';
import { Story5Dress } from '../../game/story5/Story5Dress';
import { Story5Make } from '../../game/story5/Story5Make';
import * as chapter from '../chapter/closeUp';
import { BROWN, snippets } from '../chapter/toolEffects';
import { several, stream } from '../chapter/tools';
import { person } from './person';

const OFF = { active: false };
/** Shorter than what a long cut leaves. */
const bits: ParticleEffect = { ...snippets(...BROWN), area: [60, 30], size: [0.2, 0.4] };
const LOCKS = Array.from({ length: 12 }, (_, i) => `s5_tool_strand${(i % 2) + 1}`);

/** The doctor of chapter 5 before the mirror. */
export const closeUp = () =>
  chapter.closeUp({
    make: new Story5Make(),
    dress: new Story5Dress(),
    person,
    head: HEAD,
    strands: [
      [58, 46],
      [80, 70],
      [86, 94],
    ],
    carried: {
      cuthair: [stream('part', bits, { y: -100, ...OFF })],
      shaver: [stream('part', bits, { x: -14, y: 58, ...OFF })],
    },
    left: [several('locks', LOCKS)],
  });
