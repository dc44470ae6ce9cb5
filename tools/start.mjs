// npm start: installs, builds and serves the game. Further arguments go to the server, such as --host or --port 8080.
import { installPackages, run } from './setUp.mjs';

/** What a new player sees in the first chapter. Everything else is drawn while they play. */
const SEEN_FIRST = 'start common chapter story1 openPage cast taskThings mergeItems combieGame'.split(' ');
const VITE = 'node_modules/vite/bin/vite.js';

process.chdir(new URL('..', import.meta.url).pathname);
installPackages();
run('node', 'tools/build.mjs', ...SEEN_FIRST);
// Sizes of files tell a player nothing.
run('node', VITE, 'build', '--logLevel', 'error');
run('node', VITE, 'preview', '--config', 'tools/start.config.ts', ...process.argv.slice(2));
