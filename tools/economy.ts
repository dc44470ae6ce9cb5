// npm run economy -- [--seed S]: simulated players earn the story's stars; prints how long each chapter takes.
import { parseArgs } from 'node:util';
import '../tests/setup';
import { type ChapterReport, type Habit, habits, playStory } from '../tests/play/playStory';
import { progress } from './progress';

const { values } = parseArgs({ options: { seed: { type: 'string', default: '1' } } });
/** Whoever plays with a little thought has the first chapter after so many days. */
const MOST_DAYS = 3;
/** A player who comes more often in a row without earning a star gives up. */
const MOST_VAIN_VISITS = 4;
/** A player who has more gold than this has no use for it. */
const MOST_GOLD = 10_000;

const problems: string[] = [];
const days: string[] = [];

function judge(name: string, habit: Habit, chapters: ChapterReport[]) {
  if (chapters.length < habit.chapters) problems.push(`the ${name} player is stuck in chapter ${chapters.length + 1}`);
  else if (!habit.isCareless && chapters[0].days > MOST_DAYS)
    problems.push(`the ${name} player's first chapter takes more than ${MOST_DAYS} days`);
  if (chapters.some(({ gold }) => gold > MOST_GOLD)) problems.push(`the ${name} player's gold is worth nothing`);
  const vain = Math.max(...chapters.map(({ vainVisits }) => vainVisits));
  if (vain > MOST_VAIN_VISITS) problems.push(`the ${name} player comes ${vain} times in a row without earning a star`);
}

for (const [name, habit] of Object.entries<Habit>(habits)) {
  console.log(`\nA ${name} player:`);
  const chapters = await playStory(
    habit,
    Number(values.seed),
    habit.chapters,
    progress('Chapters earned', habit.chapters),
  );
  console.table(
    Object.fromEntries(
      chapters.map((chapter, index) => [
        `chapter ${index + 1}`,
        {
          ...chapter,
          days: Number(chapter.days.toFixed(1)),
          energyPerStar: Math.round(chapter.energy / chapter.stars),
        },
      ]),
    ),
  );
  judge(name, habit, chapters);
  const total = chapters.reduce((sum, chapter) => sum + chapter.days, 0);
  days.push(`${name} ${total.toFixed(0)} days for ${chapters.length} chapters`);
}

if (problems.length) process.exitCode = 1;
console.log(problems.length ? `economy: BAD: ${problems.join('; ')}` : `economy: good (${days.join(', ')})`);
