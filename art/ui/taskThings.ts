/** The things on the task list's pictures. Furniture and clothes are the game's own drawings, seen as the player gets them. */
import { at, type Box, C, clip, oval, pair, poly, soft, THEMES, TONES, type ToneName } from '../kit';
import { heartBag, oldTote } from '../person/bags';
import { pleated, tornJeans } from '../person/bottoms';
import { glasses } from '../person/glasses';
import { earring, hairPiece, necklace } from '../person/jewellery';
import { lipstick } from '../person/lipstick';
import { slipper, sneaker } from '../person/shoes';
import { blouse, oldJumper } from '../person/tops';
import { bed, duvet, footboard, pillows, wornBed } from '../room/bed';
import { carpet } from '../room/carpets';
import { curtains } from '../room/curtains';
import { computer, desk, deskLamp } from '../room/deskThings';
import { floorTile } from '../room/floors';
import { eyeAt, type Piece } from '../room/form';
import { bigTeddy } from '../room/plants';
import { boxes, broom, wornTable } from '../room/rubbish';
import { armchair, chair } from '../room/seats';
import { wallCabinet } from '../room/stores';
import { pictures } from '../room/wallArt';
import { window } from '../room/windows';
import { roundControl } from './buttons';
import * as care from './careTools';
import { hud } from './hudIcons';
import * as makeup from './makeupTools';
import { tile } from './surfaces';

const EYESHADOWS = ['#E6A0E0', '#FFB3C4', '#F3B78F', '#8C68D8'];

const MINT = THEMES[1];
const eye = eyeAt(0, 0);
const seen = (piece: Piece) => () => piece(1, MINT, eye);
const flat = (draw: (style: 1, theme: typeof MINT) => string) => () => draw(1, MINT);
const worn = (piece: Piece) => () => piece(0, THEMES[0], eye);

const PLANKS = poly(
  [
    [-70, -80],
    [70, -80],
    [110, 80],
    [-110, 80],
  ],
  10,
);

export interface TaskThing {
  tone: ToneName;
  draw(): string;
  /** What of the drawing the tile shows. */
  area: Box;
  /** It goes away. */
  old?: boolean;
}

