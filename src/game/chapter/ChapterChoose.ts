import type { ChapterChooseUI } from './ChapterChooseUI';
import { ChapterViews, showFinished } from './ChapterViews';

/** The scene in which a chapter's finished choices can be made anew: room and person, without any task. */
export abstract class ChapterChoose extends ChapterViews {
  gameUI!: ChapterChooseUI;

  override start() {
    super.start();
    const { houseChoices, dressChoices, makeChoices, chapter } = this.def;
    showFinished(this.houseChoose, houseChoices, chapter);
    showFinished(this.dressChoose, [...dressChoices, makeChoices.at(-1)!], chapter);
    this.ShowHouse();
  }

  override ShowHouse() {
    super.ShowHouse();
    this.dressChoose.active = false;
  }

  override ShowDress() {
    super.ShowDress();
    this.houseChoose.active = false;
  }

  /** Only the camera moves. */
  OnTaskTalkEnd(task: number) {
    this.MoveHouse(task);
    this.zoomIn(task);
  }

  protected override chooseAnew(task: number) {
    super.chooseAnew(task);
    this.gameUI.hideButtons();
  }

  showButtons() {
    this.gameUI.showButtons();
  }
}
