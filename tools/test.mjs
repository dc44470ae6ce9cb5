// npm test: everything that has to pass before a change lands.
import { installPackages, run } from './setUp.mjs';

process.chdir(new URL('..', import.meta.url).pathname);
installPackages();
run('npm', 'run', '--silent', 'chromium');
run('npm', 'run', '--silent', 'check');
run('npm', 'run', '--silent', 'build');
run('npx', 'vitest', 'run');
