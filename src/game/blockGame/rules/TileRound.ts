import type { BlockGameLevelConf, TilePlace } from '../BlockGameLevelConf';
import { type BlockTileState, canTake, deal, idsOf, refresh, shuffled } from './board';
import { countTriples, isLost, lastOnes, SLOTS, slotFor, tripleOf } from './tray';

/** A tile that has left the board. */
export interface LooseTile {
  id: number;
  /** It lies in the tray; before that it is on its way there. */
  hasLanded: boolean;
}

/** The tools by the field that counts their uses. */
export type Tool = 'outCount' | 'withDrawCount' | 'refreshCount';

const USES = 2;
const REVIVES = 3;

/** One play of a level: what lies where, what may be done, and how it ends. */
export class TileRound {
  readonly tiles: BlockTileState[];
  /** Triples that are still to vanish. */
  targetCount: number;
  /** The tray, slot by slot, and the tiles that were moved out of it. */
  readonly ready: LooseTile[] = [];
  readonly outside: LooseTile[] = [];
  /** The last tile taken from the board, for as long as it may go back. */
  lastHandleData?: BlockTileState;
  outCount = USES;
  withDrawCount = USES;
  refreshCount = USES;
  /** Revives that are left. */
  failCount = REVIVES;
  /** The level is won or lost. */
  isEnd = false;

  constructor(
    layers: readonly (readonly TilePlace[])[],
    kinds: BlockGameLevelConf,
    private readonly random: () => number,
  ) {
    this.targetCount = kinds.countArr.reduce((sum, count) => sum + count, 0);
    this.tiles = deal(layers, shuffled(idsOf(kinds), random));
  }

  get readyIds() {
    return this.ready.map(({ id }) => id);
  }

  get hasRoom() {
    return this.ready.length < SLOTS;
  }

  /** Takes a tile from the board, if nothing lies on it and the tray has room. */
  take(tile: BlockTileState) {
    if (!this.hasRoom || !canTake(tile)) return undefined;
    tile.isOn = false;
    this.lastHandleData = tile;
    return this.putInTray({ id: tile.id, hasLanded: false });
  }

  /** Takes a tile back that was moved out of the tray. */
  takeBack(tile: LooseTile) {
    const place = this.outside.indexOf(tile);
    if (!this.hasRoom || place < 0) return undefined;
    this.outside.splice(place, 1);
    return this.putInTray(tile);
  }

  private putInTray(tile: LooseTile) {
    this.ready.splice(slotFor(this.readyIds, tile.id), 0, tile);
    return tile;
  }

  /** A tile has come to its slot. Returns three of a kind that now vanish, once all of them are there. */
  land(tile: LooseTile) {
    tile.hasLanded = true;
    const landed = this.ready.filter(({ hasLanded }) => hasLanded);
    const triple = tripleOf(
      landed.map(({ id }) => id),
      tile.id,
    ).map((slot) => landed[slot]);
    if (triple.length) this.targetCount--;
    for (const each of triple) this.ready.splice(this.ready.indexOf(each), 1);
    return triple;
  }

  /**
   * Decides the level, if it is time. It is won as soon as the tray holds the last triples, whose tiles may still be on
   * their way; a loss waits for those.
   */
  judgeResult() {
    if (this.isEnd) return undefined;
    const isWon = countTriples(this.readyIds) >= this.targetCount;
    const isOver = isWon || (isLost(this.readyIds) && this.ready.every(({ hasLanded }) => hasLanded));
    if (!isOver) return undefined;
    this.isEnd = true;
    return isWon ? 'won' : 'lost';
  }

  // The tools. Each is spent only when it does something.

  /** Whether a tool would do anything now. A withdrawal forgets a tile that has vanished meanwhile. */
  canUse(tool: Tool) {
    if (this.isEnd || this[tool] <= 0) return false;
    if (tool === 'outCount') return this.ready.length > 0;
    if (tool === 'refreshCount') return this.tiles.some(({ isOn }) => isOn);
    if (this.lastHandleData && !this.readyIds.includes(this.lastHandleData.id)) this.lastHandleData = undefined;
    return !!this.lastHandleData;
  }

  /** Moves the last tiles out of the tray; returns them in their order. */
  out() {
    if (!this.canUse('outCount')) return [];
    this.outCount--;
    return this.emptySlots();
  }

  /** Puts the last tile back on the board; returns it with the tile of the tray that becomes it. */
  withdraw() {
    if (!this.canUse('withDrawCount')) return undefined;
    const tile = this.lastHandleData!;
    this.withDrawCount--;
    this.lastHandleData = undefined;
    tile.isOn = true;
    const [loose] = this.ready.splice(this.readyIds.lastIndexOf(tile.id), 1);
    return { tile, loose };
  }

  /** Deals the tiles of the board anew; tells whether it did. */
  refresh() {
    if (!this.canUse('refreshCount')) return false;
    this.refreshCount--;
    refresh(this.tiles, this.random);
    return true;
  }

  // After a loss

  /** Uses one of the revives that may be offered. */
  offerRevive() {
    return this.failCount > 0 && this.failCount-- > 0;
  }

  /** The level goes on with room in the tray; returns the tiles that made it. */
  revive() {
    this.isEnd = false;
    return this.emptySlots();
  }

  private emptySlots() {
    const moved = this.ready.splice(lastOnes(this.readyIds)[0] ?? 0);
    for (const tile of moved) tile.hasLanded = false;
    this.outside.push(...moved);
    return moved;
  }
}
