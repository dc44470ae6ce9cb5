import { type ChildProcess, fork } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Box } from '../../art/kit/picture';
import { fontFiles } from '../fonts/fontFiles';
import { progress } from '../progress';
import type { Drawing } from './drawBundle';

export const CACHE = '.cache/art';
/** So many are soon drawn. */
const FEW = 50;

export interface RenderJob {
  file: string;
  document: string;
  view: Box;
  density: number;
  trimmed: boolean;
  /** How much canvas to leave round the view, as a share of its size. */
  room: number;
  fonts: string[];
}
export interface RenderAnswer {
  frame?: Box;
  empty?: boolean;
  error?: string;
}

export const pictureFile = (drawing: Drawing) => `${CACHE}/${drawing.key}.png`;
const isRendered = (drawing: Drawing) => existsSync(`${pictureFile(drawing)}.json`);
/** Where the rendered picture lies in its view, in pixels. */
export const frameOf = (drawing: Drawing): Box => JSON.parse(readFileSync(`${pictureFile(drawing)}.json`, 'utf8'));

/** One process that renders a picture at a time and is started again if it dies. */
class Renderer {
  private child?: ChildProcess;

  render(job: RenderJob): Promise<RenderAnswer> {
    this.child ??= fork(fileURLToPath(new URL('./renderWorker.ts', import.meta.url)), {
      execArgv: ['--import', 'tsx'],
      stdio: ['ignore', 'inherit', 'ignore', 'ipc'],
    });
    const child = this.child;
    return new Promise((resolve) => {
      const finish = (answer: RenderAnswer) => {
        child.removeAllListeners();
        resolve(answer);
      };
      child.once('message', (answer) => finish(answer as RenderAnswer));
      child.once('exit', () => {
        this.child = undefined;
        finish({ error: 'the renderer crashed; a blurred part may lie far outside the view' });
      });
      child.send(job);
    });
  }

  stop(): void {
    this.child?.kill();
  }
}

async function renderOne(drawing: Drawing, renderer: Renderer): Promise<void> {
  const job = {
    file: pictureFile(drawing),
    document: drawing.document,
    view: drawing.view,
    density: drawing.density,
    trimmed: !drawing.slice,
    room: 0,
    fonts: drawing.document.includes('<text') ? await fontFiles() : [],
  };
  let answer = await renderer.render(job);
  if (answer.error) answer = await renderer.render({ ...job, room: 1 });
  if (answer.error) throw new Error(`Picture "${drawing.name}" can't be rendered: ${answer.error}`);
  if (answer.empty) throw new Error(`Picture "${drawing.name}" is empty: nothing of it lies in its view`);
}

/** Renders all drawings that the cache doesn't hold, on all cores, and returns how many there were. */
export async function renderPictures(drawings: Drawing[]): Promise<number> {
  mkdirSync(CACHE, { recursive: true });
  const missing = new Map(drawings.filter((drawing) => !isRendered(drawing)).map((drawing) => [drawing.key, drawing]));
  // The longest first, so that no core is left alone with a big one at the end.
  const queue = [...missing.values()].sort((a, b) => a.document.length - b.document.length);
  const failures: string[] = [];
  const onDrawn = missing.size > FEW ? progress('Pictures drawn', missing.size) : () => {};
  const work = async () => {
    const renderer = new Renderer();
    for (let drawing = queue.pop(); drawing; drawing = queue.pop()) {
      await renderOne(drawing, renderer).catch((error: Error) => failures.push(error.message));
      onDrawn();
    }
    renderer.stop();
  };
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), queue.length) }, work));
  if (failures.length > 0) throw new Error(failures.sort().join('\n'));
  return missing.size;
}
