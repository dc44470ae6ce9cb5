// The measurements that need a browser. tools/bench.ts opens this page and prints what it finds.

import { Sprite as BareSprite, Container } from 'pixi.js';
import { story1Body, story1Head } from '../../art/story1/skeletons';
import {
  bundles,
  component,
  director,
  findFrame,
  instantiate,
  Node,
  node,
  Skeleton,
  Sprite,
  screen,
  tween,
  webLoader,
} from '../../src/engine';
import { makeRenderer } from '../../src/engine/screen';
import { median, openStill } from './besideBare';

const PICTURES = ['sign_gift', 'sign_cat', 'bit_star', 'bit_heart', 'icon_gold', 'icon_star'];
const GROUPS = 60;
const SPRITES = 10;
const MOVING = 10;

/** Where a sprite or group stands, the same for both. */
const place = (i: number, step: number) => ({ x: ((i * 37) % 300) - 150 + step, y: ((i * 61) % 500) - 250 });

const nextFrame = () => new Promise(requestAnimationFrame);

/** Runs at a stretch: too short a time cannot be measured. */
const STRETCH = 10;

/** Milliseconds of script that each of the runs takes: the median of many stretches, after a warm-up. */
async function time(runs: (() => void)[], clear = () => {}) {
  const times = runs.map((): number[] => []);
  // They take turns, so that a busy machine slows all alike.
  for (let round = 0; round < 100; round++) {
    for (const [i, run] of runs.entries()) {
      await nextFrame();
      const start = performance.now();
      for (let n = 0; n < STRETCH; n++) run();
      if (round >= 40) times[i].push((performance.now() - start) / STRETCH);
      clear();
    }
  }
  return times.map(median);
}

async function bareFrame(): Promise<() => void> {
  const renderer = await makeRenderer();
  renderer.resize(750, 1334, innerWidth / 750);
  document.body.append(renderer.canvas as HTMLCanvasElement);
  const stage = new Container();
  stage.position.set(375, 667);
  for (let group = 0; group < GROUPS; group++) {
    const container = stage.addChild(new Container(place(group, 0)));
    for (let i = 0; i < SPRITES; i++) {
      const sprite = new BareSprite({ texture: findFrame(PICTURES[i % PICTURES.length])!.texture, anchor: 0.5 });
      sprite.position.copyFrom(place(i, 5));
      container.addChild(sprite);
    }
  }
  let passed = 0;
  return () => {
    passed += 1 / 60;
    for (let group = 0; group < MOVING; group++) stage.children[group].x = place(group, 0).x + passed * 5;
    renderer.render(stage);
  };
}

function ourFrame(): () => void {
  const scene = new Node('scene');
  for (let group = 0; group < GROUPS; group++) {
    const parent = scene.add(node('group', place(group, 0)));
    for (let i = 0; i < SPRITES; i++)
      parent.add(node('sprite', place(i, 5), component(Sprite, { picture: PICTURES[i % PICTURES.length] })));
    if (group < MOVING) tween(parent).by(600, { x: 3000 }).start();
  }
  director.run(scene);
  return () => {
    director.step(1 / 60);
    screen.draw();
  };
}

async function frames(bare: () => void) {
  const [bareTime, ours] = await time([bare, ourFrame()]);
  return { bare: bareTime, ours };
}

function person() {
  const head = node('head', {}, component(Skeleton, { data: story1Head }));
  return node('person', {}, component(Skeleton, { data: story1Body, followers: { head } }), head);
}

async function swaps() {
  const figure = director.scene!.add(person()).getComponent(Skeleton)!;
  const slots = ['suit1', 'suitl1_1', 'suitr1_1', 'skirt1_0_1', 'shoesl_1', 'shoesr_1'];
  const pictures = ['s1_suitq_z1', 's1_suitm_z1', 's1_skirtq_z1', 's1_shoesq_l', 's1_shoesm_l'];
  const swap = () => {
    for (let i = 0; i < 1200; i++) figure.setPicture(slots[i % slots.length], findFrame(pictures[i % pictures.length]));
  };
  return (await time([swap]))[0];
}

async function clone() {
  const room = node('room');
  for (let i = 0; i < 100; i++)
    room.add(node(`piece${i}`, place(i, 0), component(Sprite, { picture: PICTURES[i % PICTURES.length] })));
  const originals = [director.scene!.add(room), director.scene!.add(person())];
  let copies: Node[] = [];
  const clear = () => {
    for (const copy of copies) copy.destroy();
    copies = [];
  };
  const copy = () => {
    for (const original of originals) copies.push(director.scene!.add(instantiate(original)));
  };
  return (await time([copy], clear))[0];
}

bundles.useLoader(webLoader('/art'));
await Promise.all(['common', 'chapter', 'story1'].map((name) => new Promise((done) => bundles.load(name, done))));
const bare = await bareFrame();
await openStill();
const result = { frame: await frames(bare), swaps: await swaps(), clone: await clone() };
Object.assign(globalThis, { result });

export type BenchResult = typeof result;
