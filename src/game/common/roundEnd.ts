import { type Node, Particles, stopTweens, tween } from '../../engine';
import { Hurry } from './Hurry';

/** How dark a loss makes the scene. */
const GLOOM = 150;

/** Lets the veil "bg" and then "icon" appear over a lost level; after `seconds` more the overlay is gone. */
export function showLoss(overlay: Node, seconds: number, onGone: () => void) {
  const [bg, icon] = ['bg', 'icon'].map((name) => overlay.find(name)!);
  overlay.active = true;
  overlay.getComponent(Hurry)!.begin();
  bg.opacity = icon.opacity = 0;
  icon.scale = 0.7;
  tween(bg)
    .to(0.8, { opacity: GLOOM })
    .call(() => {
      tween(icon).to(0.35, { scale: 1 }, 'backOut').start();
      tween(icon)
        .to(0.5, { opacity: 255 })
        .wait(seconds)
        .call(() => {
          overlay.active = false;
          onGone();
        })
        .start();
    })
    .start();
}

interface WinSteps {
  /** The banner has gone, and the prizes begin to appear. */
  onPrizes?: () => void;
  /** They can be seen. */
  onShown?: () => void;
}

/**
 * Shows the banner "start" over a won level, then among the bursts "part1" and "part2" what it pays: "end". A tap hurries
 * all this; who comes next ends that.
 */
export function showWin(page: Node, { onPrizes, onShown }: WinSteps = {}) {
  const [start, end] = ['start', 'end'].map((name) => page.find(name)!);
  const bursts = ['part1', 'part2'].map((name) => page.find(name)!);
  for (const part of [start, end]) stopTweens(part);
  for (const burst of bursts) burst.active = false;
  page.active = start.active = true;
  page.getComponent(Hurry)!.begin();
  start.opacity = end.opacity = 0;
  start.scale = 0.6;
  tween(start).to(0.4, { scale: 1 }, 'backOut').start();
  tween(start)
    .to(0.5, { opacity: 255 })
    .wait(1)
    .to(0.3, { opacity: 0 })
    .call(() => {
      start.active = false;
      for (const burst of bursts) {
        burst.active = true;
        for (const part of burst.walk()) part.getComponent(Particles)?.restart();
      }
      onPrizes?.();
      tween(end)
        .to(0.3, { opacity: 255 })
        .call(() => onShown?.())
        .start();
    })
    .start();
}
