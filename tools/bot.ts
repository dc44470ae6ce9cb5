// npm run bot -- NAME [CHAPTER] [--runs N] [--seed S]: plays without a screen on a fast clock. Without a name, every
// bot plays; the bot of the chapters plays the first one, or the given one.
import { readdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import '../tests/setup';
import type { Outcome, PlayOptions } from '../tests/play/Bot';
import { progress } from './progress';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { runs: { type: 'string' }, seed: { type: 'string', default: '1' } },
});
const folder = new URL('../tests/play/bots/', import.meta.url);
const known = readdirSync(folder).map((file) => file.replace('.ts', ''));
const isNumber = (text: string) => Number(text) > 0;
const chapter = Number(positionals.find(isNumber) ?? 1);
const runs = values.runs ? Number(values.runs) : undefined;
const chosen = positionals.filter((text) => !isNumber(text));
const names = chosen.length ? chosen : known;

const total: Outcome = { runs: 0, stuck: 0, lost: 0, errors: 0 };
for (const name of names) {
  if (!known.includes(name)) throw new Error(`There is no bot "${name}". Known: ${known.join(', ')}`);
  const { play } = (await import(`${folder}${name}.ts`)) as { play(options: PlayOptions): Promise<Outcome> };
  const outcome = await play({
    runs,
    seed: Number(values.seed),
    chapter,
    onRun: progress(`${name}, runs played`, runs),
  });
  for (const key of Object.keys(total) as (keyof Outcome)[]) total[key] += outcome[key];
}
console.log(`bot: ${total.runs} runs, ${total.stuck} stuck, ${total.lost} lost, ${total.errors} errors`);
process.exitCode = total.stuck + total.lost + total.errors ? 1 : 0;