/** By the names that the task tables use. */
export const things: Record<string, TaskThing> = {
  friendg: { tone: 'coral', draw: hud.people, area: [-48, -34, 96, 82] },
  oldbag: { tone: 'grey', draw: () => oldTote(), area: [58, 556, 90, 140], old: true },
  oldsuit: {
    tone: 'grey',
    draw: () => pair((s) => oldJumper.sleeve(s)) + oldJumper.body() + oldJumper.collar(),
    area: [-130, 262, 260, 300],
    old: true,
  },
  oldunder: { tone: 'grey', draw: () => tornJeans(), area: [-78, 480, 172, 500], old: true },
  oldshoes: { tone: 'grey', draw: () => pair((s) => at(s * -5, 0, slipper(s))), area: [-61, 972, 156, 70], old: true },
  clean: { tone: 'gold', draw: () => at(0, 0, broom(MINT), 1, 35), area: [-140, -32, 164, 204] },
  box: { tone: 'grey', draw: worn(boxes), area: [-136, -178, 270, 188], old: true },
  oldbed: { tone: 'grey', draw: () => wornBed(THEMES[0], eye), area: [-192, -390, 386, 390], old: true },
  oldtable: { tone: 'grey', draw: worn(wornTable), area: [-116, -146, 254, 146], old: true },
  oldaccessories: { tone: 'grey', draw: hairPiece.pencilAndPeg, area: [-86, -28, 138, 112], old: true },
  breed: { tone: 'coral', draw: care.hairLotion, area: [-50, -112, 100, 200] },
  shampoo: { tone: 'gold', draw: care.shampoo, area: [-50, -114, 96, 206] },
  drier: { tone: 'mint', draw: care.dryer, area: [-104, -70, 238, 244] },
  window: { tone: 'gold', draw: flat(window), area: [-160, -152, 320, 318] },
  floor: {
    tone: 'gold',
    draw: () => clip(PLANKS, at(0, 60, floorTile(1, MINT, 300, 220))),
    area: [-110, -80, 220, 160],
  },
  cfloor: { tone: 'gold', draw: care.paintRoller, area: [-72, -68, 144, 160] },
  curtain: { tone: 'gold', draw: flat(curtains), area: [-278, -14, 556, 588] },
  oldglasses: { tone: 'grey', draw: () => glasses('taped'), area: [-94, 122, 188, 66], old: true },
  patch: { tone: 'coral', draw: care.eyePatches, area: [-118, 4, 236, 46] },
  facial: { tone: 'mint', draw: care.cleanser, area: [-50, -92, 100, 182] },
  remove: { tone: 'coral', draw: () => care.noseStrip(true), area: [-64, -26, 128, 50] },
  removal: { tone: 'gold', draw: care.needle, area: [-40, -76, 82, 152] },
  mask: { tone: 'coral', draw: care.maskPacket, area: [-66, -90, 132, 182] },
  foundation: { tone: 'mint', draw: care.foundation, area: [-40, -52, 80, 138] },
  concealer: { tone: 'gold', draw: makeup.concealer, area: [-22, -48, 66, 140] },
  eyelashx: { tone: 'mint', draw: makeup.browRazor, area: [-38, -38, 126, 120] },
  bed: {
    tone: 'gold',
    draw: () => bed(1, MINT, eye) + duvet(1, MINT, eye) + pillows(1, MINT, eye) + footboard(1, MINT, eye),
    area: [-198, -390, 398, 392],
  },
  bedding: { tone: 'gold', draw: seen(duvet), area: [-192, -264, 390, 264] },
  pillow: { tone: 'lavender', draw: seen(pillows), area: [-150, -340, 300, 86] },
  carpet: { tone: 'gold', draw: () => carpet(1, MINT), area: [-250, -88, 500, 176] },
  armchair: { tone: 'gold', draw: seen(armchair), area: [-114, -278, 228, 278] },
  eyebrow: { tone: 'mint', draw: makeup.browPencil, area: [-50, -66, 98, 126] },
  eye: { tone: 'gold', draw: makeup.lenses, area: [-74, -28, 148, 72] },
  shadow: { tone: 'gold', draw: () => makeup.palette(EYESHADOWS), area: [-60, -64, 120, 120] },
  eyeliner: { tone: 'mint', draw: makeup.linerPen, area: [-52, -70, 100, 132] },
  eyelash: { tone: 'coral', draw: makeup.mascara, area: [-58, -26, 162, 70] },
  blush: { tone: 'mint', draw: makeup.blushBrush, area: [-42, -56, 86, 178] },
  rouge: { tone: 'mint', draw: () => at(0, 0, lipstick(C.coral), 1, 24), area: [-34, -46, 62, 96] },
  hair: { tone: 'gold', draw: makeup.scissors, area: [-68, -84, 162, 186] },
  picture: { tone: 'gold', draw: flat(pictures), area: [-110, -78, 212, 158] },
  bookcas: { tone: 'gold', draw: flat(wallCabinet), area: [-104, -88, 208, 174] },
  table: { tone: 'gold', draw: seen(desk), area: [-132, -226, 264, 226] },
  chair: { tone: 'gold', draw: seen(chair), area: [-56, -202, 112, 202] },
  computer: { tone: 'gold', draw: flat(computer), area: [-74, -112, 148, 132] },
  tablelamp: { tone: 'lavender', draw: flat(deskLamp), area: [-28, -128, 92, 134] },
  decoration: { tone: 'mint', draw: seen(bigTeddy), area: [-76, -294, 182, 300] },
  suit: { tone: 'lavender', draw: () => pair((s) => blouse.sleeve(s)) + blouse.body(), area: [-104, 276, 208, 196] },
  under: { tone: 'lavender', draw: () => pleated.lace() + pleated.skirt(), area: [-118, 422, 238, 240] },
  shoesg: { tone: 'lavender', draw: () => pair((s) => at(s * -8, 0, sneaker(s))), area: [-50, 968, 138, 78] },
  bag: { tone: 'lavender', draw: () => heartBag.bag() + heartBag.charm(), area: [62, 556, 82, 106] },
  accessories: { tone: 'lavender', draw: hairPiece.bow, area: [-104, 22, 62, 58] },
  earrings: { tone: 'lavender', draw: () => pair((s) => at(s * -75, 0, earring(s, 1))), area: [-25, 178, 50, 22] },
  necklace: { tone: 'lavender', draw: () => necklace(1), area: [-30, 270, 60, 48] },
  glasses: { tone: 'lavender', draw: () => glasses('cat'), area: [-92, 120, 184, 62] },
  Photo: { tone: 'coral', draw: hud.photo, area: [-50, -46, 100, 94] },
};

const SIZE = 132;

/** A thing on its tile, as the task list shows it. */
export function taskPicture({ tone, draw, area: [x, y, w, h], old }: TaskThing): string {
  const scale = Math.min(112 / w, 104 / h);
  const foot = Math.min(50, (h * scale) / 2);
  return (
    tile(SIZE, tone) +
    soft(oval(0, foot, Math.min(46, w * scale * 0.46), 6), TONES[tone].ink, 0.35, 3.5) +
    at(-(x + w / 2) * scale, -(y + h / 2) * scale, draw(), scale) +
    (old ? at(44, 44, roundControl('close', 'coral'), 0.46) : '')
  );
}
