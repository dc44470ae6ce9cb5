import { director } from './director';
import { events } from './EventBus';
import { canDrawText, FONT_LOADED, isNumber, type Weight } from './fonts';
import { NumberView } from './NumberView';
import { Renderer } from './Renderer';
import { TextView } from './TextView';
import { firstLetters, layOut, scaled, shrinkToFit, type TextRun, widest } from './textLayout';

/**
 * - `free`: one line, or as many as the text has; the node takes the text's size.
 * - `wrap`: the node's width is given, its height follows.
 * - `shrink`: the node's area is given; a text that is too long gets smaller letters.
 */
export type TextFit = 'free' | 'wrap' | 'shrink';

interface Look {
  text: string;
  size: number;
  weight: Weight;
  fit: TextFit;
  align: 'left' | 'center' | 'right';
  /** As a multiple of the size. */
  lineHeight: number;
  outline: number;
  outlineColour: number;
  shownLetters: number;
}

/** Shows a text in the node's colour. */
export class Label extends Renderer {
  #look: Look = {
    text: '',
    size: 30,
    weight: 700,
    fit: 'free',
    align: 'center',
    lineHeight: 1.35,
    outline: 0,
    outlineColour: 0,
    shownLetters: Number.POSITIVE_INFINITY,
  };

  get text(): string {
    return this.#look.text;
  }
  set text(value: string | number) {
    this.#change({ text: String(value) });
  }
  /** Height of the letters in design units. */
  get size() {
    return this.#look.size;
  }
  set size(size: number) {
    this.#change({ size });
  }
  get weight() {
    return this.#look.weight;
  }
  set weight(weight: Weight) {
    this.#change({ weight });
  }
  get fit() {
    return this.#look.fit;
  }
  set fit(fit: TextFit) {
    this.#change({ fit });
  }
  get align() {
    return this.#look.align;
  }
  set align(align: Look['align']) {
    this.#change({ align });
  }
  /** Distance from line to line, as a multiple of the size. */
  get lineHeight() {
    return this.#look.lineHeight;
  }
  set lineHeight(lineHeight: number) {
    this.#change({ lineHeight });
  }
  /** How far the outline reaches around the letters. */
  get outline() {
    return this.#look.outline;
  }
  set outline(outline: number) {
    this.#change({ outline });
  }
  get outlineColour() {
    return this.#look.outlineColour;
  }
  set outlineColour(outlineColour: number) {
    this.#change({ outlineColour });
  }

  /** A text that is being written shows so many letters, each in its final place. */
  get shownLetters() {
    return this.#look.shownLetters;
  }
  set shownLetters(shownLetters: number) {
    if (shownLetters !== this.#look.shownLetters) this.#change({ shownLetters });
  }

  override copyLook(original: this) {
    this.#change(original.#look);
  }

  /** The text in its different looks. */
  protected runs(): TextRun[] {
    const { text, size, weight } = this.#look;
    return [{ text, size, weight }];
  }

  protected override draw() {
    const { node } = this;
    const { size, fit, lineHeight } = this.#look;
    const runs = this.runs();
    const scale = fit === 'shrink' ? shrinkToFit(runs, size * lineHeight, node.width, node.height) : 1;
    const lines = layOut(scaled(runs, scale), fit === 'free' ? undefined : node.width, fit === 'wrap');
    const distance = size * scale * lineHeight;
    const width = fit === 'free' ? widest(lines) : node.width;
    const height = fit === 'shrink' ? node.height : lines.length * distance;
    if (node.width !== width || node.height !== height) {
      // The new size draws the text.
      node.setSize(width, height);
      return;
    }
    if (!canDrawText || !this.text) return this.show(undefined);
    const shown = firstLetters(lines, this.#look.shownLetters);
    const [run, ...others] = shown.flatMap((line) => line.runs);
    const isCounter = run && !others.length && run.colour === undefined && isNumber(this.text);
    const View = isCounter ? NumberView : TextView;
    const view = this.view instanceof View ? this.view : new View();
    const area = { x: -node.anchorX * width, y: (node.anchorY - 1) * height, width, height };
    view.setLines(shown, { ...this.#look, lineHeight: distance }, area);
    this.show(view);
  }

  #change(look: Partial<Look>) {
    Object.assign(this.#look, look);
    this.redraw();
  }
}

events.on(FONT_LOADED, () => {
  for (const { components } of director.scene?.walk() ?? [])
    for (const component of components) if (component instanceof Label) component.redraw();
});
