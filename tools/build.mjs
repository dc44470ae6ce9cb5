// Makes everything that the game loads beside its code: content tables, fonts, pictures. What is unchanged is kept.
// With names of bundles it makes only their pictures.
import { copyFileSync } from 'node:fs';
import { installPackages, run } from './setUp.mjs';

installPackages();
for (const step of ['tables', 'fonts']) run('npm', 'run', '--silent', step);
run('npm', 'run', '--silent', 'art', '--', ...process.argv.slice(2));
copyFileSync('NOTICES.md', 'generated/NOTICES.md');
copyFileSync('node_modules/@fontsource/noto-sans-sc/LICENSE', 'generated/fonts/LICENSE');
