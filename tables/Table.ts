/** Takes one sentence about what is wrong in a table. */
export type Report = (problem: string) => void;

/** One JSON file that the game loads. */
export interface Table {
  /** Where the game asks for it, without the ending. */
  path: string;
  content: unknown;
  check?(report: Report): void;
}
