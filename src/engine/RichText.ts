import { Label } from './Label';
import type { TextRun } from './textLayout';

/**
 * A text with simple marks: `<color=#ff8800>`, `<size=40>`, `<b>`, each closed by its end mark or by `</c>`, and `<br/>`.
 */
export class RichText extends Label {
  #isPlain = false;

  /** Shows marks as they are written, for texts that players type. */
  get isPlain() {
    return this.#isPlain;
  }
  set isPlain(value: boolean) {
    this.#isPlain = value;
    this.redraw();
  }

  override copyLook(original: this) {
    this.#isPlain = original.#isPlain;
    super.copyLook(original);
  }

  protected override runs(): TextRun[] {
    return this.#isPlain ? super.runs() : parse(this.text, { text: '', size: this.size, weight: this.weight });
  }
}

const MARK = /<(color|size|b)(?:=([#\w]+))?>|<\/(color|size|b|c)>|<br\s*\/?>/g;

function parse(text: string, base: TextRun): TextRun[] {
  const runs: TextRun[] = [];
  const open: { mark: string; look: TextRun }[] = [];
  let end = 0;
  const add = (piece: string) => piece && runs.push({ ...(open.at(-1)?.look ?? base), text: piece });
  for (const match of text.matchAll(MARK)) {
    const [whole, opened, value = '', closed] = match;
    add(text.slice(end, match.index));
    end = match.index + whole.length;
    if (opened) {
      const look = { ...(open.at(-1)?.look ?? base) };
      if (opened === 'color') look.colour = Number.parseInt(value.replace('#', ''), 16);
      else if (opened === 'size') look.size = Number(value) || look.size;
      else look.weight = 900;
      open.push({ mark: opened, look });
    } else if (!closed) add('\n');
    else if (closed === 'c' || open.at(-1)?.mark === closed) open.pop();
  }
  add(text.slice(end));
  return runs;
}
