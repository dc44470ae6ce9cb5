/** A JSON object, whose keys may come from outside. */
export type JsonObject = Record<string, unknown>;

export const isJsonObject = (value: unknown): value is JsonObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A map without inherited members, so that no key from outside means anything else than its entry. */
export const dictionary = <T>(entries: Record<string, T> = {}): Record<string, T> =>
  Object.assign(Object.create(null), entries);

/** What a text holds as JSON, or nothing if it doesn't parse. */
export function parseJson(text: unknown): unknown {
  if (typeof text !== 'string') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The object that a text holds; an empty one if it holds none. */
export function parseObject(text: unknown): JsonObject {
  const value = parseJson(text);
  return dictionary(isJsonObject(value) ? value : {});
}
