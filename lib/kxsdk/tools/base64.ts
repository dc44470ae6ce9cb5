const DEFAULT_ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=';

/**
 * Base64 over texts. An alphabet of one's own has 64 digits and then the padding character. Each half of a surrogate
 * pair is coded by itself, as the services that read these texts expect.
 */
export const KXBase64 = {
  encode(text: string, alphabet = DEFAULT_ALPHABET) {
    const bytes = utf8Encode(text);
    let coded = '';
    for (let at = 0; at < bytes.length; at += 3) {
      const three = bytes.slice(at, at + 3);
      const bits = (three[0]! << 16) | ((three[1] ?? 0) << 8) | (three[2] ?? 0);
      for (let digit = 0; digit < 4; digit++)
        coded += alphabet[digit > three.length ? 64 : (bits >> (18 - 6 * digit)) & 63];
    }
    return coded;
  },

  /** Characters that are not of the alphabet are passed over. */
  decode(coded: string, alphabet = DEFAULT_ALPHABET) {
    const bytes: number[] = [];
    let bits = 0;
    let count = 0;
    for (const character of coded) {
      const digit = alphabet.indexOf(character);
      if (digit < 0 || digit > 63) continue;
      bits = ((bits << 6) | digit) & 0xffff;
      count += 6;
      if (count < 8) continue;
      count -= 8;
      bytes.push((bits >> count) & 255);
    }
    return utf8Decode(bytes);
  },

  /** For addresses. Only the first "+" and the first "/" change: readers expect no other. */
  encodeForUrl(text: string, alphabet?: string) {
    return KXBase64.encode(text, alphabet).replace('+', '-').replace('/', '*') || null;
  },

  decodeForUrl(coded: string | null | undefined, alphabet?: string) {
    return coded ? KXBase64.decode(coded.replace('-', '+').replace('*', '/'), alphabet) : null;
  },
};

/** The bytes of one 16-bit unit. */
function unitBytes(unit: number) {
  if (unit < 0x80) return [unit];
  if (unit < 0x800) return [0xc0 | (unit >> 6), 0x80 | (unit & 63)];
  return [0xe0 | (unit >> 12), 0x80 | ((unit >> 6) & 63), 0x80 | (unit & 63)];
}

function utf8Encode(text: string) {
  const bytes: number[] = [];
  for (let at = 0; at < text.length; at++) bytes.push(...unitBytes(text.charCodeAt(at)));
  return bytes;
}

function utf8Decode(bytes: readonly number[]) {
  let text = '';
  for (let at = 0; at < bytes.length; ) {
    const first = bytes[at++]!;
    const next = () => (bytes[at++] ?? 0) & 63;
    if (first < 128) text += String.fromCharCode(first);
    else if (first >= 192 && first < 224) text += String.fromCharCode(((first & 31) << 6) | next());
    else text += String.fromCharCode(((first & 15) << 12) | (next() << 6) | next());
  }
  return text;
}
