// Checks the content tables and writes them as the JSON files that the game loads.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { tables } from '../tables';

let problems = 0;
for (const { path, check } of tables) {
  check?.((problem) => {
    problems++;
    console.error(`${path}: ${problem}`);
  });
}
if (problems) process.exit(1);

for (const { path, content } of tables) {
  const file = `generated/tables/${path}.json`;
  const text = JSON.stringify(content);
  if (existsSync(file) && readFileSync(file, 'utf8') === text) continue;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, text);
}
