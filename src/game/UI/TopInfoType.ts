/** What the currency bar shows or lets fly. */
export enum TopInfoType {
  Energy = 1,
  Gold = 2,
  Diamond = 3,
  /** Has no slot on the bar: stars fly to the button that opens the tasks. */
  Star = 4,
  Heart = 5,
  /** The merge level with its experience. */
  Ex = 6,
}
