// Measures a frame of the busy merge board beside PixiJS alone, which draws the very same pictures.
import { Sprite as BareSprite, Container, Graphics, Mesh, type MeshGeometry, Text, WebGLRenderer } from 'pixi.js';
import { CloudManager } from '../../src/cloud/CloudManager';
import { ConfigManager } from '../../src/common/ConfigManager';
import { DataManager } from '../../src/common/DataManager';
import { ResourceManager } from '../../src/common/ResourceManager';
import { SDKHelper } from '../../src/common/SDKHelper';
import { bundles, component, director, node, screen, touches, webLoader } from '../../src/engine';
import { CombieConfData } from '../../src/game/combieGame/CombieConfData';
import { CombieGame } from '../../src/game/combieGame/CombieGame';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { board, CELLS, openBoard, putNew } from '../../src/game/combieGame/rules/board';
import { combieGame } from '../../src/scenes/combieGame';

const FRAME = 1 / 60;
const ROUNDS = 300;
/** Frames between two merges, and between two items that fly in. */
const MERGES = 12;
const FLIGHTS = 20;
const GUIDE_STEPS = 8;

function median(values: number[]) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}

/** Opens the scene on a full board: no cobwebs, and every third item waits for its clock. */
async function openScene() {
  localStorage.clear();
  SDKHelper.host = { send: () => {} };
  ResourceManager.readFile = async (path) => (await fetch(`/${path}`)).text();
  bundles.useLoader(webLoader('/art'));
  for (const name of ['common', 'combieGame']) await new Promise((done) => bundles.load(name, done));
  await ResourceManager.Instance.loadChapterTables();
  await ConfigManager.Instance.initConfigs();
  const [block, reconnectBox] = [node('block'), node('reconnectBox')];
  director.run(node('start', {}, component(CloudManager, { syncCloudTime: false, block, reconnectBox })));
  DataManager.Instance.init();
  const record = CombieGameData.Instance;
  while (record.getGuideProgress() < GUIDE_STEPS) record.addGuideProgress();
  openBoard();
  const ids = CombieConfData.Instance.getDailyMissionArr();
  for (let cell = 0; cell < CELLS; cell++) {
    const item = putNew(cell % 3 ? ids[cell % ids.length] : 'drop1_lv5', cell);
    if (cell % 3 === 0) item.produceCount = 0;
  }
  board()[CELLS - 1] = null;
  director.run(combieGame());
  for (let frame = 0; frame < 120; frame++) director.step(FRAME);
  return director.scene!.findComponent(CombieGame)!;
}

/** An item under the finger, merges and flights all over the board. */
function playOn(game: CombieGame) {
  let frame = 0;
  const start = game.views[1].node.toWorld();
  touches.start([{ id: 0, ...start }]);
  /** What the player does between two frames. */
  const act = () => {
    frame++;
    const turn = frame / 20;
    touches.move([{ id: 0, x: start.x + 200 + 150 * Math.cos(turn), y: start.y - 400 + 150 * Math.sin(turn) }]);
    if (frame % MERGES === 0) game.upgradeEff.play(game.views[(frame * 7) % CELLS].home);
    if (frame % FLIGHTS === 0) game.views[2 + ((frame * 5) % (CELLS - 3))].flyFrom({ x: 0, y: 0 });
  };
  const draw = () => {
    director.step(FRAME);
    screen.renderer!.render(screen.stage);
  };
  return { act, draw };
}

type Twins = [original: Container, copy: Container][];

/** The same picture from PixiJS's own parts. */
function copyOf(original: Container, twins: Twins): Container {
  let copy: Container;
  if (original instanceof BareSprite) copy = new BareSprite({ texture: original.texture, anchor: original.anchor });
  else if (original instanceof Mesh)
    copy = new Mesh({ geometry: original.geometry as MeshGeometry, texture: original.texture });
  else if (original instanceof Graphics) copy = new Graphics(original.context);
  else if (original instanceof Text) copy = new Text({ text: original.text, style: original.style });
  else copy = new Container();
  copy.tint = original.tint;
  copy.blendMode = original.blendMode;
  for (const child of original.children) copy.addChild(copyOf(child as Container, twins));
  twins.push([original, copy]);
  return copy;
}

const isSame = ([a, b]: Twins[number]) =>
  a.x === b.x &&
  a.y === b.y &&
  a.scale.x === b.scale.x &&
  a.scale.y === b.scale.y &&
  a.rotation === b.rotation &&
  a.alpha === b.alpha &&
  a.visible === b.visible;

/** PixiJS alone, moving whatever has moved in the game's own frame before. Which that is, is found beforehand. */
async function bareFrame() {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: 750, height: 1334, resolution: innerWidth / 750, antialias: true });
  document.body.append(renderer.canvas as HTMLCanvasElement);
  const stage = new Container();
  stage.position.copyFrom(screen.stage.position);
  const twins: Twins = [];
  stage.addChild(copyOf(screen.stage.children[0] as Container, twins));
  let moved: Twins = [];
  const look = () => {
    moved = twins.filter((pair) => !isSame(pair));
  };
  const draw = () => {
    for (const [original, copy] of moved) {
      copy.position.copyFrom(original.position);
      copy.scale.copyFrom(original.scale);
      copy.rotation = original.rotation;
      copy.alpha = original.alpha;
      copy.visible = original.visible;
    }
    renderer.render(stage);
  };
  return { look, draw };
}

await screen.open();
// The page's own frames would come in between.
dispatchEvent(new Event('pagehide'));
const ours = playOn(await openScene());
for (let frame = 0; frame < 100; frame++) {
  ours.act();
  ours.draw();
}
const bare = await bareFrame();
const times = { ours: [] as number[], bare: [] as number[] };
const timed = (run: () => void) => {
  const start = performance.now();
  run();
  return performance.now() - start;
};
for (let round = -20; round < ROUNDS; round++) {
  await new Promise(requestAnimationFrame);
  ours.act();
  const taken = timed(ours.draw);
  bare.look();
  const bareTaken = timed(bare.draw);
  if (round < 0) continue;
  times.ours.push(taken);
  times.bare.push(bareTaken);
}
const boardResult = { ours: median(times.ours), bare: median(times.bare) };
Object.assign(globalThis, { boardResult });

export type BoardResult = typeof boardResult;
