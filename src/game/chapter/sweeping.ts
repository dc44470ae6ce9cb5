import { component, type Node, node, type ParticleEffect, Particles, type Point, tween } from '../../engine';
import { type Act, meanwhile, move, now, play, put, type Stage, sound } from './acts';

/** How a room's rubbish is swept up. */
export interface Sweeping {
  /** The heaps in the order in which they are swept up, each with the place behind it where the broom begins. */
  heaps: [heap: string, x: number, y: number][];
  /** Where the dustpan stands, seen from broom and dustpan's own node and from the rubbish. */
  pan: Point;
  panInJunk: Point;
}

/** How far the broom's bristles are below the hand that holds it. */
const BROOM = 180;

/** What the bristles stir up. */
const dust: ParticleEffect = {
  pictures: ['bit_puff'],
  colours: [0xf3e6d6, 0xffffff],
  rate: 15,
  life: [0.4, 0.8],
  area: [90, 16],
  speed: [20, 90],
  direction: [20, 150],
  size: [0.2, 0.45],
  endSize: 1,
  fadeIn: 0.2,
  fadeOut: 0.7,
};

/** The broom sweeps heap after heap into the dustpan. `broom` holds broom, dustpan and dirt. */
export function sweep(broom: Node, junk: Node, { heaps, pan, panInJunk }: Sweeping, onDone: () => void) {
  const cloud = broom.find('besom')!.add(node('dust', { y: -BROOM }, component(Particles, { effect: dust })));
  // The bristles press a heap together before it slides.
  const slide = (name: string) =>
    now(() => {
      const heap = junk.find(name)!;
      tween(heap)
        .to(0.14, { scaleX: heap.scaleX * 0.86, scaleY: heap.scaleY * 1.08 }, 'quadOut')
        .to(0.36, { ...panInJunk, scaleX: 0.3, scaleY: 0.3, angle: -50 }, 'quadIn')
        .to(0.08, { opacity: 0 })
        .start();
    });
  const stroke = ([heap, x, y]: Sweeping['heaps'][number], i: number): Act<Stage>[] => [
    move('besom', 0.2, { x: x - 16, y: y + BROOM + 10, angle: -24 }, 'quadInOut'),
    sound('clean'),
    slide(heap),
    move('besom', 0.5, { x: pan.x - 84, y: pan.y + BROOM + 6, angle: 22 }, 'quadIn'),
    // What came last lies on top.
    ...(i % 2 ? [] : [put(`besom1_4/${1 + i / 2}`, { opacity: 255, x: i * 6 - 8, y: i * 5 - 10, scale: 0.4 })]),
    meanwhile(move(`besom1_4/${1 + Math.floor(i / 2)}`, 0.2, { scale: 0.85 + (i % 2) * 0.3 }, 'backOut')),
    meanwhile(move('besom1_4', 0.08, { angle: -5 }), move('besom1_4', 0.14, { angle: 0 }, 'backOut')),
  ];
  play<Stage>(
    { node: broom, props: broom },
    [
      put('besom1_4', { x: pan.x + 160, y: pan.y }),
      put('', { opacity: 255 }),
      move('besom1_4', 0.3, pan, 'backOut'),
      ...heaps.flatMap(stroke),
      move('besom1_4', 0.25, { y: pan.y + 26 }, 'backOut'),
      put('', { opacity: 0 }),
      now(() => cloud.destroy()),
    ],
    onDone,
  );
}
