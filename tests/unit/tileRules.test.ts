import { describe, expect, test } from 'vitest';
import { canTake, deal, idsOf, refresh, shuffled } from '../../src/game/blockGame/rules/board';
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
    expect(after.toSorted()).toEqual(before.toSorted());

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
    expect(won).toEqual(won.toSorted((a, b) => b - a));
    expect(won[3]).toBeGreaterThan(0.4);
  });
});
