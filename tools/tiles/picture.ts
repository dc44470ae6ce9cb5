// npm run art:tiles: the four boards of the tile challenge as they are dealt. To look at, under sheets.
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { cloth, faces, tile as ground } from '../../art/blockGame/tiles';
import { at, fill } from '../../art/kit';
import { box } from '../../art/kit/shapes';
import { canTake, deal, idsOf, isBuried, positionOf, shuffled } from '../../src/game/blockGame/rules/board';
import { tileKinds, tileLayouts } from '../../tables/tiles';
import { seededRandom } from '../../tests/play/seededRandom';
import { drawPicture } from '../art/drawPicture';
import { pictureFile, renderPictures } from '../art/renderPictures';

const shade = fill(box(-44, -48, 88, 96, 16), '#4A3560', 0.42);

const boards = tileLayouts.map((layers, i) => {
  const tiles = deal(layers, shuffled(idsOf(tileKinds(i + 1)), seededRandom(i + 1)));
  const draw = () =>
    cloth() +
    tiles
      // They would only deepen the shadows.
      .filter((tile) => !isBuried(tile))
      .map((tile) => {
        const { x, y } = positionOf(tile.blockData);
        return at(x, 5 - y, ground() + at(0, -5, faces[tile.id](), 0.74) + (canTake(tile) ? '' : shade));
      })
      .join('');
  return drawPicture({ name: `tiles${i + 1}`, view: [-375, -400, 750, 800], density: 1, slice: [0, 0, 0, 0], draw });
});
mkdirSync('sheets', { recursive: true });
await renderPictures(boards);
for (const board of boards) {
  await sharp(pictureFile(board)).jpeg({ quality: 88 }).toFile(`sheets/${board.name}.jpg`);
  console.log(`sheets/${board.name}.jpg`);
}
