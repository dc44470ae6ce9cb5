// Measures a frame of the block puzzle's full board, on which one line after the other bursts, beside PixiJS alone.
import { director, touches } from '../../src/engine';
import { GridGame } from '../../src/game/gridGame/GridGame';
import { LINES, SIZE } from '../../src/game/gridGame/rules/cells';
import { gridGame } from '../../src/scenes/gridGame';
import { registerTemplates } from '../../src/scenes/templates';
import { besideBare, openStill } from './besideBare';
import { openGame } from './openGame';

const FRAME = 1 / 60;
/** Frames between two lines. A line takes some 40 to burst, so that several do at any time. */
const BURSTS = 12;
/** A level that asks for a score, which is out of reach here. */
const LEVEL = 1;
const SPECIAL = [6, 8, 11, 13, 14, 20, 24, 25, 26, 28];

/** A full board: most of it colour blocks, with special items of all kinds. */
async function openScene() {
  await openGame('gridGame');
  registerTemplates();
  director.run(gridGame());
  const game = director.scene!.findComponent(GridGame)!;
  for (let frame = 0; frame < 60; frame++) director.step(FRAME);
  game.gridUI.startBox.node.active = false;
  game.initLevel(LEVEL);
  game.round.goal.targetScore = Number.POSITIVE_INFINITY;
  for (let cell = 0; cell < SIZE * SIZE; cell++) fill(game, cell);
  return game;
}

function fill(game: GridGame, cell: number) {
  const { field } = game.round;
  const id = cell % 4 ? 1 + (cell % 5) : SPECIAL[(cell / 4) % SPECIAL.length];
  const isFree = [cell, cell + 1, cell + SIZE, cell + SIZE + 1].every((each) => !field.gridItems[each]);
  if (field.gridItems[cell]) return;
  const isLarge = id === 20;
  if (isLarge && (!isFree || cell % SIZE === SIZE - 1 || cell >= SIZE * (SIZE - 1))) return;
  game.createGridNode(field.lay(id, cell, 1 + (cell % 5)));
}

/** A block under the finger, while line after line bursts and fills again. */
function playOn(game: GridGame) {
  let frame = 0;
  const start = game.readyBlocks[1].node.toWorld();
  touches.start([{ id: 0, ...start }]);
  const act = () => {
    frame++;
    const turn = frame / 20;
    touches.move([{ id: 0, x: start.x + 150 * Math.cos(turn), y: start.y + 300 + 150 * Math.sin(turn) }]);
    if (frame % BURSTS) return;
    const line = LINES[(frame / BURSTS) % (2 * SIZE)];
    const { field } = game.round;
    const hits = field.hitAll(field.itemsOn(line));
    game.showBlast({ hits, props: [] }, { x: 0, y: 0 }, (index) => index * 0.02);
    for (const cell of line) fill(game, cell);
  };
  return act;
}

await openStill();
const gridResult = await besideBare(playOn(await openScene()));
Object.assign(globalThis, { gridResult });
