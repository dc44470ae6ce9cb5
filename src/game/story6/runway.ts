import { type Node, tween, type Values } from '../../engine';
import { type Act, meanwhile, move, now, sound, wait } from '../chapter/acts';
import type { ChapterGame } from '../chapter/ChapterGame';

type Acts = Act<ChapterGame>[];

const her = (run: (person: ChapterGame['makePerson']) => void): Act<ChapterGame> =>
  now(({ houseDress }) => run(houseDress.modelNode));

const light = (part: string, seconds: number, opacity: number): Act<ChapterGame> =>
  now(({ houseDress }) => void tween(houseDress.part(part)).to(seconds, { opacity }).start());

const flashes = (areOn: boolean): Act<ChapterGame> =>
  now(({ houseDress }) => {
    houseDress.part('runway/flashes').active = areOn;
  });

/** The catwalk, straight towards the player. */
const walk = (seconds: number, to: Values<Node>): Acts => [
  her((person) => person.PlayAnim('t_1walk', true)),
  ({ houseDress }, next) => void tween(houseDress.modelNode.node).to(seconds, to).call(next).start(),
];

/** Her home is lit for an evening: whatever she wears, also its own green, shines before it. */
export const lowLight = light('dusk', 0, 150);

/**
 * Her wish: one runway to its end. It leads from her wardrobe out into the night. Where everybody waits for it she
 * stumbles, on purpose, and makes a curtsy of it; then she walks on, to where the photo is taken.
 */
export const runway: Acts = [
  ...walk(1.4, { x: 130 }),
  light('dusk', 1, 255),
  light('runway', 1, 255),
  light('person/spotlight', 1, 255),
  flashes(true),
  meanwhile(move('house', 2, { x: -100, y: 370, scale: 1.2 }, 'quadInOut')),
  ...walk(2.8, { x: 86, y: -255, scale: 0.5 }),
  flashes(false),
  meanwhile(move('house', 0.4, { x: -116, y: 440, scale: 1.35 }, 'quadOut')),
  her((person) => {
    person.PlayAnim('6fall');
    person.OpenEye();
  }),
  wait(2),
  flashes(true),
  sound('shutter'),
  wait(1.6),
  // All her lights go on for the photo.
  light('dusk', 2.4, 0),
  meanwhile(move('house', 2.4, { x: -65, y: 131, scale: 0.75 }, 'quadInOut')),
  ...walk(1, { x: 96, y: -202, scale: 0.64 }),
];
