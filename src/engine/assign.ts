/** `Object.assign` for fields that the target has: a misspelt or missing one doesn't compile. */
export function assign<T extends object, Key extends keyof T>(target: T, values: Pick<T, Key>): T {
  return Object.assign(target, values);
}
