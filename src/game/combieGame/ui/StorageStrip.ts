import { AudioManager } from '../../../common/AudioManager';
import {
  Component,
  type Mask,
  type Node,
  type NodeTouchEvent,
  type Point,
  type ScrollView,
  Sprite,
  stopTweens,
  tween,
} from '../../../engine';
import { getPosIdByPos } from '../board/places';
import type { CombieGame } from '../CombieGame';
import { CombieGameData } from '../CombieGameData';

const ENTRY_SCALE = 0.64;
/** From one entry to the next. */
export const STORAGE_STEP = 88;
/** A finger that goes up or down so far takes the item out of the strip. */
const DRAG_WAY = 50;

const storage = () => CombieGameData.Instance.getStorageItems();
const pictureOf = (entry: Node) => entry.find('icon')!.getComponent(Sprite)!;

/** The stored items beside the board: tapped out to the first free cell, or dragged to any other. */
export class StorageStrip extends Component {
  combieGame!: CombieGame;
  scroll!: ScrollView;
  /** Only needed while there is more than the strip can show. */
  mask!: Mask;
  /** Follows the finger in the place of a dragged entry. */
  storageIcon!: Node;
  /** The ground of an entry, with its "icon". */
  entryPref!: () => Node;
  fullTip!: Node;
  private touched?: Node;
  private isDrag = false;

  onLoad() {
    this.listen('delete_storageItem', this.onDeleteStorage);
  }

  update() {
    this.mask.enabled = this.scroll.content.width > this.node.width;
  }

  initStorageSv() {
    storage().forEach((_, slot) => {
      this.createStorageSvItem(slot, 0);
    });
  }

  /** The slot under a point of the scene; beyond the last item it is too high. */
  getStoragePosId(point: Point) {
    const { content } = this.scroll;
    return Math.max(0, Math.floor((content.toLocal(point).x + content.anchorX * content.width) / STORAGE_STEP));
  }

  createStorageSvItem(slot: number, seconds = 0.2) {
    const entry = this.entryPref();
    pictureOf(entry).picture = storage()[slot].id;
    const { events } = entry;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.cancelDragStorageSv, this);
    this.scroll.content.add(entry, slot);
    entry.scale = seconds ? 0 : ENTRY_SCALE;
    if (seconds) tween(entry).to(seconds, { scale: ENTRY_SCALE }, 'backOut').start();
  }

  storageSvItemOut(slot: number) {
    this.entries[slot]?.destroy();
  }

  refreshStorageSVItems() {
    this.entries.forEach((entry, slot) => {
      pictureOf(entry).picture = storage()[slot]?.id ?? '';
    });
  }

  /** Ends any touch on the strip; a dragged entry comes back. */
  cancelDragStorageSv() {
    const { touched, storageIcon } = this;
    if (touched?.isValid) {
      stopTweens(touched);
      if (this.isDrag) touched.scale = 0;
      tween(touched)
        .to(this.isDrag ? 0.2 : 0, { scale: ENTRY_SCALE })
        .start();
    }
    this.touched = undefined;
    this.isDrag = false;
    storageIcon.active = false;
    this.scroll.enabled = true;
  }

  /** There is no slot left. */
  storageFullTip() {
    const { fullTip } = this;
    stopTweens(fullTip);
    fullTip.scale = 0;
    fullTip.active = true;
    tween(fullTip)
      .to(0.3, { scale: 1.2 }, 'quadIn')
      .to(0.2, { scale: 1 }, 'quadOut')
      .wait(1)
      .to(0.3, { scale: 0 }, 'quadInOut')
      .start();
  }

  private get entries() {
    return this.scroll.content.children;
  }

  private onTouchStart(event: NodeTouchEvent) {
    if (this.touched) return;
    this.touched = event.node;
    this.isDrag = false;
  }

  private onTouchMove({ node: entry, finger }: NodeTouchEvent) {
    const { storageIcon } = this;
    if (entry !== this.touched) return;
    if (!this.isDrag) {
      if (Math.abs(finger.y - finger.start.y) <= DRAG_WAY) return;
      this.isDrag = true;
      // From now on the release counts wherever it happens.
      finger.isKept = true;
      this.scroll.enabled = false;
      storageIcon.active = true;
      storageIcon.getComponent(Sprite)!.picture = pictureOf(entry).picture;
      stopTweens(entry);
      entry.scale = 0;
    }
    const { x, y } = storageIcon.parent!.toLocal(finger);
    storageIcon.setPosition(x, y);
  }

  private onTouchEnd({ node: entry, finger }: NodeTouchEvent) {
    if (entry !== this.touched) return;
    const { combieGame, isDrag } = this;
    const slot = entry.siblingIndex;
    const cell = getPosIdByPos(combieGame.items.toLocal(finger));
    const isOut = isDrag
      ? cell !== undefined && combieGame.dropStored(slot, cell)
      : combieGame.storageOut(slot, entry.toWorld());
    if (isOut) {
      AudioManager.Instance.playSound('button');
      entry.destroy();
    } else if (isDrag) this.refreshStorageSVItems();
    this.cancelDragStorageSv();
  }

  private onDeleteStorage(slot: number) {
    this.storageSvItemOut(slot);
    this.combieGame.onItemChanged();
    this.combieGame.hints.onStartTip();
  }
}
