import { type RenderTexture, Sprite } from 'pixi.js';
import { renderArea } from './capture';
import { director } from './director';
import { Renderer } from './Renderer';
import { screen } from './screen';

/**
 * Shows the running scene as it looked when this was put on its node, for the moment in which another one comes. What
 * outlives the scene is no part of it: that is still there.
 */
export class Still extends Renderer {
  #picture?: RenderTexture;

  /** Whether there is anything to show now. */
  static get isPossible() {
    return !!screen.renderer && !screen.isWaiting;
  }

  protected override draw() {
    const { renderer, size, stage } = screen;
    if (this.#picture || !renderer) return;
    const kept = director.kept.filter(({ isDrawn }) => isDrawn);
    for (const node of kept) node.isDrawn = false;
    this.#picture = renderArea({ x: 0, y: 0, ...size }, stage, renderer);
    for (const node of kept) node.isDrawn = true;
    this.show(new Sprite({ texture: this.#picture, anchor: 0.5 }));
  }

  override onDestroy() {
    this.show(undefined);
    this.#picture?.destroy(true);
  }
}
