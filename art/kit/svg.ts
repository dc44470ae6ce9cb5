import { createHash } from 'node:crypto';
import type { Box } from './picture';

const defs = new Map<string, string>();

/** A short name made from the content itself: the same drawing always gives the same text, which the build's cache needs. */
export const idOf = (content: string) => 'd' + createHash('md5').update(content).digest('hex').slice(0, 10);

/** Stores a definition that is written with id="@" and returns its id. Equal definitions are stored once. */
export function define(markup: string): string {
  const id = idOf(markup);
  if (!defs.has(id)) defs.set(id, markup.replace('id="@"', `id="${id}"`));
  return id;
}

function collect(markup: string, found: Map<string, string>): Map<string, string> {
  for (const [, id] of markup.matchAll(/(?:url\(|href=")#(d[0-9a-f]{10})\b/g)) {
    const definition = defs.get(id);
    if (definition === undefined || found.has(id)) continue;
    found.set(id, definition);
    collect(definition, found);
  }
  return found;
}

/** A whole SVG document with all definitions that the markup uses. */
export function svg(markup: string, [x, y, w, h]: Box, density = 1): string {
  const used = [...collect(markup, new Map()).values()].join('');
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
    `viewBox="${x} ${y} ${w} ${h}" width="${w * density}" height="${h * density}"><defs>${used}</defs>${markup}</svg>`
  );
}
