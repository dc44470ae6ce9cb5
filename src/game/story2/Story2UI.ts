import { ChapterUI } from '../chapter/ChapterUI';
import { LetterPageUI } from '../letterdress/LetterPageUI';
import type { TipOverlay } from '../UI/TipOverlay';

/** The buttons over chapter 2, where the first letter comes. */
export class Story2UI extends ChapterUI {
  tipNode!: TipOverlay;
  private tipStep = 0;

  override onLoad() {
    super.onLoad();
    this.listen('onShowTip', this.showTip);
  }

  update() {
    if (this.tipStep === 1 && this.letters) this.showTip(2);
  }

  /** Leads to the first letter: 1 shows its button, 2 its gift. Every touch goes through, and 3 ends it. */
  showTip(step: number) {
    if (step > 3) return;
    this.tipStep = step;
    const target = [this.topUI.find('LT/letterBtn'), this.letters?.getBtn][step - 1];
    // The hand touches the button's red dot, beside its name.
    if (target?.isLive) this.tipNode.show({ frame: target, finger: target.find('dot') ?? target });
    else this.tipNode.hide();
  }

  private get letters() {
    return this.node.find('letterPage')?.getComponent(LetterPageUI);
  }
}
