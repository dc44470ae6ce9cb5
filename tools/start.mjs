// npm start: installs, builds and serves the game. Further arguments go to the server, such as --host or --port 8080.
import { installPackages, run } from './setUp.mjs';

process.chdir(new URL('..', import.meta.url).pathname);
installPackages();
run('npm', 'run', '--silent', 'build');
run('npx', 'vite', 'preview', ...process.argv.slice(2));
