import type { Container } from 'pixi.js';
import { Component } from './Component';

/** What a node shows. Keeps one display object on the node and draws it anew when something about it changes. */
export abstract class Renderer extends Component {
  // Private to the language, so that a copy of the node makes its own.
  #view?: Container;

  /** Brings the display object up to date. Only called while there is a node. */
  protected abstract draw(): void;

  override redraw() {
    if (!this.node?.isValid) return;
    this.draw();
    if (this.#view) this.#view.visible = this.enabled;
  }

  protected get view() {
    return this.#view;
  }

  /** Puts a display object in the place of the one before, which ends. */
  protected show(view: Container | undefined) {
    if (view === this.#view) return;
    if (this.#view) this.node.removeView(this.#view);
    if (view) this.node.addView(view);
    this.#view = view;
  }
}
