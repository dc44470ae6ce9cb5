// Measures frames of the game beside PixiJS alone, which draws the very same pictures.
import { Sprite as BareSprite, Container, Graphics, Mesh, MeshGeometry, Text, type WebGLRenderer } from 'pixi.js';
import { director, screen } from '../../src/engine';
import { BoneView } from '../../src/engine/pictureViews';
import { makeRenderer } from '../../src/engine/screen';

const FRAME = 1 / 60;
const ROUNDS = 300;
const WARM_UP = 100;

type Twins = Map<Container, Container>;

/** The same picture from PixiJS's own parts, with all that is in it. What was copied before keeps its copy. */
function copyOf(original: Container, twins: Twins): Container {
  const known = twins.get(original);
  const copy = known ?? newCopy(original);
  if (!known) twins.set(original, copy);
  const children = original.children.map((child) => copyOf(child as Container, twins));
  if (children.length !== copy.children.length || children.some((child, i) => child !== copy.children[i])) {
    copy.removeChildren();
    if (children.length) copy.addChild(...children);
  }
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
const places = new WeakMap<BoneView, Container>();

/** What a copy takes its place from. The bones' matrices are taken apart here, at no cost to PixiJS alone. */
function placed(original: Container) {
  if (!(original instanceof BoneView)) return original;
  const place = places.get(original) ?? new Container();
  places.set(original, place);
  // Hidden pictures share the matrix too, but nobody would move them.
  if (original.visible) place.setFromMatrix(original.localTransform);
  place.alpha = original.alpha;
  place.visible = original.visible;
  place.renderable = original.renderable;
  return place;
}

const isSame = ([a, b]: [Container, Container]) =>
  a.x === b.x &&
  a.y === b.y &&
  a.scale.x === b.scale.x &&
  a.scale.y === b.scale.y &&
  a.rotation === b.rotation &&
  a.alpha === b.alpha &&
  a.visible === b.visible &&
  a.renderable === b.renderable;

/** PixiJS alone, moving whatever has moved in the game's own frame before. Which that is, is found beforehand. */
async function bareFrame() {
  const renderer = await makeRenderer();
  renderer.resize(750, 1334, innerWidth / 750);
  document.body.append(renderer.canvas as HTMLCanvasElement);
  const stage = new Container();
  stage.position.copyFrom(screen.stage.position);
  const twins: Twins = new Map();
  const scene = screen.stage.children[0] as Container;
  stage.addChild(copyOf(scene, twins));
  let moved: [Container, Container][] = [];
  let bent: [MeshGeometry, MeshGeometry][] = [];
  const look = () => {
    // What has come and gone in the meantime.
    copyOf(scene, twins);
    for (const original of twins.keys()) if (original.destroyed) twins.delete(original);
    moved = [...twins]
      .map(([original, copy]): [Container, Container] => [placed(original), copy])
      .filter((pair) => !isSame(pair));
    bent = [...twins]
      .filter(([original, copy]) => !hasSameShape(original, copy))
      .map((pair) => pair.map((mesh) => (mesh as Mesh).geometry) as [MeshGeometry, MeshGeometry]);
  };
  const draw = () => {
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
  for (let frame = 0; frame < WARM_UP; frame++) {
    act();
    draw();
  }
  // Nothing is drawn before all pages are there.
  while (screen.isWaiting) {
    await new Promise(requestAnimationFrame);
    draw();
  }
  const bare = await bareFrame();
  const timed = (run: () => void) => {
    settle(screen.renderer!);
    settle(bare.renderer);
    const start = performance.now();
    run();
    return performance.now() - start;
  };
  for (let round = -20; round < ROUNDS; round++) {
    await new Promise(requestAnimationFrame);
    // Whoever comes first after a pause is slower, so both are timed when they come for the second time.
    for (const isWarm of [false, true]) {
      act();
      const taken = timed(draw);
      bare.look();
      const bareTaken = timed(bare.draw);
      if (round < 0 || !isWarm) continue;
      times.ours.push(taken);
      times.bare.push(bareTaken);
    }
  }
  return { ours: median(times.ours), moving: median(times.moving), bare: median(times.bare) };
}
