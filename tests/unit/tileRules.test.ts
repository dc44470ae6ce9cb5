import { describe, expect, test } from 'vitest';
import { canTake, deal, idsOf, refresh, shuffled, tileAt } from '../../src/game/blockGame/rules/board';
import { type LooseTile, TileRound } from '../../src/game/blockGame/rules/TileRound';
import { isLost, lastOnes, tripleOf, without, withTile } from '../../src/game/blockGame/rules/tray';
import { tileKinds, tileLayouts } from '../../tables/tiles';
import { Player } from '../../tools/tiles/Player';
import { seededRandom } from '../play/seededRandom';

describe('the tile challenge', () => {
  test('covers, collects and loses as its rules say', () => {
    const tiles = deal(tileLayouts[0], idsOf(tileKinds(1)));
    const [left, middle, right] = tiles;
    const [first, second, third] = tiles.slice(3);
    expect([left, middle, right].map(({ topArr }) => topArr.slice(0, 1))).toEqual([[first], [second], [third]]);
    expect(left.topArr.some(({ blockData }) => blockData.level === 3)).toBe(false);
    for (const tile of left.topArr) {
      expect(canTake(left)).toBe(false);
      tile.isOn = false;
    }
    expect(canTake(left)).toBe(true);
    const before = tiles.map(({ id }) => id);
    refresh(tiles, seededRandom(1));
    const after = tiles.map(({ id }) => id);
    expect(after).not.toEqual(before);
    expect([...after].sort()).toEqual([...before].sort());

    expect(withTile([1, 1, 2], 3)).toEqual([1, 1, 2, 3]);
    const ready = withTile([1, 1, 2], 1);
    expect(ready).toEqual([1, 1, 1, 2]);
    expect(without(ready, tripleOf(ready, 1))).toEqual([2]);
    expect([lastOnes([5, 6]), lastOnes([1, 2, 3, 4])]).toEqual([
      [0, 1],
      [1, 2, 3],
    ]);
    expect([isLost([1, 1, 2, 2, 3, 3, 4]), isLost([1, 1, 1, 2, 2, 3, 3]), isLost([1, 2, 3])]).toEqual([
      true,
      false,
      false,
    ]);
  });

  test('can be won with fair chances that fall from level to level', () => {
    const games = 100;
    const won = tileLayouts.map((layers, i) => {
      const ids = idsOf(tileKinds(i + 1));
      const play = (seed: number) => {
        const random = seededRandom(seed);
        return new Player(random).play(deal(layers, shuffled(ids, random)));
      };
      return Array.from({ length: games }, (_, game) => play(5000 + game)).filter(Boolean).length / games;
    });
    expect(won[0]).toBe(1);
    expect(won).toEqual([...won].sort((a, b) => b - a));
    expect(won[3]).toBeGreaterThan(0.4);
  });
});

describe('a round', () => {
  /** Single tiles side by side; the pictures lie in this order. */
  function roundOf(...ids: number[]) {
    const layer = ids.map((_, x) => ({ level: 1, layerType: 3, x: 10 * x, y: 0 }));
    const round = new TileRound([layer], { idArr: [1, 2, 3, 4], countArr: [1, 1, 1, 1] }, seededRandom(1));
    round.tiles.forEach((tile, i) => {
      tile.id = ids[i];
    });
    const take = (tile: number) => round.take(round.tiles[tile])!;
    const collect = (...tiles: number[]) => tiles.map((tile) => round.land(take(tile)));
    return { round, take, collect };
  }
  const idsIn = (tiles: LooseTile[]) => tiles.map(({ id }) => id);

  test('lets three of a kind vanish once all of them are there, in whatever order they land', () => {
    const { round, take } = roundOf(1, 2, 1, 1, 1);
    const [first, other, second, third] = [0, 1, 2, 3].map(take);
    expect(round.readyIds).toEqual([1, 1, 1, 2]);
    expect([third, other, first].flatMap((tile) => round.land(tile))).toEqual([]);
    take(4);
    expect(round.land(second)).toHaveLength(3);
    expect([round.readyIds, round.targetCount]).toEqual([[1, 2], 3]);
  });

  test('is lost when the seventh tile has landed and completes nothing', () => {
    const ids = [1, 1, 2, 2, 3, 3, 4, 1];
    const { round, collect, take } = roundOf(...ids);
    collect(0, 1, 2, 3, 4, 5);
    const last = take(6);
    expect([take(7), round.judgeResult()]).toEqual([undefined, undefined]);
    round.land(last);
    expect([round.judgeResult(), round.judgeResult(), round.isEnd]).toEqual(['lost', undefined, true]);
    expect([round.out(), round.withdraw(), round.refresh()]).toEqual([[], undefined, false]);

    expect([1, 2, 3, 4].map(() => round.offerRevive())).toEqual([true, true, true, false]);
    expect(idsIn(round.revive())).toEqual([3, 3, 4]);
    expect([round.isEnd, round.readyIds, round.outCount]).toEqual([false, [1, 1, 2, 2], 2]);
  });

  test('moves tiles out and takes them back, twice a level', () => {
    const { round, collect } = roundOf(1, 2, 3, 4, 1);
    expect([round.out(), round.outCount]).toEqual([[], 2]);
    collect(0, 1, 2, 3);
    const moved = round.out();
    expect([idsIn(moved), round.readyIds]).toEqual([[2, 3, 4], [1]]);
    expect(round.takeBack(moved[1])).toBe(moved[1]);
    expect([round.takeBack(moved[1]), idsIn(round.outside), round.readyIds]).toEqual([undefined, [2, 4], [1, 3]]);
    expect([round.out().length, round.out().length, round.outCount]).toEqual([2, 0, 0]);
  });

  test('puts the last tile back on the board, unless it has vanished', () => {
    const { round, collect } = roundOf(1, 1, 1, 2);
    collect(0, 1, 2);
    expect([round.withdraw(), round.withDrawCount]).toEqual([undefined, 2]);
    collect(3);
    expect(round.withdraw()).toMatchObject({ tile: round.tiles[3], loose: { id: 2 } });
    expect([canTake(round.tiles[3]), round.readyIds, round.withDrawCount]).toEqual([true, [], 1]);
    expect(round.withdraw()).toBeUndefined();
  });
});

test('a finger means the highest tile under it, or a free one right beside', () => {
  const place = (level: number, x: number) => ({ level, layerType: 3, x, y: 35 });
  const [low, high] = deal([[place(1, 30)], [place(2, 35)]], [1, 2]);
  const at = (x: number) => tileAt([low, high], { x, y: 0 });
  expect([at(-60), at(-40), at(-10), at(20), at(110)]).toEqual([undefined, low, high, high, undefined]);
  high.isOn = false;
  expect([at(20), at(-50)]).toEqual([low, low]);
});
