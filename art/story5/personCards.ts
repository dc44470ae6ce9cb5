/** The pictures on the option panel. */

import { at, type Picture, pair } from '../kit';
import * as eyes from '../person/eyes';
import * as head from '../person/face';
import { mouth } from '../person/mouth';
import { faceCards, thingCards } from '../person/optionCards';
import * as face from './face';
import { BROWS, EYES, MOUTH, who } from './face';
import { manGlasses } from './glasses';
import { GLASSES, HAIRSTYLES, SHOES, TOPS, TROUSERS, upper } from './person';

const GROUNDS = ['#DCE7C4', '#CFE3F2', '#F8D3BC'];
const rested = () =>
  head.head(who) +
  face.manly() +
  pair(
    (side) =>
      face.laughLines(side) +
      eyes.eye(side, { iris: EYES, who }) +
      eyes.lid(side, { who }) +
      eyes.liner(side, {}, 'calm', who) +
      eyes.brow(side, 'strong', BROWS),
  ) +
  mouth({ mood: 'smile', colour: MOUTH, full: who.lips, gloss: 0.4 });
const onCard = thingCards(GROUNDS);
/** White trousers need a darker card. */
const paleOnCard = thingCards([GROUNDS[0], '#8DB7D8', GROUNDS[2]]);
export const personCards: Picture[] = [
  ...onCard('s5_ui_hair', [-120, -26, 240, 290], (i) => rested() + HAIRSTYLES[i].front()),
  ...onCard('ui_s5_suit', [-125, 250, 250, 316], (i) => {
    const { body: front, behind, collar, sleeve } = TOPS[i];
    return behind() + pair((side) => upper(sleeve, side)) + front() + collar();
  }),
  ...paleOnCard('ui_s5_skirt', [-110, 460, 220, 540], (i) => TROUSERS[i]()),
  ...onCard('ui_s5_shoes', [-58, 944, 136, 100], (i) => pair((side) => at(side * -16, 0, SHOES[i](side)))),
  // Thin frames are seen best where they are worn.
  ...faceCards(rested)('ui_s5_glasses', GLASSES, [-96, 78, 192, 150], manGlasses),
];
