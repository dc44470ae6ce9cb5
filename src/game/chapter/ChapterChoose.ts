import type { ChapterChooseUI } from './ChapterChooseUI';
import { ChapterViews, showFinished } from './ChapterViews';

/** The scene in which a chapter's finished choices can be made anew: room and person, without any task. */
export abstract class ChapterChoose extends ChapterViews {
  gameUI!: ChapterChooseUI;

  override start() {
    super.start();
    const { houseChoices, dressChoices, chapter } = this.def;
    showFinished(this.houseChoose, houseChoices, chapter);
    showFinished(this.dressChoose, dressChoices, chapter);
    this.ShowHouse();
    this.ShowHouseItem(true);
    this.gameUI.showButtons();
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
