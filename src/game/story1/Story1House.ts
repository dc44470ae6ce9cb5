import { type Node, Sprite } from '../../engine';
import { type Act, meanwhile, move, now, play, put, repeat, type Stage, sound } from '../chapter/acts';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

const WINDOW = 14;

/** One swing of a thing that is held in the hand. */
const swing = (name: string, seconds: number, there: number, back: number): Act<Stage>[] => [
  move(name, seconds, { angle: there }, 'sineInOut'),
  move(name, seconds, { angle: back }, 'sineInOut'),
];
const sweep = swing('besom', 0.3, 25, -20);
/** Dirt rolls into the dustpan. */
const dirt = (name: string, x: number, y: number) =>
  meanwhile(put(name, { opacity: 255 }), move(name, 0.3, { x, y }, 'quadOut'));

const sweeping: Act<Stage>[] = [
  put('', { opacity: 255 }),
  move('besom1_4', 0.3, { x: 117, y: 47 }),
  ...sweep,
  dirt('besom1_4/1', -4, -9),
  sound('clean'),
  ...repeat(2, ...sweep),
  move('besom1_4', 0.2, { x: 189, y: 62 }),
  move('besom1_4', 0.3, { x: 227, y: 24 }),
  move('besom', 0.2, { x: 113, y: 195 }),
  sound('clean'),
  ...sweep,
  dirt('besom1_4/2', 12, -28),
  ...repeat(2, ...sweep),
  put('', { opacity: 0 }),
];

const strike = swing('harmer', 0.25, -120, -90);

/** The heroine's room. */
export class Story1House extends ChapterHouse {
  /** Broom, dustpan and dirt. */
  besomNode!: Node;

  get def() {
    return room;
  }

  /** The broom sweeps up before the rubbish goes. */
  ShowBesom(onDone: () => void) {
    play<Stage>({ node: this.node, props: this.besomNode }, sweeping, onDone);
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
