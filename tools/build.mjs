// Makes everything that the game loads beside its code: content tables, fonts, pictures. What is unchanged is kept.
import { copyFileSync } from 'node:fs';
import { installPackages, run } from './setUp.mjs';

installPackages();
for (const step of ['tables', 'fonts', 'art']) run('npm', 'run', '--silent', step);
copyFileSync('NOTICES.md', 'generated/NOTICES.md');
copyFileSync('node_modules/@fontsource/noto-sans-sc/LICENSE', 'generated/fonts/LICENSE');
