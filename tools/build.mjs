// Makes everything that the game loads beside its code: content tables, fonts, pictures. What is unchanged is kept.
// With names of bundles it makes only their pictures.
import { copyFileSync } from 'node:fs';
import { installPackages, runTogether } from './setUp.mjs';

installPackages();
const step = (tool, ...names) => ['node', '--import', 'tsx', `tools/${tool}.ts`, ...names];
await runTogether(step('art/build', ...process.argv.slice(2)), step('tables'), step('fonts/build'));
copyFileSync('NOTICES.md', 'generated/NOTICES.md');
copyFileSync('node_modules/@fontsource/noto-sans-sc/LICENSE', 'generated/fonts/LICENSE');
