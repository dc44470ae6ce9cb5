// Makes everything that the game loads beside its code: content tables, fonts, pictures. What is unchanged is kept.
import { run } from './setUp.mjs';

for (const step of ['tables', 'fonts', 'art']) run('npm', 'run', '--silent', step);
