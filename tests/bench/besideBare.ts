// Measures frames of the game beside PixiJS alone, which draws the very same pictures.
import {
  Sprite as BareSprite,
  Container,
  Graphics,
  type MaskOptions,
  Mesh,
  MeshGeometry,
  Text,
  type WebGLRenderer,
} from 'pixi.js';
import { director, screen } from '../../src/engine';
import { LimpView } from '../../src/engine/LimpView';
import { Particle } from '../../src/engine/Particles';
import { BoneView } from '../../src/engine/pictureViews';
import { makeRenderer } from '../../src/engine/screen';

const FRAME = 1 / 60;
const ROUNDS = 150;
/** Frames until both are measured: some seconds of play, in which the browser learns to run their code fast. */
const WARM_UP = 1000;
/** The share of frames that are not counted, on both sides. */
const HELD_UP = 0.05;

type Twins = Map<Container, Container>;

/** A change to the tree, made when the copy's turn has come. */
type Change = () => void;

/**
 * The same picture from PixiJS's own parts, with all that is in it. What was copied before keeps its copy; what has come,
 * gone or changed its place in the meantime is noted, for PixiJS alone has to do that too.
 */
function copyOf(original: Container, twins: Twins, changes: Change[]): Container {
  const known = twins.get(original);
  const copy = known ?? newCopy(original);
  if (!known) twins.set(original, copy);
  const children = original.children.map((child) => copyOf(child as Container, twins, changes));
  const present = [...copy.children] as Container[];
  for (const gone of present.filter((child) => !children.includes(child))) {
    changes.push(() => copy.removeChild(gone));
    present.splice(present.indexOf(gone), 1);
  }
  children.forEach((child, place) => {
    if (present[place] === child) return;
    if (present.includes(child)) present.splice(present.indexOf(child), 1);
    present.splice(place, 0, child);
    changes.push(() => copy.addChildAt(child, place));
  });
  return copy;
}

function newCopy(original: Container): Container {
  let copy: Container;
  if (original instanceof BareSprite) copy = new BareSprite({ texture: original.texture, anchor: original.anchor });
  else if (original instanceof Mesh) copy = new Mesh({ geometry: shapeOf(original), texture: original.texture });
  else if (original instanceof Graphics) copy = new Graphics(original.context);
  else if (original instanceof Text) copy = new Text({ text: original.text, style: original.style });
  else copy = new Container();
  copy.tint = original.tint;
  copy.blendMode = original.blendMode;
  return copy;
}

/** Of its own, because a picture's shape can move too, and the game moves only its own pictures. */
function shapeOf({ geometry }: Mesh) {
  const { positions, uvs, indices } = geometry as MeshGeometry;
  return new MeshGeometry({ positions: positions.slice(), uvs, indices });
}

function hasSameShape(a: Container, b: Container) {
  if (!(a instanceof Mesh && b instanceof Mesh)) return true;
  const [one, other] = [a, b].map(({ geometry }) => (geometry as MeshGeometry).positions);
  // Another number of corners makes another shape.
  if (one.length !== other.length) b.geometry = shapeOf(a);
  return one.every((place, i) => place === other[i]);
}

/** For each picture on a bone its place as PixiJS itself would have it set. */
const places = new WeakMap<Container, Container>();

/** What a copy takes its place from. The bones' matrices are taken apart here, at no cost to PixiJS alone. */
function placed(original: Container) {
  if (!(original instanceof BoneView || original instanceof LimpView || original instanceof Particle)) return original;
  const place = places.get(original) ?? new Container();
  places.set(original, place);
  if (original instanceof Particle) {
    place.position.set(original.right, original.down);
    place.rotation = original.turn;
    place.scale.set(Math.hypot(original.localTransform.a, original.localTransform.b));
    // Hidden pictures share the matrix too, but nobody would move them.
  } else if (original.visible) place.setFromMatrix(original.localTransform);
  place.alpha = original.alpha;
  place.visible = original.visible;
  place.renderable = original.renderable;
  return place;
}

type Look = Container & { effect?: number; onViewUpdate(): void };

/** Grey and flashing pictures have their look in one number, which the batches read from whatever they draw. */
const hasSameLook = ([a, b]: [Look, Look]) =>
  a.tint === b.tint &&
  (a.effect ?? 0) === (b.effect ?? 0) &&
  !(a instanceof BareSprite && b instanceof BareSprite && a.texture !== b.texture);

function takeLook([original, copy]: [Look, Look]) {
  copy.tint = original.tint;
  if (original instanceof BareSprite && copy instanceof BareSprite) {
    copy.texture = original.texture;
    copy.anchor.copyFrom(original.anchor);
  }
  if ((original.effect ?? 0) === (copy.effect ?? 0)) return;
  copy.effect = original.effect;
  copy.onViewUpdate();
}

/** What is cut out in the game is cut out in the same way. */
function takeMask([original, copy]: [Container, Container], twins: Twins) {
  const mask = original.mask && twins.get(original.mask as Container);
  const { inverse, channel } = (original as Container & { _maskOptions: MaskOptions })._maskOptions;
  if (mask) copy.setMask({ mask, inverse, channel });
  else copy.mask = null;
}

