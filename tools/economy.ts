// npm run economy -- [--seed S]: simulated players earn the whole story's stars; prints how long each chapter takes.
import { parseArgs } from 'node:util';
import '../tests/setup';
import { CHAPTERS, habits, playStory } from '../tests/play/playStory';

const { values } = parseArgs({ options: { seed: { type: 'string', default: '1' } } });

const problems: string[] = [];
const days: string[] = [];

for (const [name, habit] of Object.entries(habits)) {
  const chapters = await playStory(habit, Number(values.seed));
  console.log(`\nA ${name} player:`);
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
  const total = chapters.reduce((sum, chapter) => sum + chapter.days, 0);
  days.push(`${name} ${total.toFixed(0)} days`);
  if (chapters.length < CHAPTERS) problems.push(`the ${name} player is stuck in chapter ${chapters.length + 1}`);
  else if (chapters[0].days > 3) problems.push(`the ${name} player's first chapter takes more than three days`);
}

if (problems.length) process.exitCode = 1;
console.log(problems.length ? `economy: BAD: ${problems.join('; ')}` : `economy: good (${days.join(', ')})`);
