import { system } from '../engine';

/** Small tools that the views of all chapters share. */
export class CommonFun {
  private static instance?: CommonFun;

  static get Instance() {
    this.instance ??= new CommonFun();
    return this.instance;
  }

  /** A whole number from `min` to `max`, both included. */
  GetRandNum(min: number, max: number) {
    return min + Math.floor(system.random() * (max - min + 1));
  }
}
