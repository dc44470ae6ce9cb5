import { Container, ImageSource, Rectangle, Sprite, Texture } from 'pixi.js';
import { events } from './EventBus';
import { cssFont, textWidth, type Weight } from './fonts';
import { SCREEN_RESIZED, screen } from './screen';
import { type Area, BASELINE, SHARES, type TextLook } from './TextView';
import type { TextLine } from './textLayout';

const SIGNS = '0123456789,.:/%+-×x ';

/** All digits in one size and outline, drawn once in white, as letters and as what stands behind them. */
class DigitSheet {
  readonly letters = new Map<string, Texture>();
  readonly outlines = new Map<string, Texture>();
  readonly edge: number;
  readonly ascent: number;
  private readonly cell: { width: number; height: number };
  private readonly canvas = document.createElement('canvas');
  private readonly source: ImageSource;

  constructor(
    readonly size: number,
    readonly weight: Weight,
    readonly outline: number,
  ) {
    this.edge = outline + 2;
    this.ascent = size + this.edge;
    const widest = Math.max(...[...SIGNS].map((sign) => textWidth(sign, size, weight)));
    this.cell = { width: Math.ceil(widest + this.edge * 2), height: Math.ceil(size * 1.4 + this.edge * 2) };
    this.draw();
    this.source = new ImageSource({ resource: this.canvas, resolution: screen.density });
    [...SIGNS].forEach((sign, i) => {
      for (const [row, textures] of [this.letters, this.outlines].entries()) {
        const { width, height } = this.cell;
        const frame = new Rectangle(i * width, row * height, width, height);
        textures.set(sign, new Texture({ source: this.source, frame }));
      }
    });
    events.on(SCREEN_RESIZED, () => {
      this.draw();
      this.source.resolution = screen.density;
      this.source.update();
    });
  }

  private draw() {
    const { width, height } = this.cell;
    const { density } = screen;
    this.canvas.width = Math.ceil(width * SIGNS.length * density);
    this.canvas.height = Math.ceil(height * 2 * density);
    const context = this.canvas.getContext('2d')!;
    context.scale(density, density);
    context.font = cssFont(this.weight, this.size);
    context.fillStyle = context.strokeStyle = 'white';
    context.lineWidth = this.outline * 2;
    context.lineJoin = 'round';
    [...SIGNS].forEach((sign, i) => {
      const x = i * width + this.edge;
      context.fillText(sign, x, this.ascent);
      if (this.outline) context.strokeText(sign, x, height + this.ascent);
    });
  }
}

const sheets = new Map<string, DigitSheet>();

function sheetFor(size: number, weight: Weight, outline: number) {
  // The font may change when it has loaded.
  const key = `${cssFont(weight, size)} ${outline}`;
  const sheet = sheets.get(key) ?? new DigitSheet(size, weight, outline);
  sheets.set(key, sheet);
  return sheet;
}

/** @internal A number, put together from digits that are already drawn: counters may change with every frame. */
export class NumberView extends Container<Sprite> {
  #colour = 0xffffff;
  #count = 0;

  /** The colour belongs to the digits, not to their outline. */
  override get tint() {
    return 0xffffff;
  }
  override set tint(value: number) {
    this.#colour = value;
    this.children.forEach((sprite, i) => {
      if (i >= this.#count) sprite.tint = value;
    });
  }

  /** Puts the number in the middle of an area. All outlines lie behind all digits. */
  setLines([line]: TextLine[], look: TextLook, area: Area) {
    const [{ text, size, weight }] = line.runs;
    const sheet = sheetFor(size, weight, look.outline);
    const signs = [...text];
    const count = look.outline ? signs.length : 0;
    const total = count + signs.length;
    while (this.children.length > total) this.children[this.children.length - 1].destroy();
    while (this.children.length < total) this.addChild(new Sprite());
    const y = area.y + area.height / 2 + size * BASELINE - sheet.ascent;
    let x = area.x + (area.width - line.width) * SHARES[look.align] - sheet.edge;
    signs.forEach((sign, i) => {
      const letter = this.children[count + i];
      letter.texture = sheet.letters.get(sign)!;
      letter.tint = this.#colour;
      letter.position.set(x, y);
      if (count) {
        const outline = this.children[i];
        outline.texture = sheet.outlines.get(sign)!;
        outline.tint = look.outlineColour;
        outline.position.set(x, y);
      }
      x += textWidth(sign, size, weight);
    });
    this.#count = count;
  }
}
