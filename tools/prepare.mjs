// Stands before every tool in package.json, so that each works as the first command after a clone: installs the packages
// and runs the named build steps. What is unchanged is kept.
import { installPackages, run } from './setUp.mjs';

process.chdir(new URL('..', import.meta.url).pathname);
installPackages();
for (const step of process.argv.slice(2)) run('npm', 'run', '--silent', step);
