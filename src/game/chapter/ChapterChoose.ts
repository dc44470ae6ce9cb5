import type { ChapterChooseUI } from './ChapterChooseUI';
import { ChapterViews } from './ChapterViews';
import { RemouldType } from './RemouldType';

/** The scene in which a chapter's finished choices can be made anew: room and person, without any task. */
export abstract class ChapterChoose extends ChapterViews {
  gameUI!: ChapterChooseUI;

  override start() {
    super.start();
    this.showFinished(this.houseChoose, RemouldType.House);
    this.showFinished(this.dressChoose, RemouldType.DressUP);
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
