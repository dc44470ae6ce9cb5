import { AlphaFilter } from 'pixi.js';
import { Component } from './Component';

/** Lets its node fade as one picture. Otherwise what lies behind its parts shows through: joints, and legs under a skirt. */
export class WholeFade extends Component {
  #filter?: AlphaFilter;

  override onLoad() {
    // A filter can be made only where there is something to draw on.
    this.node.container.onRender = () => this.#fade();
  }

  #fade() {
    const { container, opacity } = this.node;
    const isFading = opacity > 0 && opacity < 255;
    if (isFading) {
      const alpha = opacity / 255;
      this.#filter ??= new AlphaFilter({ alpha, resolution: 'inherit' });
      this.#filter.alpha = alpha;
      container.alpha = 1;
    }
    if (isFading !== !!container.filters?.length) container.filters = isFading ? [this.#filter!] : [];
  }

  override onDestroy() {
    this.node.container.onRender = null;
    this.#filter?.destroy();
  }
}
