import { Container } from 'pixi.js';
import { frameToShow } from './bundles';
import type { Point } from './geometry';
import { PlainView } from './pictureViews';
import { Renderer } from './Renderer';
import { system } from './system';

/** One number, or any between two. */
export type Range = number | readonly [from: number, to: number];

/** An effect of many small pictures, written as data. Lengths in design units, times in seconds, angles in degrees. */
export interface ParticleEffect {
  /** Each particle shows one of them. */
  pictures: readonly string[];
  /** Each particle has one of them. */
  colours?: readonly number[];
  /** Particles that appear at once. */
  burst?: number;
  /** Particles a second after that, for as long as `duration`. */
  rate?: number;
  duration?: number;
  /** How long a particle lives. */
  life: Range;
  /** Where particles appear: anywhere on an ellipse of this width and height around the node. */
  area?: readonly [width: number, height: number];
  /** Away from the node, or in the given direction: 0 is right, 90 up. */
  speed?: Range;
  direction?: Range;
  /** Pulls downwards, in units per second and second; below 0 it lifts. */
  gravity?: number;
  /** The share of its speed that a particle loses in a second. */
  drag?: number;
  /** At the beginning and at the end of its life. */
  size?: Range;
  endSize?: number;
  angle?: Range;
  /** Degrees per second. */
  spin?: Range;
  /** The share of its life in which a particle appears, and that in which it fades away. */
  fadeIn?: number;
  fadeOut?: number;
  /** Brightens what lies behind it. */
  isGlowing?: boolean;
}

/** @internal Works out its matrix by itself, since almost all of it changes in each frame. */
export class Particle extends PlainView {
  age = 0;
  life = 0;
  /** Its place as PixiJS counts, to the right and down. */
  right = 0;
  down = 0;
  speedX = 0;
  speedY = 0;
  turn = 0;
  spin = 0;
  size = 1;

  override updateLocalTransform() {}

  place(scale: number) {
    const [along, across] = this.turn ? [Math.cos(this.turn) * scale, Math.sin(this.turn) * scale] : [scale, 0];
    this.localTransform.set(along, across, -across, along, this.right, this.down);
    this._onUpdate();
  }
}

/** Plays an effect at its node, from the moment it is there. */
export class Particles extends Renderer {
  effect?: ParticleEffect;
  /** The node goes when the last particle has gone: for effects that are put into the scene and left alone. */
  removesNode = false;

  /** The living ones first, so that nobody has to look through the others. */
  #all: Particle[] = [];
  #living = 0;
  #passed = 0;
  #due = 0;
  #isOn = false;

  /** Plays the effect once more from its beginning. */
  restart() {
    this.#passed = 0;
    this.#due = this.effect?.burst ?? 0;
    this.#isOn = true;
  }

  /** Throws so many more at once from another place of the node's space: one effect for what happens all over it. */
  scatter({ x, y }: Point, count: number, colours = this.effect?.colours) {
    const effect = this.effect && { ...this.effect, colours };
    for (let i = 0; effect && i < count; i++) {
      const particle = this.#add(effect);
      particle.right += x;
      particle.down -= y;
    }
  }

  /** Lets no more particles appear; the present ones live on. */
  stop() {
    this.#isOn = false;
  }

  override onLoad() {
    // A copy has not been drawn yet.
    this.redraw();
    this.restart();
  }

  override update(seconds: number) {
    const { effect } = this;
    // All have gone.
    if (!this.#isOn && !this.view!.visible) return;
    // What nobody sees may stand still if it never ends.
    if (!effect || (this.#isEndless(effect) && !this.node.isSeen)) return;
    if (this.#isOn) this.#emit(effect, seconds);
    const all = this.#all;
    move(all, this.#living, effect, seconds);
    for (let i = this.#living - 1; i >= 0; i--) {
      const particle = all[i];
      if (particle.age < particle.life) continue;
      all[i] = all[--this.#living];
      all[this.#living] = particle;
    }
    const isAlive = this.#isOn || this.#living > 0;
    if (!isAlive && this.removesNode) return this.node.destroy();
    this.view!.visible = isAlive;
  }

  protected override draw() {
    if (!this.view) this.show(new Container());
  }

  #isEndless({ rate, duration }: ParticleEffect) {
    return this.#isOn && !!rate && duration === undefined;
  }

  #emit(effect: ParticleEffect, seconds: number) {
    const { rate = 0, duration = rate ? Number.POSITIVE_INFINITY : 0 } = effect;
    this.#due += rate * Math.min(seconds, duration - this.#passed);
    this.#passed += seconds;
    for (; this.#due >= 1; this.#due--) this.#add(effect);
    if (this.#passed >= duration) this.stop();
  }

  #add(effect: ParticleEffect) {
    let particle = this.#all[this.#living];
    if (!particle) {
      particle = new Particle();
      this.#all.push(particle);
      this.view!.addChild(particle);
    }
    this.#living++;
    const { area = [0, 0], speed = 0, direction, life, size = 1, angle = 0, spin = 0, colours, pictures } = effect;
    const around = pick([0, 360]) * RADIANS;
    const out = Math.sqrt(system.random()) / 2;
    const heading = direction === undefined ? around : pick(direction) * RADIANS;
    const fast = pick(speed);
    const frame = frameToShow(one(pictures));
    if (frame) particle.setFrame(frame);
    particle.right = Math.cos(around) * out * area[0];
    particle.down = -Math.sin(around) * out * area[1];
    particle.turn = -pick(angle) * RADIANS;
    particle.tint = colours ? one(colours) : 0xffffff;
    particle.blendMode = effect.isGlowing ? 'add' : 'normal';
    particle.alpha = 0;
    particle.age = 0;
    particle.life = pick(life);
    particle.spin = -pick(spin) * RADIANS;
    particle.size = pick(size);
    particle.speedX = Math.cos(heading) * fast;
    particle.speedY = -Math.sin(heading) * fast;
    this.view!.visible = true;
    return particle;
  }
}

const RADIANS = Math.PI / 180;

const pick = (range: Range) => (typeof range === 'number' ? range : range[0] + (range[1] - range[0]) * system.random());

const one = <T>(list: readonly T[]) => list[Math.floor(system.random() * list.length)];

/** Moves the first so many of them on. */
function move(all: readonly Particle[], count: number, effect: ParticleEffect, seconds: number) {
  const { gravity = 0, drag = 0, endSize = 1, fadeIn = 0, fadeOut = 0.4 } = effect;
  const kept = drag ? (1 - drag) ** seconds : 1;
  for (let i = 0; i < count; i++) {
    const particle = all[i];
    particle.age += seconds;
    const share = Math.min(particle.age / particle.life, 1);
    particle.speedX *= kept;
    particle.speedY = particle.speedY * kept + gravity * seconds;
    particle.right += particle.speedX * seconds;
    particle.down += particle.speedY * seconds;
    particle.turn += particle.spin * seconds;
    const isGone = share === 1;
    particle.alpha = isGone ? 0 : Math.min(1, fadeIn ? share / fadeIn : 1, fadeOut ? (1 - share) / fadeOut : 1);
    particle.place(particle.size * (1 + (endSize - 1) * share));
  }
}
