import { CanvasTextMetrics, Container, Text, TextStyle } from 'pixi.js';
import { fontFamily, type Weight } from './fonts';
import type { TextLine } from './textLayout';

export interface TextLook {
  align: 'left' | 'center' | 'right';
  /** Distance from line to line. */
  lineHeight: number;
  outline: number;
  outlineColour: number;
}

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The middle of Chinese letters and digits lies above the baseline by this share of their size. */
export const BASELINE = 0.37;
export const SHARES = { left: 0, center: 0.5, right: 1 };

/** @internal Draws lines that are already broken. Each is a text of its own, so that a growing text costs one line. */
export class TextView extends Container<Text> {
  /** The colour belongs to the letters, not to their outline. */
  #colour = 0xffffff;

  override get tint() {
    return 0xffffff;
  }
  override set tint(value: number) {
    this.#colour = value;
    for (const line of this.children) line.style.fill = value;
  }

  /** Its lines go with it, and their pictures are free for other texts at once. */
  override destroy() {
    super.destroy({ children: true });
  }

  /** Puts the lines in the middle of an area, whose top left corner is given. */
  setLines(lines: TextLine[], look: TextLook, area: Area) {
    while (this.children.length > lines.length) this.children[this.children.length - 1].destroy();
    while (this.children.length < lines.length) this.addChild(new Text());
    const top = area.y + (area.height - lines.length * look.lineHeight) / 2;
    lines.forEach((line, i) => {
      const view = this.children[i];
      this.#write(view, line, look);
      const { maxLineWidth, fontProperties, lineAscents } = CanvasTextMetrics.measureText(view.text, view.style);
      const largest = Math.max(0, ...line.runs.map((run) => run.size));
      const baseline = top + (i + 0.5) * look.lineHeight + largest * BASELINE;
      view.position.set(
        area.x + (area.width - maxLineWidth) * SHARES[look.align] - look.outline,
        baseline - (lineAscents?.[0] ?? fontProperties.ascent) - look.outline,
      );
    });
  }

  #write(view: Text, { runs }: TextLine, { outline, outlineColour }: TextLook) {
    const base = runs[0] ?? { size: 1, weight: 700 };
    const marks = new Map<string, ReturnType<typeof letters> & { fill?: number }>();
    view.text = runs
      .map(({ text, size, weight, colour }) => {
        if (size === base.size && weight === base.weight && colour === undefined) return text;
        // No typed text holds this character, so none can be taken for a mark.
        const mark = `\u0001${size} ${weight} ${colour}`;
        marks.set(mark, { ...letters(size, weight), ...(colour === undefined ? {} : { fill: colour }) });
        return `<${mark}>${text}</${mark}>`;
      })
      .join('');
    view.style = new TextStyle({
      ...letters(base.size, base.weight),
      fill: this.#colour,
      stroke: outline ? { color: outlineColour, width: outline * 2, join: 'round' } : undefined,
      padding: base.size / 4,
      tagStyles: marks.size ? Object.fromEntries(marks) : undefined,
    });
  }
}

const letters = (fontSize: number, weight: Weight) => ({
  fontSize,
  fontWeight: `${weight}` as const,
  fontFamily: fontFamily(weight),
});
