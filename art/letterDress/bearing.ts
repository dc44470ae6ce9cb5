/** How each friend is built and carries herself. Plain data, for the drawings and for the running game. */
import type { Side } from '../person/measures';

export interface Bearing {
  /** Against the heroine's. */
  height: number;
  build: number;
  /** The leg that carries the weight, and how far the hips go out over it. */
  rests: Side;
  hips: number;
  /** The raised hand, which can wave. */
  raises?: Side;
  /** The arms that hang down and swing. */
  hangs?: readonly Side[];
  /** Seconds of a breath: the lively are quick. */
  breath: number;
}

export const bearing = {
  /** Always on the way: one hip out, ready to run on. */
  xiaoman: { height: 0.96, build: 1.02, rests: -1, hips: 22, raises: -1, breath: 2.7 },
  /** Makes herself small, and beams all the same. */
  mili: { height: 0.92, build: 0.95, rests: -1, hips: 12, raises: 1, hangs: [-1], breath: 2.9 },
  /** Calm as the sea that he records. */
  achao: { height: 1.07, build: 1.08, rests: 1, hips: 9, hangs: [-1, 1], breath: 4.4 },
  /** The music has begun in her hips. */
  zhouyi: { height: 0.9, build: 1.24, rests: -1, hips: 26, raises: 1, breath: 2.3 },
  achen: { height: 1.05, build: 1.18, rests: 1, hips: 11, raises: 1, breath: 3.1 },
  /** Knows how one stands before a camera. */
  luojie: { height: 1.05, build: 1, rests: 1, hips: 27, hangs: [1], breath: 3.8 },
  xiaoyu: { height: 0.94, build: 0.95, rests: 1, hips: 14, raises: 1, hangs: [-1], breath: 3.4 },
  /** Rolls even when she stands. */
  xiaokui: { height: 0.94, build: 0.95, rests: -1, hips: 24, raises: 1, hangs: [-1], breath: 2.1 },
} satisfies Record<string, Bearing>;
