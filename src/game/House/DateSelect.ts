import { Component } from '../../engine';
import type { DropView } from './DropView';

/** A month and one of its days. */
export class DateSelect extends Component {
  dropMonth!: DropView;
  dropDay!: DropView;
  readonly monthArr = this.buildDayArr(12);
  /** There is no year, so February may have its longest. */
  readonly dayArr = [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

  onLoad() {
    this.dropMonth.selectCb = (month) => {
      this.dropDay.initByArr(this.buildDayArr(this.dayArr[month - 1]).map(String));
      this.dropDay.changeTxt(1);
    };
  }

  start() {
    this.dropMonth.initByArr(this.monthArr.map(String));
    this.dropDay.initByArr(this.buildDayArr(this.dayArr[0]).map(String));
  }

  getMonth() {
    return this.dropMonth.getTxt();
  }

  getDay() {
    return this.dropDay.getTxt();
  }

  buildDayArr(count: number) {
    return Array.from({ length: count }, (_, i) => i + 1);
  }
}
