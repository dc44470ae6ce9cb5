import { type BlockTileState, CELL, canTake, positionOf, refresh } from '../../src/game/blockGame/rules/board';
import { isLost, lastOnes, SLOTS, tripleOf, without, withTile } from '../../src/game/blockGame/rules/tray';

const steps = [-0.375, -0.125, 0.125, 0.375].map((step) => step * CELL);
/** Points of a tile by which its picture is recognised. */
const points = steps.flatMap((x) => steps.map((y) => ({ x, y })));

/** Whether at least half of a covered tile can be seen. */
function isSeen(tile: BlockTileState) {
  const above = tile.topArr.filter(({ isOn }) => isOn);
  if (above.length === 0 || above.length > 4) return false;
  const { x, y } = positionOf(tile.blockData);
  const tops = above.map(({ blockData }) => positionOf(blockData));
  const hidden = points.filter((point) =>
    tops.some((top) => Math.abs(top.x - x - point.x) < CELL / 2 && Math.abs(top.y - y - point.y) < CELL / 2),
  );
  return hidden.length <= points.length / 2;
}

const count = (tiles: BlockTileState[], id: number) => tiles.reduce((sum, tile) => sum + (tile.id === id ? 1 : 0), 0);

/**
 * Plays as people do: sees the tray and the tiles that show at least half of their picture, completes what it can and
 * otherwise uncovers. Knows nothing of hidden tiles, errs now and then, and uses two tools, each once: out and refresh.
 */
export class Player {
  constructor(
    private readonly random: () => number,
    /** 0 always takes what seems best; 1 like somebody who watches television. */
    private readonly careless = 0.5,
  ) {}

  /** Plays until the board is empty, or the tray full. */
  play(board: BlockTileState[]) {
    const tiles = [...board];
    let ready: number[] = [];
    const tools = [
      () => {
        const slots = lastOnes(ready);
        for (const slot of slots) tiles.push({ ...board[0], isOn: true, topArr: [], id: ready[slot] });
        ready = without(ready, slots);
      },
      () => refresh(board, this.random),
    ];
    while (tiles.some(({ isOn }) => isOn)) {
      let tile = this.choose(tiles, ready);
      if (ready.length === SLOTS - 1 && tools.length && !tripleOf([...ready, tile.id], tile.id).length) {
        tools.shift()!();
        tile = this.choose(tiles, ready);
      }
      tile.isOn = false;
      ready = withTile(ready, tile.id);
      ready = without(ready, tripleOf(ready, tile.id));
      if (isLost(ready)) return false;
    }
    return true;
  }

  /** The best tile to take. */
  choose(tiles: BlockTileState[], ready: number[]) {
    const open = tiles.filter(canTake);
    const seen = tiles.filter((tile) => tile.isOn && isSeen(tile));
    const value = (tile: BlockTileState) => {
      const { id, topArr } = tile;
      const held = ready.filter((other) => other === id).length;
      const missing = 3 - held;
      const same = count(open, id);
      const freed = seen.filter((below) => below.topArr.every((top) => top === tile || !top.isOn));
      const useful = freed.filter((below) => ready.includes(below.id) || count(open, below.id) > 1);
      // Piles that have lost many tiles already should last.
      const uncovers = 4 * freed.length + 5 * useful.length - 0.6 * topArr.length;
      const completes = same >= missing && missing <= SLOTS - ready.length;
      const collects = completes ? 84 - 11 * missing : (held ? 4 * held : -3) + 3 * same + 1.5 * count(seen, id);
      return uncovers + collects + (this.random() - 0.5) * 16 * this.careless;
    };
    const values = open.map(value);
    return open[values.indexOf(Math.max(...values))];
  }
}
