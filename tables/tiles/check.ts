import { BlockLayerType, overlap, positionOf } from '../../src/game/blockGame/rules/board';
import type { Report } from '../Table';
import { tileKinds, tileLayouts } from '.';
import { layerSizes } from './layers';

const { Tiled, Inter, Offset } = BlockLayerType;
const letters = { [Tiled]: 'T', [Inter]: 'I', [Offset]: 'O' };

export function checkTileLayouts(report: Report) {
  tileLayouts.forEach((layers, i) => {
    const { countArr } = tileKinds(i + 1);
    const triples = countArr.reduce((sum, count) => sum + count, 0);
    if (layers.flat().length !== 3 * triples)
      report(`level ${i + 1} has no place for each of its ${3 * triples} tiles`);
    const sizes = layers.map((layer) => {
      const kinds = [Tiled, Inter, Offset].filter((type) => layer.some(({ layerType }) => layerType === type));
      return kinds.map((type) => letters[type]).join('') + layer.length;
    });
    if (sizes.join(' ') !== layerSizes[i + 1]) report(`level ${i + 1} has the layers ${sizes.join(' ')}`);

    layers.forEach((layer, j) => {
      const name = `level ${i + 1}, layer ${j + 1}`;
      const positions = layer.map(positionOf);
      if (layer.some(({ level }) => level !== j + 1)) report(`${name} is numbered otherwise`);
      if (layer.some((place, k) => layer.slice(k + 1).some((other) => overlap(place, other))))
        report(`${name} has tiles that lie on each other`);
      for (const { layerType, x, y } of layer) {
        const most = layerType === Offset ? 65 : 6;
        if (![x, y].every((n) => Number.isInteger(n) && n >= 0 && n <= most)) report(`${name} has no place ${x}, ${y}`);
      }
      if (!positions.every(({ x, y }) => positions.some((other) => other.x === -x && other.y === y)))
        report(`${name} is not symmetric`);
    });
  });
}
