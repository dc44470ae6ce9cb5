import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dye } from './colour';
import { at } from './paint';
import { define, idOf } from './svg';

const load = createRequire(import.meta.url);
const CACHE = `.cache/emoji/${load('@iconify-json/fluent-emoji/package.json').version}`;
const bodies = new Map<string, string>();

/** The drawing of an emoji. The whole set takes seconds to read, so each one that we use is kept in a file. */
function bodyOf(name: string): string {
  const known = bodies.get(name);
  if (known) return known;
  const file = `${CACHE}/${name}.svg`;
  if (!existsSync(file)) {
    const icon: { body: string } | undefined = load('@iconify-json/fluent-emoji/icons.json').icons[name];
    if (!icon) throw new Error(`There is no emoji "${name}"`);
    mkdirSync(CACHE, { recursive: true });
    writeFileSync(`${file}.${process.pid}`, icon.body);
    renameSync(`${file}.${process.pid}`, file);
  }
  const body = smooth(readFileSync(file, 'utf8'));
  bodies.set(name, body);
  return body;
}

/** The set's inner shadows fill the half-covered pixels at a shape's edge, which then looks jagged: cut them off there.
 *  What is blurred or throws a shadow reaches past its shape and stays. */
const smooth = (body: string) =>
  body.replace(/<filter .*?<\/filter>/g, (filter) =>
    filter.includes('innerShadow') && !/foregroundBlur|dropShadow/.test(filter)
      ? filter.replace('</filter>', '<feComposite in2="SourceAlpha" operator="in"/></filter>')
      : filter,
  );

export interface EmojiLook {
  /** Dyes the object to one colour and keeps its light and dark. */
  tone?: string;
  /** 0 to 1: how faded it is. */
  dusty?: number;
}

/** A Fluent emoji, `size` wide and high, centred on 0,0. */
export function emoji(name: string, size: number, { tone, dusty = 0 }: EmojiLook = {}): string {
  const body = tone ? dye(bodyOf(name), tone) : bodyOf(name);
  const own = idOf(body);
  const unique = body
    .replace(/id="([^"]+)"/g, `id="${own}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${own}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${own}$1"`);
  const drawing = at(-size / 2, -size / 2, unique, size / 32);
  if (!dusty) return drawing;
  const filter = define(
    `<filter id="@" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="${1 - dusty}"/></filter>`,
  );
  return `<g filter="url(#${filter})">${drawing}</g>`;
}

/** An emoji that stands with the middle of its foot on x, y. */
export const stand = (name: string, x: number, y: number, size: number, turn = 0, look?: EmojiLook) =>
  at(x, y, at(0, (-size * 14.5) / 32, emoji(name, size, look)), 1, turn);
