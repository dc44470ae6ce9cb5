// npm run tiles: composes the layouts of the tile challenge, plays them until they are won as often as they should, and
// writes tables/tiles/layouts.ts.
import { writeFileSync } from 'node:fs';
import { deal, idsOf, shuffled } from '../../src/game/blockGame/rules/board';
import { tileKinds } from '../../tables/tiles';
import { readLayers } from '../../tables/tiles/layers';
import { seededRandom } from '../../tests/play/seededRandom';
import { knownWords } from '../usage';
import { compose, type Plan } from './compose';
import { Player } from './Player';

const plans: Record<number, Plan & { won: number }> = {
  2: { figure: 'butterfly', top: ['30,50', '30,30 5,50', '10,17', '24,61'], interlock: 0, won: 0.85 },
  3: { figure: 'crown', top: ['30,60 2,50 0,40 10,40 25,40 0,30', '30,15 18,15 6,15'], interlock: 0.05, won: 0.7 },
  4: { figure: 'bow', top: ['30,45 15,50 5,50'], interlock: 0, won: 0.55 },
};

const USAGE = `npm run tiles          composes the boards anew and writes them
npm run tiles -- 30    tries so many for each layout in place of 16`;
const [VARIANTS = 16] = knownWords((word) => Number(word) > 0, USAGE).map(Number);
const GAMES = 60;

function shareWon(level: number, layers: string[]) {
  const places = readLayers(level, layers);
  const ids = idsOf(tileKinds(level));
  let won = 0;
  for (let game = 0; game < GAMES; game++) {
    const random = seededRandom(game * 100 + level);
    if (new Player(random).play(deal(places, shuffled(ids, random)))) won++;
  }
  return won / GAMES;
}

const parts = Object.entries(plans).map(([key, plan]) => {
  const level = Number(key);
  const random = seededRandom(level);
  let best = { off: 1, won: 0, layers: [] as string[] };
  for (let i = 0; i < VARIANTS; i++) {
    const layers = compose(level, plan, random).map((layer) => layer.map((spot) => spot.join()).join(' '));
    const won = shareWon(level, layers);
    const off = Math.abs(won - plan.won);
    if (off < best.off) best = { off, won, layers };
  }
  console.log(`${level}: ${plan.figure}, ${Math.round(best.won * 100)} % won`);
  return `  ${level}: [\n${best.layers.map((layer) => `    '${layer}',\n`).join('')}  ],\n`;
});
writeFileSync(
  'tables/tiles/layouts.ts',
  `/** The left half of every layer, from the bottom; written by \`npm run tiles\`. */
export const layouts: Record<number, string[]> = {
${parts.join('')}};
`,
);
