// Brings a fresh clone to the point where everything else can run. Plain JavaScript, because nothing is installed yet.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const stamp = 'node_modules/.installed-lock';

/** Runs a command in the foreground and ends this process if it fails. */
export function run(command, ...args) {
  const { status, error } = spawnSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs commands side by side and ends this process with the first that fails. */
export async function runTogether(...commands) {
  const ends = commands.map(
    ([command, ...args]) =>
      new Promise((resolve) => {
        spawn(command, args, { stdio: 'inherit' })
          .on('error', ({ message }) => resolve(message))
          .on('exit', resolve);
      }),
  );
  for (const end of ends) end.then((status) => status === 0 || process.exit(1));
  await Promise.all(ends);
}

/** Installs the packages when the lock file has changed since the last time. */
export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`Node.js 20.19 or newer is needed; this is ${process.versions.node}.`);
    process.exit(1);
  }
  const lock = readFileSync('package-lock.json', 'utf8');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  run('npm', 'ci', '--no-audit', '--no-fund');
  writeFileSync(stamp, lock);
}
