import { component, node, type ParticleEffect, Particles } from '../../engine';
import { EffectPool } from '../../game/common/EffectPool';

/** Plays these effects together, for so many seconds, wherever the returned component is asked to. */
export function effectPool(name: string, duration: number, ...effects: ParticleEffect[]): EffectPool {
  const parts = effects.map((effect) => node('part', {}, component(Particles, { effect })));
  const original = node(name, { active: false }, ...parts);
  const made = component(EffectPool, { original, duration });
  node(`${name}s`, {}, made, original);
  return made;
}
