import { ChapterUI } from '../chapter/ChapterUI';
import { LetterPageUI } from '../letterdress/LetterPageUI';
import type { TipOverlay } from '../UI/TipOverlay';

/** The buttons over chapter 2, where the first letter comes. */
export class Story2UI extends ChapterUI {
  tipNode!: TipOverlay;

  override onLoad() {
    super.onLoad();
    this.listen('onShowTip', this.showTip);
    this.letterBtn?.events.on('click', () => this.tipNode.node.active && this.showTip(2), this);
  }

  /** Leads to the first letter: 1 shows its button, 2 its gift. Every touch goes through, and 3 ends it. */
  showTip(step: number) {
    const letters = this.node.find('letterPage')?.getComponent(LetterPageUI);
    const target = [this.letterBtn, letters?.getBtn][step - 1];
    if (target?.isLive) this.tipNode.show({ frame: target, finger: target });
    else if (step <= 3) this.tipNode.hide();
  }

  private get letterBtn() {
    return this.topUI.find('LT/letterBtn');
  }
}
