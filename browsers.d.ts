/** The only parts of ES2023 that all wanted browsers know; `lib` in tsconfig.json leaves out the others. */
interface ReadonlyArray<T> {
  findLast<S extends T>(matches: (value: T, index: number) => value is S): S | undefined;
  findLast(matches: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(matches: (value: T, index: number) => unknown): number;
}
interface Array<T> {
  findLast<S extends T>(matches: (value: T, index: number) => value is S): S | undefined;
  findLast(matches: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(matches: (value: T, index: number) => unknown): number;
}
