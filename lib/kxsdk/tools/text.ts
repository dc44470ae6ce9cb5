/** Fills "%s" with texts, "%d" with whole numbers and "%.2f" with numbers of two decimals. */
export function format(pattern: string, ...values: unknown[]) {
  let next = 0;
  return pattern.replace(/%s|%d|%\.2f/g, (marker) => {
    const text = textOf(values[next++]);
    if (marker === '%s') return text;
    return marker === '%d' ? String(Math.trunc(Number(text))) : Number(text).toFixed(2);
  });
}

/** A value as text: tables, lists and null as JSON. */
export const textOf = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : value === undefined ? '' : String(value);

/** Local time in a pattern such as "yyyy-MM-dd HH:mm:ss". */
export function formatDate(date: Date, pattern: string) {
  const two = (number: number) => String(number).padStart(2, '0');
  const parts: Record<string, string> = {
    yyyy: String(date.getFullYear()).padStart(4, '0'),
    MM: two(date.getMonth() + 1),
    dd: two(date.getDate()),
    HH: two(date.getHours()),
    mm: two(date.getMinutes()),
    ss: two(date.getSeconds()),
  };
  return pattern.replace(/yyyy|MM|dd|HH|mm|ss/g, (part) => parts[part]!);
}

/** Cuts off as many whole characters as fit into so many bytes. */
export function substrFromByte(text: string, byteCount: number) {
  let left = byteCount;
  let cutStr = '';
  for (const character of text) {
    left -= new TextEncoder().encode(character).length;
    if (left < 0) break;
    cutStr += character;
  }
  return { remainStr: text.slice(cutStr.length), cutStr };
}
