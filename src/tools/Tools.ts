const DAY = 24 * 60 * 60 * 1000;

/** Small tools of the whole game. */
export class Tools {
  static getDateSpanSeconds(from: Date, to: Date) {
    return (to.getTime() - from.getTime()) / 1000;
  }

  /**
   * Days from one date to another, a day beginning at the given hour. It has a fraction where the clocks were
   * changed in between.
   */
  static getDateSpan(from: Date, to: Date, hour: number) {
    const dayOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), hour).getTime();
    const span = (dayOf(to) - dayOf(from)) / DAY;
    if (from.getHours() < hour && to.getHours() > hour) return span + 1;
    if (from.getHours() > hour && to.getHours() < hour) return span - 1;
    return span;
  }
}
