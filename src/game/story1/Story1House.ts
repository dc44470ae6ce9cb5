import { Sprite } from '../../engine';
import { type Act, move, now, play, put, repeat, type Stage, sound } from '../chapter/acts';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

const WINDOW = 14;

/** One swing of a thing that is held in the hand. */
const swing = (name: string, seconds: number, there: number, back: number): Act<Stage>[] => [
  move(name, seconds, { angle: there }, 'sineInOut'),
  move(name, seconds, { angle: back }, 'sineInOut'),
];
const strike = swing('harmer', 0.25, -120, -90);

/** The heroine's room. */
export class Story1House extends ChapterHouse {
  get def() {
    return room;
  }

  /** The hammer takes out the old window and puts in the chosen one. */
  PlayHarmerAnim() {
    const [window] = this.piecesOf(WINDOW);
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
