import { inCloseUp } from '../chapter/closeUp';
import { clay, clip, DENSITY, fill, glow, line, oval, type Picture, pair, soft } from '../kit';
import { headShape } from '../person/face';
import { EYE } from '../person/measures';
import { tool } from '../ui/pictures';
import * as barber from './barberTools';
import { who } from './face';

/** A sheet mask that turns him into a bear; it ends under his fringe. */
function bearMask(): string {
  const skin = headShape(who);
  const holes = ([-1, 1] as const).map((side) => oval(side * EYE.x, EYE.y + 1, 24, 15)).join('') + oval(0, 211, 25, 9);
  const sheet = 'M-110 112Q-60 88 0 88Q60 88 110 112V300H-110Z';
  const ear = (side: number) =>
    soft(oval(side * 60 + 3, 96, 27), '#5A2C30', 0.3, 4) +
    clay(oval(side * 60, 90, 26), '#D39A64', { depth: 6 }) +
    clay(oval(side * 59, 93, 15), '#F8D5B0', { depth: 3 });
  const print =
    soft(oval(0, 197, 46, 37), '#FFEBD6', 0.95, 2) +
    clay(oval(0, 180, 17, 11), '#5A3430', { depth: 3 }) +
    fill(oval(-5, 176, 4, 2.4), '#FFFFFF', 0.7) +
    pair((side) => soft(oval(side * 60, 186, 12, 8), '#F08A78', 0.6, 3)) +
    line('M-14 106Q0 100 14 106M-9 116Q0 112 9 116', '#A9693F', 3.4, 0.7);
  const mask =
    fill(`${sheet}${holes}`, '#DBA570', 0.97, 'fill-rule="evenodd"') +
    print +
    glow(-44, 124, 40, '#FFE3BE', 0.5, 20) +
    line(holes, '#FFF3E0', 4) +
    clip(sheet, line(skin, '#A9693F', 5, 0.45)) +
    line('M-110 112Q-60 88 0 88Q60 88 110 112', '#F3CFA2', 5);
  return inCloseUp(pair(ear) + clip(skin, mask));
}

const around = tool(5);

/** Named like the nodes that show them; what is missing here is everybody's. */
export const toolPictures: Picture[] = [
  around('cuthair', 190, 260, () => barber.barberScissors()),
  around('cuthair1', 190, 260, () => barber.barberScissors(3)),
  around('hairshampoo', 140, 250, barber.barberShampoo),
  around('dryer', 300, 370, barber.barberDryer),
  around('blinder', 280, 120, barber.moonPatches),
  around('shaver', 140, 300, barber.beardTrimmer),
  around('facial', 130, 240, barber.faceFoam),
  around('facialb', 160, 210, barber.bearPacket),
  around('facialperson', 340, 600, bearMask, DENSITY.softTool),
  around('foundation', 110, 200, barber.tintedCream),
  around('dab', 60, 50, barber.creamDab),
  around('eyebrowk', 200, 290, barber.browTrimmer),
];
