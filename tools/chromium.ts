// npm run chromium: installs the browser for tests and film strips on a Debian machine that has none. Ahead of them all,
// because two installations at a time lock each other out.
import { spawnSync } from 'node:child_process';
import { lookForChromium, onPath } from '../tests/browser/page';

/** Another command may be installing it at this moment: the second one waits, and finds it there. */
const INSTALL = `flock "$(command -v apt-get)" sh -c '
  command -v chromium || { apt-get update -qq && apt-get install -y -qq chromium fonts-noto-cjk; }'`;

if (!lookForChromium() && process.getuid?.() === 0 && onPath('apt-get')) {
  console.log('Installing Chromium');
  const { status, stdout, stderr } = spawnSync('sh', ['-c', INSTALL], {
    encoding: 'utf8',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
  // What needs no browser can still run.
  if (status !== 0) console.error(`Chromium can't be installed:\n${stdout}${stderr}`);
}
