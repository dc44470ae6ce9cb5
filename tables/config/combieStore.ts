import type { Report } from '../Table';
import type { GameConfig } from '../types';
import { combieItem } from './combieItem';

const gold = (prop: number, price: number) => ({ prop, gold: price, diamond: 0 });
const diamond = (prop: number, price: number) => ({ prop, gold: 0, diamond: price });

/** What the shop may offer. Six of these stand in it at a time. */
export const combieStore: GameConfig['combieStore'] = {
  // Pieces of the containers that everything comes from
  box1_lv1: gold(1, 60),
  drop1_lv3: gold(1, 30),
  drop3_lv3: gold(1, 40),
  drop2_lv1: gold(1.5, 50),
  drop11_lv1: gold(1.5, 50),
  drop4_lv2: diamond(0.8, 12),
  drop5_lv2: diamond(0.8, 14),
  drop6_lv2: diamond(0.8, 16),
  drop7_lv2: diamond(0.8, 16),
  // Shortcuts for an order
  sdrop2_lv3: gold(1, 45),
  sdrop3_lv3: gold(1, 60),
  sdrop17_lv3: diamond(0.6, 10),
  sdrop15_lv3: diamond(0.6, 10),
  // Energy: what gold is still good for when every favourite sofa has been bought
  drop8_lv3: gold(3, 60),
  drop8_lv4: gold(3, 95),
  // Chests and time
  box2_lv1: diamond(0.8, 25),
  box3_lv2: diamond(1, 10),
  box4_lv1: diamond(0.6, 10),
  box5_lv2: diamond(1, 8),
  // A minute without end for whoever has more gold than energy can use up. New offers go last: saves count them.
  box6_lv2: gold(2, 300),
};

export function checkCombieStore(report: Report) {
  const offers = Object.entries(combieStore);
  if (offers.length < 9) report('six new offers cannot always be drawn');
  for (const [id, offer] of offers) {
    if (!combieItem[id]) report(`there is no ${id}`);
    if (!offer.gold === !offer.diamond || offer.prop <= 0) report(`${id} needs one price and a weight`);
    if (offer.gold && offer.gold <= combieItem[id]?.price) report(`${id} can be sold for more than it costs`);
  }
}
