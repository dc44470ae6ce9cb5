/**
 * The intro's seven pages, 750 wide. Each has a background `open<n>_back` and parts that move over it, all drawn around
 * the page's middle: shown at 0,0 they stand where they belong.
 *
 * open_curtain hangs at their sides on wide screens.
 *
 * 1 open1_mia, open1_kevin       the hosts greet                        5 open5_star, open5_crowd1 (behind), open5_crowd2
 * 2 open2_before                 an ordinary person in her old room     6 open6_villa, open6_prize
 * 3 open3_after                  the same person on the stage           7 open7_team, open7_rival, open7_score
 * 4 open4_armchair, open4_bed, open4_plant, open4_cabinet: furniture flies in
 */
import {
  at,
  type Box,
  box,
  fill,
  folds,
  lin,
  line,
  type Picture,
  type PictureBundle,
  shadow,
  THEMES,
  TONES,
  WHITE,
} from '../kit';
import { bed, duvet, footboard, pillows } from '../room/bed';
import { eyeAt } from '../room/form';
import { monstera } from '../room/plants';
import { armchair } from '../room/seats';
import { wallCabinet } from '../room/stores';
import { track, trackFill } from '../ui/bars';
import { crown, medal } from '../ui/rewards';
import { crowd, duel, garden, HEIGHT, hall, newRoom, oldRoom, STAND, studio, WIDTH } from './backs';
import { people } from './people';
import { villa } from './villa';

/** How much of a screen's side is left beside the pages at most. */
const CURTAIN = 130;
const page: Box = [-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT];
const back = (n: number, draw: () => string): Picture => ({
  name: `open${n}_back`,
  view: page,
  draw,
  density: 0.75,
  alone: true,
});
const part = (name: string, draw: () => string, density = 1.2): Picture => ({
  name: `open${name}`,
  view: page,
  draw,
  density,
});
const stands = (who: keyof typeof people, x: number, scale = 0.85, foot = STAND) => at(x, foot, people[who](), scale);

const fresh = THEMES[1];
const eye = eyeAt(0, 0);

/** The two teams' points: ours lag behind. */
function score(): string {
  const row = (y: number, share: number, tone: 'coral' | 'lavender', top: boolean) =>
    at(
      0,
      y,
      track(420, 40) +
        at(-205 + 205 * share, 0, trackFill(410 * share, 30, tone)) +
        (top ? at(-205 + 410 * share, -4, crown(), 0.62) : ''),
    );
  const board = box(-255, -84, 510, 168, 40);
  return at(
    0,
    -560,
    shadow(board, 8, 8, 0.35) +
      fill(board, '#FFF6EC') +
      line(board, TONES.gold.base, 8) +
      line(board, WHITE, 3) +
      row(-34, 0.86, 'lavender', true) +
      row(36, 0.58, 'coral', false),
  );
}

/** Velvet with a gold cord, which hangs beside the pages on wide screens. It ends at 0 and reaches to the left. */
function curtain(): string {
  const velvet = '#A83C7E';
  const drape = box(-CURTAIN, -HEIGHT / 2, CURTAIN, HEIGHT, 0);
  return (
    fill(drape, velvet) +
    folds(drape, velvet, -CURTAIN - 6, 26) +
    fill(
      drape,
      lin([
        ['#3E1660', 0.45],
        ['#3E1660', 0, 0.3],
        ['#3E1660', 0, 0.6],
        ['#3E1660', 0.5],
      ]),
    ) +
    fill(box(-24, -HEIGHT / 2, 14, HEIGHT, 0), '#4A1850', 0.35) +
    line(`M-6 ${-HEIGHT / 2}V${HEIGHT / 2}`, '#B9741E', 12) +
    line(`M-6 ${-HEIGHT / 2}V${HEIGHT / 2}`, '#FFD262', 8)
  );
}

const pictures: Picture[] = [
  { name: 'open_curtain', view: [-CURTAIN, -HEIGHT / 2, CURTAIN, HEIGHT], draw: curtain, density: 0.75 },
  back(1, studio),
  part('1_mia', () => stands('mia', -150)),
  part('1_kevin', () => stands('kevin', 150)),
  back(2, oldRoom),
  part('2_before', () => stands('before', 0, 0.9)),
  back(3, studio),
  part('3_after', () => stands('after', 0, 0.9)),
  back(4, newRoom),
  part('4_bed', () =>
    at(170, 420, bed(1, fresh, eye) + duvet(1, fresh, eye) + pillows(1, fresh, eye) + footboard(1, fresh, eye), 0.95),
  ),
  part('4_armchair', () => at(-225, 480, armchair(1, fresh, eye), 0.95)),
  part('4_plant', () => at(-150, 720, monstera(1, fresh, eye), 0.85)),
  part('4_cabinet', () => at(-255, -60, wallCabinet(1, fresh), 0.9)),
  back(5, hall),
  part('5_star', () => stands('after', 0, 0.66, 330)),
  part('5_crowd1', () => at(0, 500, crowd(1), 0.92)),
  part('5_crowd2', () => at(0, 640, crowd(2), 1.12)),
  back(6, garden),
  part('6_villa', () => at(0, 300, villa(), 1.08)),
  part('6_prize', () => at(0, -250, medal(1), 1.9)),
  back(7, duel),
  part('7_team', () => stands('kevin', -95, 0.72, STAND - 20) + stands('mia', -235, 0.72)),
  part('7_rival', () => stands('susan', 205, 0.8)),
  part('7_score', score),
];

export const bundle: PictureBundle = { name: 'openPage', pictures };
