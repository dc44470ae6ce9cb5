// Checks the content tables and writes them as the JSON file that the game loads, by their paths.
import { mkdirSync, writeFileSync } from 'node:fs';
import { tables } from '../tables';

let problems = 0;
for (const { path, check } of tables) {
  check?.((problem) => {
    problems++;
    console.error(`${path}: ${problem}`);
  });
}
if (problems) process.exit(1);

mkdirSync('generated', { recursive: true });
writeFileSync('generated/tables.json', JSON.stringify(Object.fromEntries(tables.map((t) => [t.path, t.content]))));
