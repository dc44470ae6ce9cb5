/** The view of a chapter that is visible. */
export enum RemouldType {
  Other = 0,
  House = 1,
  MakeUP = 2,
  DressUP = 3,
}
