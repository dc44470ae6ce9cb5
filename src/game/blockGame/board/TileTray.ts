import { AudioManager, type SoundName } from '../../../common/AudioManager';
import { Component, isOver, type Node, type Point, tween } from '../../../engine';
import type { EffectPool } from '../../common/EffectPool';
import type { LooseTile, TileRound } from '../rules/TileRound';
import { SLOTS } from '../rules/tray';
import { outsidePlace, slotPlace } from './places';
import type { TileView } from './TileView';

/** Tiles in the tray are a little smaller than its places. */
const IN_TRAY = 0.92;
const SLIDE_SECONDS = 0.15;
/** Triples that follow each other this quickly climb the scale. */
const STREAK_SECONDS = 5;
const HIGHEST_NOTE = 10;

/** Shows the tiles that have left the board: in the tray, and beside it. */
export class TileTray extends Component {
  readyItems!: Node;
  outItems!: Node;
  /** Frames the tray while it has only one place left. */
  alarm!: Node;
  burst!: EffectPool;
  round!: TileRound;
  /** A tile has come to its slot, and perhaps vanished with two others. */
  onLanded!: (hasVanished: boolean) => void;
  private readonly views = new Map<LooseTile, TileView>();
  private streak = 0;
  private sinceTriple = STREAK_SECONDS;

  update(seconds: number) {
    this.sinceTriple += seconds;
  }

  viewOf = (tile: LooseTile) => this.views.get(tile)!;

  /** The tile beside the tray that lies topmost at a point of the scene. */
  outsideAt(point: Point) {
    return this.round.outside.findLast((tile) => isOver(this.viewOf(tile).node, point));
  }

  receive(tile: LooseTile, view: TileView) {
    this.views.set(tile, view);
    view.moveUnder(this.readyItems);
    this.arrange();
  }

  /** Lets a tile go back to the board. */
  giveBack(tile: LooseTile) {
    const view = this.viewOf(tile);
    this.views.delete(tile);
    view.slot = undefined;
    this.arrange();
    return view;
  }

  /** Moves tiles out of the tray; they have left it in the round. Those that lie beside it already make room. */
  moveOut(moved: LooseTile[]) {
    const { outside } = this.round;
    for (const [index, tile] of outside.entries()) {
      const view = this.viewOf(tile);
      const place = outsidePlace(index, outside.length);
      if (!moved.includes(tile)) {
        view.go(place, SLIDE_SECONDS);
        continue;
      }
      view.node.name = String(tile.id);
      view.slot = undefined;
      view.moveUnder(this.outItems);
      view.fly(place, 1);
    }
    this.arrange();
  }

  /** Every tile of the tray goes to its slot. */
  private arrange() {
    const { ready } = this.round;
    ready.forEach((tile, slot) => {
      const view = this.viewOf(tile);
      view.node.name = String(slot);
      if (view.slot === slot) return;
      view.slot = slot;
      if (tile.hasLanded) view.go(slotPlace(slot), SLIDE_SECONDS);
      else view.fly(slotPlace(slot), IN_TRAY, () => this.land(tile));
    });
    this.showAlarm(ready.length >= SLOTS - 1);
  }

  private land(tile: LooseTile) {
    this.viewOf(tile).land(IN_TRAY);
    const triple = this.round.land(tile);
    if (triple.length) this.burstTriple(triple);
    this.arrange();
    this.onLanded(triple.length > 0);
  }

  private burstTriple(triple: LooseTile[]) {
    this.streak = this.sinceTriple < STREAK_SECONDS ? Math.min(this.streak + 1, HIGHEST_NOTE) : 1;
    this.sinceTriple = 0;
    AudioManager.Instance.playSound(`combo${this.streak}` as SoundName);
    for (const tile of triple) {
      const view = this.viewOf(tile);
      this.views.delete(tile);
      this.burst.play(slotPlace(view.slot!));
      view.vanish();
    }
  }

  private showAlarm(isOn: boolean) {
    const { alarm } = this;
    if (alarm.active === isOn) return;
    alarm.active = isOn;
    if (!isOn) return;
    alarm.opacity = 0;
    const breath = tween(alarm).to(0.4, { opacity: 255 }, 'sineInOut').to(0.4, { opacity: 70 }, 'sineInOut');
    tween(alarm).forever(breath).start();
  }
}
