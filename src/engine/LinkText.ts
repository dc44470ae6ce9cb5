import { textWidth } from './fonts';
import type { Point } from './geometry';
import { Label } from './Label';
import { layOut, type TextRun } from './textLayout';

export type TextPart = Pick<TextRun, 'text' | 'colour' | 'onPress'>;

/** A wrapped text, aligned left, with parts that can be pressed. It takes the text as it is, without marks. */
export class LinkText extends Label {
  #parts: readonly TextPart[] = [];

  get parts() {
    return this.#parts;
  }
  set parts(parts: readonly TextPart[]) {
    this.#parts = parts;
    this.text = parts.map(({ text }) => text).join('');
  }

  override copyLook(original: this) {
    this.#parts = original.#parts;
    super.copyLook(original);
  }

  /** The part under a point of the node's space. */
  partAt({ x, y }: Point): TextPart | undefined {
    const { width, height, anchorX, anchorY } = this.node;
    const lines = layOut(this.runs(), width);
    const line = lines[Math.floor((((1 - anchorY) * height - y) / height) * lines.length)];
    let left = x + anchorX * width;
    return line?.runs.find((run) => {
      const isHere = left >= 0 && left < textWidth(run.text, run.size, run.weight);
      left -= textWidth(run.text, run.size, run.weight);
      return isHere;
    });
  }

  protected override runs(): TextRun[] {
    const { size, weight } = this;
    return this.#parts.map((part) => ({ ...part, size, weight }));
  }
}
