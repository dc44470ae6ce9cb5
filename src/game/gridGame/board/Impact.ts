import { AudioManager } from '../../../common/AudioManager';
import {
  Component,
  component,
  distance,
  type Node,
  node,
  type Particles,
  type Point,
  Sprite,
  tween,
} from '../../../engine';
import { pushFrom, shiver } from '../../../tools/shiver';
import type { EffectPool } from '../../common/EffectPool';
import type { Line } from '../rules/cells';
import type { Item } from '../rules/Field';
import type { GridItem } from './GridItem';
import { getGridPos, gridWid, PITCH, span } from './places';

/** How far a landing is felt, and how far it pushes what lies right beside it. */
const SHOCK = { reach: 2.6 * PITCH, push: 11 };
const DUST = 3;
/** Seconds from one line that goes to the next: as long as a line takes to burst. */
const BEAT = 0.18;
/** The lines after the first answer it a fifth and an octave higher. */
const ANSWERS = [1, 1.5, 2];
/** So many lines at once are worth a party. */
const PARTY = 3;
/** How far a light reaches beyond its line. */
const RIM = 12;

/** What is felt all around when a block lands, and when lines go. Its node lies over the items. */
export class Impact extends Component {
  /** Everything that lies still. It gives under a great clear. */
  ground!: Node;
  /** Under the items. */
  dust!: Particles;
  glints!: EffectPool;
  party!: EffectPool;

  /** A block has come down: it gives, dust flies from under it, and its neighbours feel it. */
  land(laid: Item[], views: Iterable<GridItem>) {
    const places = laid.map(({ coord }) => getGridPos(coord));
    const middle = places.reduce((sum, { x }) => sum + x, 0) / places.length;
    const foot = { x: middle, y: Math.min(...places.map(({ y }) => y)) - gridWid / 2 };
    for (const { x, y } of places) this.dust.scatter({ x, y: y - gridWid / 2 }, DUST);
    for (const view of views) {
      const { home, item } = view;
      if (laid.includes(item)) {
        view.land(foot);
        continue;
      }
      const [nearest] = [...places].sort((a, b) => distance(a, home) - distance(b, home));
      const way = pushFrom(nearest, home, SHOCK.push, SHOCK.reach);
      if (way) shiver(view.node, home, way);
    }
  }

  /** Full lines go, one after the other; `speed` lifts their sound. Many at once shake the board. */
  clear(lines: readonly Line[], { x, y }: Point, speed: number) {
    lines.forEach((line, i) => {
      const answer = ANSWERS[Math.min(i, ANSWERS.length - 1)];
      const go = () => {
        this.lightUp(line);
        if (i < ANSWERS.length) AudioManager.Instance.playSound('success3', false, 1 / (1 + i / 2), speed * answer);
      };
      tween(this.node)
        .wait(i * BEAT)
        .call(go)
        .start();
    });
    if (lines.length < 2) return;
    AudioManager.Instance.playSound('thud');
    this.jolt(lines.length);
    (lines.length < PARTY ? this.glints : this.party).play({ x, y });
  }

  /** A light runs along the line and goes out. */
  private lightUp(line: Line) {
    const [first, last] = [getGridPos(line[0]), getGridPos(line[line.length - 1])];
    const [width, height] = [last.x - first.x, first.y - last.y].map((way) => way + span(1) + 2 * RIM);
    const look = component(Sprite, { picture: 'grid_light', kind: 'sliced' });
    const place = { x: (first.x + last.x) / 2, y: (first.y + last.y) / 2 };
    const light = this.node.add(node('light', { ...place, width, height, opacity: 230 }, look));
    const [isRow, isColumn] = [width > 2 * height, height > 2 * width];
    light.scaleX = isColumn ? 1 : 0.2;
    light.scaleY = isRow ? 1 : 0.2;
    tween(light)
      .to(0.14, { scaleX: 1, scaleY: 1 }, 'quadOut')
      .to(0.3, { opacity: 0, scaleX: isColumn ? 0.3 : 1, scaleY: isRow ? 0.3 : 1 }, 'quadOut')
      .call(() => light.destroy())
      .start();
  }

  private jolt(lines: number) {
    const way = 5 * Math.min(lines, 5);
    tween(this.ground)
      .drive(0.45, (t) => {
        const swing = Math.cos(t * 5 * Math.PI) * (1 - t) ** 2;
        this.ground.setPosition(0, -way * swing);
        this.ground.scale = 1 + 0.002 * way * swing;
      })
      .start();
  }
}
