/** WebKit, the engine of every browser on an iPhone, through the W3C's WebDriver protocol. */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { onPath, SHOTS } from './page';

const DRIVER = 'WebKitWebDriver';
const DISPLAY = 'Xvfb';

/** What WebKit needs and this machine lacks. */
export const missingForWebKit = () => [DRIVER, DISPLAY].filter((program) => !onPath(program));

async function openDisplay() {
  const display = spawn(DISPLAY, ['-displayfd', '1', '-screen', '0', '800x1000x24'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  const [number] = await once(display.stdout, 'data');
  return { display, name: `:${String(number).trim()}` };
}

/** Opens an empty window of about a phone's shape; WebKit makes none that is narrower. */
export async function openWebKit() {
  const { display, name } = await openDisplay();
  const port = 10_000 + (process.pid % 20_000);
  const env = { ...process.env, DISPLAY: name, GDK_BACKEND: 'x11' };
  const driver: ChildProcess = spawn(DRIVER, [`--port=${port}`], { env, stdio: 'ignore' });
  let session = '';

  async function ask(method: string, path: string, body?: object) {
    const answer = await fetch(`http://127.0.0.1:${port}${session}${path}`, { method, body: JSON.stringify(body) });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`${method} ${path}: ${value.message}`);
    return value;
  }
  const close = async () => {
    if (session) await ask('DELETE', '').catch(() => {});
    driver.kill();
    display.kill();
  };

  try {
    for (let tries = 50; !(await ask('GET', '/status').catch(() => false)); await wait(100))
      if (!tries--) throw new Error(`${DRIVER} does not answer`);
    session = `/session/${(await ask('POST', '/session', { capabilities: {} })).sessionId}`;
    await ask('POST', '/window/rect', { x: 0, y: 0, width: 450, height: 850 });
  } catch (error) {
    await close();
    throw error;
  }
  return {
    open: (url: string) => ask('POST', '/url', { url }),
    /** Runs the body of a function in the page. */
    run: (script: string) => ask('POST', '/execute/sync', { script, args: [] }),
    async press(x: number, y: number) {
      const actions = [
        { type: 'pointerMove', x: Math.round(x), y: Math.round(y), duration: 0 },
        { type: 'pointerDown', button: 0 },
        { type: 'pause', duration: 50 },
        { type: 'pointerUp', button: 0 },
      ];
      await ask('POST', '/actions', { actions: [{ type: 'pointer', id: 'mouse', actions }] });
    },
    async shot(name: string) {
      writeFileSync(`${SHOTS}/${name}.png`, await ask('GET', '/screenshot'), 'base64');
    },
    close,
  };
}
