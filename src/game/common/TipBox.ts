import type { Label } from '../../engine';
import { PopUpPage } from '../UI/PopUpPage';

/** What is not there yet. */
const TEXTS: Record<number, string> = { 1: '游戏关卡开发中', 2: '新改造对象海选中' };

/** Asks for patience with something that is still being made. */
export class TipBox extends PopUpPage {
  txt!: Label;

  setTxt(kind: number) {
    this.txt.text = TEXTS[kind] ?? '';
  }

  onClick_close() {
    this.shrink();
  }
}
