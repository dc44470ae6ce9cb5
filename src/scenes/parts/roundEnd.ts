import { assign, component, type Node, node, type ParticleEffect, Particles } from '../../engine';
import { Hurry } from '../../game/common/Hurry';
import { blocker, dim, FULL, hold, type PanelTone, picture, ribbon } from '../kit';

/** What lies over a lost level for a moment; `showLoss` lets it appear. */
export function lossOverlay(text: string): Node {
  const icon = node(
    'icon',
    { y: 60 },
    picture('light', 'light', { scale: 1.3, colour: 0xb9a2f2, opacity: 150 }),
    picture('cat', 'cat_lost', { y: 60, scale: 1.15 }),
    assign(ribbon('word', text, 'lavender', 540), { y: -120 }),
  );
  const overlay = blocker('failBlock', dim('bg'), icon);
  overlay.addComponent(Hurry);
  return assign(overlay, { active: false });
}

const PARTY = [0xff7fa6, 0xffc84a, 0x5fdccb, 0xa37beb, 0xffffff];

const confetti: ParticleEffect = {
  pictures: ['bit_strip', 'bit_curl', 'bit_dot', 'bit_strip'],
  colours: PARTY,
  burst: 34,
  life: [1.8, 3.2],
  speed: [520, 1250],
  gravity: 620,
  drag: 0.55,
  size: [0.5, 0.95],
  angle: [0, 360],
  spin: [-320, 320],
  fadeOut: 0.25,
};

const cannon = (name: string, side: -1 | 1): Node => {
  const direction: [number, number] = side < 0 ? [48, 82] : [98, 132];
  const effect = { ...confetti, direction };
  const stars: ParticleEffect = {
    ...effect,
    pictures: ['bit_star', 'bit_sparkle'],
    colours: undefined,
    burst: 9,
    speed: [450, 1000],
  };
  const parts = [effect, stars].map((each) => node('part', {}, component(Particles, { effect: each })));
  return node(name, { x: side * 330, y: -330, active: false }, ...parts);
};

/** What a won level shows: a banner with the text, then `prizes` among paper streamers; `showWin` plays it. */
export function winPage(text: string, tone: PanelTone, ...prizes: Node[]): Node {
  const start = node(
    'start',
    { y: 80 },
    picture('beams', 'beams', { scale: 1.05, opacity: 170 }),
    picture('cat', 'cat_won', { y: 90, scale: 1.25 }),
    assign(ribbon('word', text, tone, 600), { y: -90, scale: 1.1 }),
  );
  const end = hold(node('end', {}, ...prizes), FULL);
  const page = blocker('succPage', dim(), start, end, cannon('part1', -1), cannon('part2', 1));
  page.addComponent(Hurry);
  return assign(page, { active: false });
}