const hasSameMask = ([original, copy]: [Container, Container], twins: Twins) =>
  (original.mask ? twins.get(original.mask as Container) : undefined) === (copy.mask ?? undefined);

const isSame = ([a, b]: [Container, Container]) =>
  a.x === b.x &&
  a.y === b.y &&
  a.scale.x === b.scale.x &&
  a.scale.y === b.scale.y &&
  a.rotation === b.rotation &&
  a.alpha === b.alpha &&
  a.visible === b.visible &&
  a.renderable === b.renderable;

/**
 * PixiJS alone, doing to its pictures whatever the game's own frame before has done to the same ones: they come, go, move,
 * and change their look. What that is, is found beforehand.
 */
async function bareFrame() {
  const renderer = await makeRenderer();
  renderer.resize(750, 1334, innerWidth / 750);
  document.body.append(renderer.canvas as HTMLCanvasElement);
  const stage = new Container();
  stage.position.copyFrom(screen.stage.position);
  const twins: Twins = new Map();
  const scene = screen.stage.children[0] as Container;
  let changes: Change[] = [];
  stage.addChild(copyOf(scene, twins, changes));
  let masked: [Container, Container][] = [];
  let restyled: [Look, Look][] = [];
  let moved: [Container, Container][] = [];
  let bent: [MeshGeometry, MeshGeometry][] = [];
  const look = () => {
    copyOf(scene, twins, changes);
    for (const original of twins.keys()) if (original.destroyed) twins.delete(original);
    masked = [...twins].filter((pair) => !hasSameMask(pair, twins));
    restyled = ([...twins] as [Look, Look][]).filter((pair) => !hasSameLook(pair));
    moved = [...twins]
      .map(([original, copy]): [Container, Container] => [placed(original), copy])
      .filter((pair) => !isSame(pair));
    bent = [...twins]
      .filter(([original, copy]) => !hasSameShape(original, copy))
      .map((pair) => pair.map((mesh) => (mesh as Mesh).geometry) as [MeshGeometry, MeshGeometry]);
  };
  const draw = () => {
    for (const change of changes) change();
    changes = [];
    for (const pair of masked) takeMask(pair, twins);
    for (const pair of restyled) takeLook(pair);
    for (const [original, copy] of moved) {
      copy.position.copyFrom(original.position);
      copy.scale.copyFrom(original.scale);
      copy.rotation = original.rotation;
      copy.alpha = original.alpha;
      copy.visible = original.visible;
      copy.renderable = original.renderable;
    }
    for (const [original, copy] of bent) {
      copy.positions.set(original.positions);
      copy.getBuffer('aPosition').update();
    }
    renderer.render(stage);
  };
  return { look, draw, renderer };
}

/** Waits until everything is drawn: otherwise the script would wait for the software that draws, in the middle of a frame. */
function settle({ gl }: WebGLRenderer) {
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}

export function median(values: number[]) {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
}

/**
 * The average frame, without the few that the machine itself has held up. Of a busy board every third frame changes the tree
 * and takes three times as long as the others: the middle one of all would stand now for one kind and now for the other.
 */
function average(values: number[]) {
  const counted = [...values].sort((a, b) => a - b).slice(0, Math.ceil(values.length * (1 - HELD_UP)));
  return counted.reduce((sum, value) => sum + value, 0) / counted.length;
}

/** Opens the screen without the page's own frames, which would come in between. */
export async function openStill() {
  await screen.open();
  // The browser tells that the page is shown when it has loaded.
  while (document.readyState !== 'complete') await new Promise(requestAnimationFrame);
  await new Promise((resolve) => setTimeout(resolve, 100));
  dispatchEvent(new Event('pagehide'));
}

/**
 * Milliseconds of script for a frame of the game, how many of them move things before PixiJS draws them, and those of
 * PixiJS alone. `act` is what happens between two frames, such as the player's touches.
 */
export async function besideBare(act = () => {}) {
  const times = { ours: [] as number[], moving: [] as number[], bare: [] as number[] };
  const draw = () => {
    const start = performance.now();
    director.step(FRAME);
    times.moving.push(performance.now() - start);
    screen.draw();
  };
  draw();
  // Nothing is drawn before all pages are there.
  while (screen.isWaiting) {
    await new Promise(requestAnimationFrame);
    draw();
  }
  const bare = await bareFrame();
  const timed = (run: () => void, own: WebGLRenderer, other: WebGLRenderer) => {
    settle(other);
    settle(own);
    const start = performance.now();
    run();
    return performance.now() - start;
  };
  for (let frame = 0; frame < WARM_UP; frame++) {
    act();
    draw();
    bare.look();
    bare.draw();
  }
  for (let round = -20; round < ROUNDS; round++) {
    await new Promise(requestAnimationFrame);
    // Whoever comes sooner after a pause is slower, so both are timed only when they have had several turns.
    for (const isWarm of [false, false, false, true, true]) {
      act();
      const taken = timed(draw, screen.renderer!, bare.renderer);
      bare.look();
      const bareTaken = timed(bare.draw, bare.renderer, screen.renderer!);
      if (round < 0 || !isWarm) continue;
      times.ours.push(taken);
      times.bare.push(bareTaken);
    }
  }
  return { ours: average(times.ours), moving: average(times.moving), bare: average(times.bare) };
}
