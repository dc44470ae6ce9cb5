import { CanvasTextMetrics, Text, TextStyle } from 'pixi.js';
import { FONT_FAMILY } from './fonts';
import type { TextLine } from './textLayout';

export interface TextLook {
  align: 'left' | 'center' | 'right';
  lineHeight: number;
  outline: number;
  outlineColour: number;
}

/** Above its baseline a letter's middle lies at this share of its size, for Chinese letters and digits alike. */
const MIDDLE = 0.37;

/** @internal Draws lines that are already broken, in one or several looks. */
export class TextView extends Text {
  /** The colour belongs to the letters alone, not to their outline. */
  override get tint() {
    return 0xffffff;
  }
  override set tint(value: number) {
    this.style.fill = value;
  }

  /** Puts the lines in the middle of an area whose top left corner is given. */
  setLines(lines: TextLine[], look: TextLook, area: { x: number; y: number; width: number; height: number }) {
    const base = lines.find((line) => line.runs.length)?.runs[0] ?? { size: 20, weight: 700 };
    const { fill } = this.style;
    const tags = new Map<string, { fontSize: number; fontWeight: '700' | '900'; fill?: number }>();
    const parts = lines.map(({ runs }) =>
      runs.map(({ text, size, weight, colour }) => {
        if (size === base.size && weight === base.weight && colour === undefined) return text;
        // No typed text holds this character, so none can be taken for a tag.
        const tag = `\u0001${size} ${weight} ${colour}`;
        tags.set(tag, { fontSize: size, fontWeight: `${weight}`, ...(colour === undefined ? {} : { fill: colour }) });
        return `<${tag}>${text}</${tag}>`;
      }),
    );
    this.text = parts.map((line) => line.join('')).join('\n');
    this.style = new TextStyle({
      fontFamily: FONT_FAMILY,
      fontSize: base.size,
      fontWeight: `${base.weight}`,
      fill,
      align: look.align,
      lineHeight: look.lineHeight,
      stroke: look.outline ? { color: look.outlineColour, width: look.outline * 2, join: 'round' } : undefined,
      padding: base.size / 4,
      tagStyles: tags.size ? Object.fromEntries(tags) : undefined,
    });
    this.place(lines, look, area);
  }

  private place(lines: TextLine[], look: TextLook, area: { x: number; y: number; width: number; height: number }) {
    const measured = CanvasTextMetrics.measureText(this.text, this.style);
    const free = area.width - measured.maxLineWidth;
    const share = { left: 0, center: 0.5, right: 1 }[look.align];
    const { ascent, fontSize } = measured.fontProperties;
    const baseline = measured.lineAscents?.[0] ?? ascent + Math.max(0, (measured.lineHeight - fontSize) / 2);
    const top = area.y + (area.height - lines.length * look.lineHeight) / 2;
    const largest = Math.max(0, ...lines[0].runs.map((run) => run.size));
    this.position.set(
      area.x + free * share - look.outline,
      top + look.lineHeight / 2 + largest * MIDDLE - baseline - look.outline,
    );
  }
}
