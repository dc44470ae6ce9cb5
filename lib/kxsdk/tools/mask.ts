import { isJsonObject, parseJson } from './records';
import { format, textOf } from './text';

const HIDDEN = '***';

/** Whether a setting of this name holds a secret: an app key, a client secret, a private key. */
const isCredential = (name: string) => /key$|secret/i.test(name);
const isHidden = (name: string, value: unknown) => isCredential(name) && Boolean(value);

/**
 * A value as log lines and panels may show it, without the values of credentials. It looks into JSON texts too, however
 * deep they are nested.
 */
export function mask(value: unknown, parents: readonly unknown[] = []): unknown {
  if (typeof value === 'string') return maskText(value);
  if (parents.includes(value)) return '...';
  const inside = (child: unknown) => mask(child, [...parents, value]);
  if (Array.isArray(value)) return value.map(inside);
  // Objects of classes (errors, events, nodes) are shown by the console as they are.
  if (!isJsonObject(value) || ![Object.prototype, null].includes(Object.getPrototypeOf(value))) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, child]) => [name, isHidden(name, child) ? HIDDEN : inside(child)]),
  );
}

export const maskText = (text: string): string => {
  if (!/key|secret/i.test(text)) return text;
  const json = parseJson(text);
  if (typeof json === 'object' && json) return JSON.stringify(mask(json));
  // Half a JSON text, or one inside a sentence: where the secret ends can't be told.
  return text.replace(/((?:key|secret\w*)\\*"\s*:).*/is, `$1 ${HIDDEN}`);
};

/** The value of a setting as the developer panel may show it. */
export const maskSetting = (name: string, value: unknown) => (isHidden(name, value) ? HIDDEN : mask(value));

/** A setting as one line of the developer panel. */
export const settingLine = (name: string, value: unknown) =>
  format('[%s] = [%s]\n', name, textOf(maskSetting(name, value)));
