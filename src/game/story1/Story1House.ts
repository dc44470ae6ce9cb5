import { type Node, Sprite, tween } from '../../engine';
import { type Act, meanwhile, move, now, play, put, repeat, type Stage, sound } from '../chapter/acts';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

const WINDOW = 14;

/** One swing of a thing that is held in the hand. */
const swing = (name: string, seconds: number, there: number, back: number): Act<Stage>[] => [
  move(name, seconds, { angle: there }, 'sineInOut'),
  move(name, seconds, { angle: back }, 'sineInOut'),
];
/** Where the dustpan stands, seen from broom and dustpan's own node and from the rubbish. */
const PAN = { x: 465, y: -30 };
const PAN_IN_JUNK = { x: 302, y: -36 };
/** How far the broom's bristles are below the hand that holds it. */
const BROOM = 180;

/** The heaps in the order in which they are swept up, each with the place behind it where the broom begins. */
const HEAPS: [heap: string, x: number, y: number][] = [
  ['room1_trash6', 230, -40],
  ['room1_trash7', 20, -40],
  ['room1_trash8', 70, 60],
  ['room1_trash5', -120, 20],
];

const strike = swing('harmer', 0.25, -120, -90);

/** The heroine's room. */
export class Story1House extends ChapterHouse {
  /** Broom, dustpan and dirt. */
  besomNode!: Node;

  get def() {
    return room;
  }

  /** The broom sweeps heap after heap into the dustpan before the rubbish goes. */
  ShowBesom(onDone: () => void) {
    const junk = this.piece('junk');
    const slide = (name: string) =>
      now(() => {
        tween(junk.find(name)!)
          .to(0.5, { ...PAN_IN_JUNK, scale: 0.3, angle: -50 }, 'quadIn')
          .to(0.08, { opacity: 0 })
          .start();
      });
    const sweep = ([heap, x, y]: (typeof HEAPS)[number], i: number): Act<Stage>[] => [
      move('besom', 0.2, { x, y: y + BROOM, angle: -16 }, 'quadInOut'),
      sound('clean'),
      slide(heap),
      move('besom', 0.5, { x: PAN.x - 84, y: PAN.y + BROOM + 6, angle: 22 }, 'quadIn'),
      // What came last lies on top.
      ...(i % 2 ? [] : [put(`besom1_4/${1 + i / 2}`, { opacity: 255, x: i * 6 - 8, y: i * 5 - 10, scale: 0.4 })]),
      meanwhile(move(`besom1_4/${1 + Math.floor(i / 2)}`, 0.2, { scale: 0.85 + (i % 2) * 0.3 }, 'backOut')),
      meanwhile(move('besom1_4', 0.08, { angle: -5 }), move('besom1_4', 0.14, { angle: 0 }, 'backOut')),
    ];
    play<Stage>(
      { node: this.node, props: this.besomNode },
      [
        put('besom1_4', { x: PAN.x + 160, y: PAN.y }),
        put('', { opacity: 255 }),
        move('besom1_4', 0.3, PAN, 'backOut'),
        ...HEAPS.flatMap(sweep),
        move('besom1_4', 0.25, { y: PAN.y + 26 }, 'backOut'),
        put('', { opacity: 0 }),
      ],
      onDone,
    );
  }

  /** The hammer takes out the old window and puts in the chosen one. */
  PlayHarmerAnim() {
    const window = this.piece('window');
    const breakOut = now(() => {
      window.getComponent(Sprite)!.picture = 'room1_trash14';
      this.smokeOn(window);
    });
    play<Stage>({ node: this.node, props: this.node }, [
      put('harmer', { opacity: 255 }),
      breakOut,
      sound('hammer'),
      ...repeat(2, ...strike),
      put('harmer', { x: 134, y: 68 }),
      ...repeat(2, ...strike),
      now(() => this.ChangeHouse(WINDOW, this.houseData[WINDOW])),
      put('harmer', { opacity: 0 }),
    ]);
  }
}
