import { component, type Node, node, Sprite } from '../../engine';
import { SodaShader } from '../../game/gridGame/board/SodaShader';
import { picture } from '../kit';

type Pad = 'grid_pad' | 'grid_pad_tall' | 'grid_pad_large';

/**
 * An item on its pad. What stands on it is named "thing" and is squeezed, turned and lifted from its foot, which lies so
 * far below the middle of its cells.
 */
const item = (pad: Pad, foot: number, ...layers: Node[]) => {
  for (const layer of layers) layer.y += foot;
  return node('item', {}, picture('pad', pad), node('thing', { y: -foot }, ...layers));
};
const small = (file: string, foot = 33) => item('grid_pad', foot, picture('look', file));

/** The rack gives them in this order. */
const BOTTLES = [
  [-27, 27, 'aim_block19'],
  [27, 27, 'grid19_2'],
  [-27, -28, 'grid19_3'],
  [27, -28, 'grid19_4'],
] as const;
const bottle = ([x, y, file]: (typeof BOTTLES)[number], index: number) =>
  picture(String(index + 1), file, { x, y, scale: 0.54 });

const STRAWBERRIES = [
  [-38, 31],
  [-13, 27],
  [13, 31],
  [38, 27],
];
const strawberry = ([x, y]: number[], index: number) =>
  picture(String(index + 1), 'grid20_piece', { x, y, active: false });

/** Looks of the items that are more than a block, by the names under which the board asks for them. */
export const gridItems: Record<string, () => Node> = {
  'grids/grid11': () => small('grid11'),
  'grids/grid12': () => node('paper', {}, picture('2', 'grid12_2', { active: false }), picture('1', 'grid12_1')),
  'grids/grid13': () => small('grid13', 0),
  'grids/grid14': () => picture('suds', 'grid14'),
  'grids/grid15': () => small('grid15'),
  'grids/grid16': () => small('grid16'),
  'grids/grid18': () => item('grid_pad_large', 68, picture('look', 'block18')),
  'grids/grid19': () => item('grid_pad_large', 68, picture('look', 'grid19'), ...BOTTLES.map(bottle)),
  'grids/grid20': () => item('grid_pad_large', 68, picture('look', 'grid20'), ...STRAWBERRIES.map(strawberry)),
  'grids/grid21': () =>
    item(
      'grid_pad_large',
      68,
      picture('look', 'grid21'),
      picture('full', 'grid21_full', { active: false }),
      picture('top', 'grid21_top', { y: 48, active: false }),
    ),
  'grids/grid22': () =>
    item(
      'grid_pad_tall',
      70,
      picture('look', 'block22_1'),
      node('drink', {}, component(Sprite, { picture: 'grid22_drink' }), component(SodaShader)),
    ),
  'grids/grid23': () => item('grid_pad_tall', 71, picture('look', 'grid23_0')),
  'grids/grid24': () => item('grid_pad', 33, picture('look', 'grid24'), picture('piece', 'grid24_piece')),
  'grids/grid25': () => small('grid25_0'),
  'grids/grid26': () => small('grid26'),
  'grids/grid27': () => small('block27_1', 29),
  /** It hangs. */
  'grids/grid28': () => small('grid28_1', -30),
  'grids/prop1': () => picture('prop', 'prop1'),
  'grids/prop2': () => picture('prop', 'prop2'),
  'grids/prop3': () => picture('prop', 'qtool3'),
};
