// npm run levels: composes the boards of the grid puzzle, plays them until their numbers suit, writes
// tables/levels/levels.ts and prints how often they are won. `npm run levels -- 40 45` makes only these anew;
// `npm run levels -- curve` plays the boards as they stand and changes nothing.
import { fork } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { levels } from '../../tables/levels/levels';
import { progress } from '../progress';
import { knownWords } from '../usage';
import { planLevels } from './plan';
import { FIRST_HIT, measure, type TunedLevel, tune } from './tune';

const COUNT = 310;
const PROCESSES = Number(process.env.PROCESSES ?? 3);

/** A level may be won so much more or less often than wished for; below the least share it is no fun. */
const TOLERANCE = 0.15;
const LEAST = 0.2;
/** A first progress that comes so many blocks later than planned is no fault. */
const SPARE_START = 4;
/** So many blocks more than planned make no level too long. */
const SPARE_BLOCKS = 6;

const USAGE = `npm run levels             composes all levels anew, which takes long, and writes them
npm run levels -- 40 45    only these
npm run levels -- curve    prints how often the levels are won as they stand; with numbers, only these`;
const isLevel = (word: string) => Number.isInteger(Number(word)) && Number(word) > 0 && Number(word) <= COUNT;
const words = knownWords((word) => word === 'curve' || isLevel(word), USAGE);
const isCurve = words.includes('curve');
const asked = words.filter(isLevel).map(Number);
/** Boards to choose from; more for a few levels that have to become better. */
const BOARDS = asked.length > 0 && asked.length < 40 ? 60 : 9;
const plans = planLevels(COUNT).filter(({ level }) => asked.length === 0 || asked.includes(level));

if (process.send) {
  const share = Number(process.env.SHARE);
  for (const plan of plans.filter((_, i) => i % PROCESSES === share))
    process.send?.(isCurve ? measure(plan.level) : tune(plan, BOARDS));
  process.disconnect?.();
} else {
  const found: TunedLevel[] = [];
  const onTuned = progress(isCurve ? 'Levels played' : 'Levels composed', plans.length);
  const work = (share: number) =>
    new Promise<void>((resolve, reject) => {
      const env = { ...process.env, SHARE: `${share}` };
      const child = fork(fileURLToPath(import.meta.url), process.argv.slice(2), { env });
      child.on('message', (level) => {
        found.push(level as TunedLevel);
        onTuned();
      });
      child.on('exit', (code) => (code ? reject(new Error(`A process has ended with ${code}`)) : resolve()));
    });
  await Promise.all(Array.from({ length: PROCESSES }, (_, share) => work(share)));
  found.sort((a, b) => a.level - b.level);
  print(found);
  if (isCurve) judge(found);
  else write(found);
}

function write(found: TunedLevel[]) {
  const lines = levels.map((line) => [...line] as (typeof levels)[number]);
  for (const { level, goal, board, ordinary } of found) {
    const targets = Object.entries(goal.targets ?? {}).map((pair) => pair.join('*'));
    lines[level - 1] = [
      goal.targetScore ? `s${goal.targetScore}` : targets.join(' '),
      board,
      Math.round(ordinary * 100),
    ];
  }
  const text = lines.map(([goal, board, wins]) => `  ['${goal}', '${board}', ${wins}],\n`).join('');
  writeFileSync(
    'tables/levels/levels.ts',
    `/**
 * The levels of the grid puzzle: the goal, the start board (see board.ts), and the percentage of games that an ordinary
 * player wins without tools. Made by \`npm run levels\`; a line may also be changed by hand.
 */
export const levels: [goal: string, board: string, wins: number][] = [
${text}];
`,
  );
}

/** One bar a level; the mark is what was wished for. */
function print(found: TunedLevel[]) {
  const wishes = new Map(plans.map(({ level, wins }) => [level, wins]));
  for (const { level, ordinary, careful, drops } of found) {
    const bar = '█'.repeat(Math.round(ordinary * 40)).padEnd(41, ' ');
    const wish = Math.round((wishes.get(level) ?? 0) * 40);
    const marked = `${bar.slice(0, wish)}|${bar.slice(wish + 1)}`;
    const numbers = [ordinary, careful].map((share) => `${Math.round(share * 100)}`.padStart(4)).join('');
    console.log(`${`${level}`.padStart(4)} ${marked}${numbers} % ${Math.round(drops)} blocks`);
  }
}

/** Tells whether the levels are as hard and as long as they should be. */
function judge(found: TunedLevel[]) {
  const wishes = plans.map(({ wins }) => wins);
  const wins = found.map(({ ordinary }) => ordinary);
  const wrong = found.filter(({ ordinary }, i) => ordinary < LEAST || Math.abs(ordinary - wishes[i]) > TOLERANCE);
  const percent = (share: number) => `${Math.round(share * 100)} %`;
  console.log(`An ordinary player wins ${percent(Math.min(...wins))} to ${percent(Math.max(...wins))} of the games.`);
  const rest = wrong.length ? `but for ${wrong.map(({ level }) => level).join(' ')}` : 'all of them';
  console.log(`Levels are within ${percent(TOLERANCE)} of what was wished for, ${rest}.`);
  const long = found.filter(({ drops }, i) => drops > plans[i].longest + SPARE_BLOCKS).map(({ level }) => level);
  console.log(`Too long: ${long.join(' ') || 'none'}.`);
  const slow = found.filter(({ firstHit }) => firstHit > FIRST_HIT + SPARE_START).map(({ level }) => level);
  console.log(`First progress comes late: ${slow.join(' ') || 'never'}.`);
}
