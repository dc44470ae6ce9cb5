/** What the final shows are made of. */
import type { ChapterNumber, PerChapter } from '../../tables/chapterNumbers';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { type Box, DENSITY, type Picture } from '../kit';
import { alone, around, picture } from '../room/pictures';
import { flight } from '../story1/mural';
import * as day from './byDay';
import * as night from './byNight';
import { GROUND, shadow } from './ground';

type Part = [name: string, view: Box, draw: () => string, density?: number];
/** Bits that fly about. */
const bit = (name: string, draw: () => string, size = 100): Part => [name, around(size, size), draw, 0.9];

const under = (colour: string): Part => ['shadow', around(310, 100), () => shadow(colour), 0.5];

const PENCILS = { coral: '#FF7F9E', gold: '#FFC53D', violet: '#A98BE8', blue: '#5CB8EE' };
const CRANES = ['#FFFDF6', '#FFC9D8', '#BDEFE4'];

const sets: PerChapter<{ ground: () => string; parts: Part[] }> = [
  {
    ground: day.sketchbook,
    parts: [
      under('#2F7F6E'),
      ['sun', around(310, 310), day.paintedSun],
      ['rainbow', [-210, -130, 420, 240], day.paintedRainbow],
      ['whale', [-210, -130, 400, 230], flight],
      ...Object.entries(PENCILS).map(
        ([name, colour]): Part => [`pencil_${name}`, [-56, -380, 112, 1130], () => day.pencil(colour)],
      ),
      ...CRANES.map((colour, i) => bit(`crane${i + 1}`, () => day.crane(colour), 160)),
      bit('drop', day.paintDrop, 60),
    ],
  },
  {
    ground: day.cover,
    parts: [
      under('#A83C68'),
      ['lines', [-100, -170, 190, 310], day.coverLines],
      ['sticker', around(220, 220), day.coverSticker],
      ['corner', around(200, 150), day.barcode],
      ['flash', around(400, 400), day.flash, 0.5],
      ...[1, 2, 3].map((seed) => bit(`scrap${seed}`, () => day.scrap(seed))),
    ],
  },
  {
    ground: day.theatre,
    parts: [
      under('#7A3A3E'),
      ['wave', [-600, -100, 1200, 300], day.cardWave],
      ['sail', [-140, -210, 280, 370], day.sail],
      ['shell', [-90, -120, 180, 170], day.shell],
    ],
  },
  {
    ground: night.rooftop,
    parts: [under('#23205E'), ['bulb', around(130, 130), night.stringBulb], bit('note', night.stickyNote)],
  },
  {
    ground: night.dawn,
    parts: [
      ['sun', around(960, 960), night.sunDisc, 0.5],
      ['land', [-500, -240, 1000, 710], night.riverBank],
      ['line', [-560, -110, 1120, 270], night.wardLine],
      bit('heart', night.paperHeart, 80),
      bit('plaster', night.plaster),
    ],
  },
  {
    ground: night.hall,
    parts: [
      under('#3A1458'),
      ['bulb', around(140, 140), night.showBulb, 0.6],
      ['crowd', [-200, -60, 330, 600], night.crowd, 0.6],
    ],
  },
  {
    ground: day.garden,
    parts: [
      under('#3F7A70'),
      ...[1, 2, 3, 4, 5, 6].map((number): Part => [`flowers${number}`, around(240, 240), () => day.bouquet(number)]),
    ],
  },
];

export function showPictures(chapter: ChapterNumber): Picture[] {
  const { ground, parts } = sets[CHAPTERS.indexOf(chapter)];
  return [
    alone(`show${chapter}_ground`, GROUND, ground, 0.85),
    ...parts.map(([name, view, draw, density]) =>
      picture(`show${chapter}_${name}`, view, draw, density ?? DENSITY.largeFurniture),
    ),
  ];
}
