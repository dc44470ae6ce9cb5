import { ResourceManager } from '../../src/common/ResourceManager';
import { Button, director, screen } from '../../src/engine';
import { Loading2 } from '../../src/game/Loading2';
import { WaitingPage } from '../../src/game/UI/WaitingPage';
import { openers } from '../openers';

/*
 * Runs in the browser, beside the game: brings it to a page and lets time pass quickly.
 */

/** Seconds after which a page shows what it is about; for most of them two will do. */
const MOMENTS: Record<string, number> = { giftSmall: 5.5, giftGrand: 5.5, rankPage: 2.2, comparison: 5 };

// Time passes and pictures are drawn only when this file says so: a slow machine takes the same screenshots.
const step = director.step.bind(director);
director.step = () => {};
let frame: FrameRequestCallback | undefined;
const nextPaint = globalThis.requestAnimationFrame.bind(globalThis);
globalThis.requestAnimationFrame = (callback) => {
  frame = callback;
  return 0;
};

/** Draws the scene as it stands now. The second paint comes after the game has heard of a changed window. */
export async function draw() {
  do {
    await new Promise((resolve) => nextPaint(() => nextPaint(resolve)));
    frame?.(performance.now());
  } while (screen.isWaiting);
}

export const pass = (seconds: number, frame = 0.1) => {
  for (let time = 0; time < seconds; time += frame) step(frame);
};

/** Waits for files while the game goes on, for so many of its seconds at most. */
export async function passUntil(isDone: () => boolean, seconds = Number.POSITIVE_INFINITY) {
  for (let passed = 0; !isDone(); passed += 0.2) {
    if (passed > seconds) throw new Error(`Nothing more happens in the scene "${director.scene!.name}"`);
    pass(0.2);
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
}

/** Goes through the launch scenes into the chapter. */
export async function enter() {
  const begin = () => director.scene?.findComponent(Loading2)?.beginBtn;
  await passUntil(() => !!begin()?.active);
  begin()!.getComponent(Button)!.click();
  await passUntil(() => director.scene!.name === ResourceManager.Instance.CurrScene);
  return Object.keys(openers);
}

/** Opens a page over the chapter as it is after a fresh start. */
export async function show(name: string) {
  ResourceManager.Instance.runScene(ResourceManager.Instance.CurrScene);
  pass(1);
  openers[name]();
  await new Promise((resolve) => setTimeout(resolve));
  // Its pictures may still be on their way.
  await passUntil(() => !director.scene!.findComponent(WaitingPage));
  pass(MOMENTS[name] ?? 2);
}
