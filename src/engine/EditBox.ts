import { Component } from './Component';
import { cssFont } from './fonts';
import type { Label } from './Label';
import type { Node } from './Node';
import { screen } from './screen';

/** The code of every key that an input method takes for itself. */
const INPUT_METHOD = 229;

/**
 * A field to type in. A tap puts the browser's own text field over the node, so that every input method works; between
 * times the text stands in a label. Under Node.js `enter` does what typing does.
 */
export class EditBox extends Component {
  label!: Label;
  /** Shown while the field is empty. */
  placeholder?: Node;
  maxLength = 20;
  onBegin?: () => void;
  onChange?: (text: string) => void;
  onEnd?: (text: string) => void;
  #input?: HTMLInputElement;

  onLoad() {
    this.node.events.on('touchend', this.begin, this);
  }

  update() {
    // The game may write into the label at any time.
    if (this.placeholder) this.placeholder.active = !this.label.text && !this.#input;
  }

  onDestroy() {
    this.takeInput()?.remove();
  }

  get text() {
    return this.label.text;
  }
  set text(text: string) {
    this.label.text = text;
  }

  /** Does what typing a whole new text does. */
  enter(text: string) {
    this.onBegin?.();
    this.change(text);
    this.onEnd?.(this.text);
  }

  private begin() {
    if (this.#input || typeof document === 'undefined') return;
    const input = this.openInput();
    this.#input = input;
    this.label.enabled = false;
    const read = () => {
      this.change(input.value);
      if (input.value !== this.text) input.value = this.text;
    };
    // Letters that are still being composed are no text yet. The event of "input" tells that only since Safari 16.4.
    let isComposed = true;
    input.addEventListener('compositionstart', () => {
      isComposed = false;
    });
    input.addEventListener('compositionend', () => {
      isComposed = true;
      read();
    });
    input.addEventListener('input', () => isComposed && read());
    // The Enter that confirms a word belongs to the input method. In Safari only its code tells that: there the word has
    // ended by then.
    input.addEventListener('keydown', ({ key, isComposing, keyCode }) => {
      if (key === 'Enter' && !isComposing && keyCode !== INPUT_METHOD) input.blur();
    });
    // Not at "blur": of a field that is gone by then, the window would not hear that typing is over.
    input.addEventListener('focusout', () => this.end());
    input.focus();
    this.onBegin?.();
  }

  private end() {
    const input = this.takeInput();
    // Removing the field below ends it a second time.
    if (!input) return;
    input.remove();
    this.label.enabled = true;
    this.change(input.value);
    this.onEnd?.(this.text);
  }

  private takeInput() {
    const input = this.#input;
    this.#input = undefined;
    return input;
  }

  private change(typed: string) {
    const text = [...typed].slice(0, this.maxLength).join('');
    if (text === this.text) return;
    this.text = text;
    this.onChange?.(text);
  }

  private openInput() {
    const { node, label } = this;
    const x = -node.anchorX * node.width;
    const y = -node.anchorY * node.height;
    const low = screen.toPage(node.toWorld({ x, y }));
    const high = screen.toPage(node.toWorld({ x: x + node.width, y: y + node.height }));
    const input = document.createElement('input');
    input.value = label.text;
    Object.assign(input.style, {
      position: 'fixed',
      left: `${low.x}px`,
      top: `${high.y}px`,
      width: `${high.x - low.x}px`,
      height: `${low.y - high.y}px`,
      font: cssFont(label.weight, (label.size * (low.y - high.y)) / node.height),
      color: `#${label.node.colour.toString(16).padStart(6, '0')}`,
      textAlign: label.align,
      boxSizing: 'border-box',
      padding: '0',
      border: 'none',
      outline: 'none',
      background: 'none',
      userSelect: 'text',
    });
    document.body.append(input);
    return input;
  }
}
