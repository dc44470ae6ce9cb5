import { AudioManager, type SoundName } from '../../../common/AudioManager';
import { assign, Component, type Node, type Point, stopTweens, tween } from '../../../engine';
import type { GridGame } from '../GridGame';
import { GridGameInfo } from '../GridGameInfo';
import type { Hit, Item } from '../rules/Field';
import { FlashGrid } from './FlashGrid';
import type { GridItem } from './GridItem';
import { columnOf, getGridPos, rowOf } from './places';
import { waveFrom } from './wave';

const ROW = 1;
const COLOUR_BOMB = 3;
/** Seconds from the touch until a rocket starts, and until the colour bomb throws. */
const FUSE = 0.2;
const BOMB_FUSE = 0.7;
/** Seconds that a blast takes along the whole board. */
const ALONG = 0.5;
const LAST = 8;
/** How far a rocket flies. */
const FLIGHT = 600;
/** The colour bomb throws all its stars in so many seconds; each flies for a moment. */
const THROWING = 2;
const THROW = 0.4;
const IMPACT = 0.3;

const sound = (name: SoundName) => AudioManager.Instance.playSound(name);

/** The props on the board: one tap fires them, and so does every blast that reaches them. Works on the layer over it. */
export class Props extends Component {
  gridGame!: GridGame;
  /** Plays where a prop appears; its children are "1", a flash, and "2", a ring. */
  propPlaceEff!: () => Node;
  /** Two rockets that fly off to the left, "1", and to the right, "2", over a "beam". */
  prop1Eff!: () => Node;
  /** The colour bomb; its "icon" turns. */
  prop3Eff!: () => Node;
  /** What it throws at a block, and what that ends in, both in the block's colour. */
  prop3Eff_2!: (colour: number) => Node;
  prop3Eff_3!: (colour: number) => Node;

  /** Lays the props that the player has chosen for this level. */
  initProps() {
    const info = GridGameInfo.Instance;
    const chosen = [1, 2, 3].filter((prop) => info.getPropUsed(prop));
    for (const prop of chosen) {
      this.createProp(prop);
      info.setProp(prop, false);
    }
    if (chosen.length) sound('change1tap');
  }

  /** Lays a prop, in any empty cell if none is given. On a full board there is no room for it. */
  createProp(prop: number, cell?: number) {
    const item = this.gridGame.round.field.layProp(prop, cell);
    if (item) this.gridGame.createGridNode(item);
  }

  /** Brings a prop's view to life. */
  show({ node, item }: GridItem) {
    if (item.id === COLOUR_BOMB) {
      pulse(node, { scaleX: 0.85, scaleY: 0.85 }, { scaleX: 1, scaleY: 1 }, 1);
      tween(node)
        .forever(tween(node).by(5, { angle: -360 }))
        .start();
    } else {
      const [flat, high] = [
        { scaleX: 1.1, scaleY: 0.9 },
        { scaleX: 0.9, scaleY: 1.1 },
      ];
      if (item.id === ROW) pulse(node, high, flat, 1.5);
      else pulse(node, flat, high, 1.5);
    }
    node.squeeze = 0;
    tween(node).to(0.35, { squeeze: 1 }, 'backOut').start();
    this.showPlacing(node);
    node.events.on('touchend', () => this.tap(item), this);
  }

  private showPlacing({ x, y }: Node) {
    const effect = this.node.add(this.propPlaceEff());
    effect.setPosition(x, y);
    const [flash, ring] = [effect.find('1')!, effect.find('2')!];
    tween(flash).to(0.6, { angle: 90, scale: 0, opacity: 0 }).start();
    ring.scale = 0;
    tween(ring)
      .to(0.8, { scale: 1, opacity: 0 }, 'quadOut')
      .call(() => effect.destroy())
      .start();
  }

  private tap(item: Item) {
    const { gridGame: game } = this;
    if (!game.canAct || !game.round.pick(item)) return;
    game.touchBlock.active = true;
    this.propFunc(item);
  }

  /**
   * Fires a prop that has left the board, after so many seconds. What it does, and all that it sets off, counts at once:
   * the player may go before it is seen.
   */
  propFunc(item: Item, delay = 0) {
    const { gridGame: game } = this;
    const release = game.hold();
    const { node } = game.takeView(item);
    node.events.offOwner(this);
    stopTweens(node);
    assign(node, { scale: 1, squeeze: 1, angle: 0 });
    if (item.id === COLOUR_BOMB) {
      const strew = this.strew(item, delay + BOMB_FUSE);
      tween(node)
        .wait(delay)
        .call(() => this.bomb(node, strew, release))
        .start();
    } else {
      this.blastLine(item, delay + FUSE);
      tween(node)
        .wait(delay)
        .call(() => this.launch(item, node, release))
        .start();
    }
  }

  // Rockets

  private launch(item: Item, rocket: Node, release: () => void) {
    sound('qtool');
    this.node.add(rocket);
    tween(rocket)
      .to(FUSE, item.id === ROW ? { scaleX: 0.6, scaleY: 1.8 } : { scaleX: 1.8, scaleY: 0.6 }, 'quadOut')
      .call(() => {
        rocket.destroy();
        this.flyApart(item, release);
      })
      .start();
  }

  private blastLine(item: Item, wait: number) {
    const { gridGame: game } = this;
    const { coord } = item;
    const blast = game.round.fire(item);
    const delayOf = waveFrom(coord, blast, game.round);
    game.showBlast(blast, getGridPos(coord), (index) => delayOf(blast.hits[index].item), undefined, wait);
    const along = item.id === ROW ? columnOf : rowOf;
    for (const prop of blast.props)
      this.propFunc(prop, wait + (ALONG * Math.abs(along(prop.coord) - along(coord))) / LAST);
  }

  private flyApart({ id, coord }: Item, release: () => void) {
    const effect = this.node.add(this.prop1Eff());
    assign(effect, { ...getGridPos(coord), angle: id === ROW ? 0 : -90 });
    const beam = effect.find('beam')!;
    const { scaleX } = beam;
    beam.scaleX = 0;
    tween(beam).to(ALONG, { scaleX }, 'quadOut').to(0.3, { opacity: 0 }).start();
    for (const [name, side] of [
      ['1', -1],
      ['2', 1],
    ] as const) {
      const half = effect.find(name)!;
      half.scale = 0.6;
      tween(half)
        .to(0.15, { scale: 1.25 }, 'backOut')
        .to(0.25, { x: half.x - 18 * side, scale: 1.1 }, 'quadOut')
        .to(0.6, { x: FLIGHT * side }, 'quadIn')
        .start();
      // Near the board's rim the other half ends over the board.
      tween(half).wait(0.85).to(0.15, { opacity: 0 }).start();
    }
    tween(effect)
      .wait(1)
      .call(() => {
        release();
        effect.destroy();
      })
      .start();
  }

  // The colour bomb

  private bomb(ball: Node, strew: (icon: Node) => void, release: () => void) {
    sound('qtool3tap');
    this.scheduleOnce(() => sound('qtool3tap2'), 0.8);
    this.gridGame.touchBlock.active = true;
    const effect = this.node.add(this.prop3Eff());
    effect.setPosition(ball.x, ball.y);
    ball.destroy();
    tween(effect)
      .to(0.5, { x: 0, y: 0, scale: 1.5 }, 'quadInOut')
      .wait(BOMB_FUSE - 0.5)
      .call(() => strew(effect.find('icon')!))
      .repeat(2, tween(effect).by(0.5, { y: 30 }, 'quadInOut').by(0.5, { y: -30 }, 'quadInOut'))
      .wait(0.5)
      .to(0.2, { scale: 2 }, 'quadOut')
      .to(0.2, { scale: 0 }, 'quadIn')
      .call(() => {
        release();
        effect.destroy();
      })
      .start();
  }

  /** Returns what shows it when its time has come. */
  private strew(item: Item, wait: number) {
    const { gridGame: game } = this;
    const blast = game.round.fire(item);
    const { hits } = blast;
    const delayOf = (index: number) => (index * THROWING) / hits.length;
    const targets = hits.map((hit) => game.viewOf(hit.item));
    game.showBlast(blast, { x: 0, y: 0 }, (index) => delayOf(index) + THROW + IMPACT, undefined, wait);
    return (icon: Node) => {
      tween(icon).to(2.5, { angle: -1440 }, 'quadInOut').start();
      hits.forEach((hit, index) => {
        this.throwStar(hit, targets[index], delayOf(index));
      });
    };
  }

  private throwStar({ item, id }: Hit, { node: target }: GridItem, delay: number) {
    const place: Point = { x: target.x, y: target.y };
    // Under the bomb, out of which it comes.
    const star = this.node.add(this.prop3Eff_2(item.baseColor!), 0);
    star.opacity = 0;
    tween(star)
      .wait(delay)
      .to(0, { opacity: 255 })
      .to(THROW, { ...place }, 'quadIn')
      .call(() => {
        this.strike(star, place, item.baseColor!);
        if (id <= 5 && target.isValid) dissolve(target);
      })
      .start();
  }

  private strike(star: Node, place: Point, colour: number) {
    const whirl = this.node.add(this.prop3Eff_3(colour), 0);
    assign(whirl, { ...place, scale: 0.7 });
    tween(whirl)
      .to(IMPACT, { angle: -1080, opacity: 150 })
      .call(() => {
        star.destroy();
        whirl.destroy();
      })
      .start();
  }
}

type Scales = { scaleX: number; scaleY: number };

function pulse(node: Node, there: Scales, back: Scales, seconds: number) {
  const breath = tween(node).to(seconds, there, 'sineInOut').to(seconds, back, 'sineInOut');
  tween(node).forever(breath).start();
}

/** A plain block lights up and swells until it bursts. */
function dissolve(block: Node) {
  block.getComponent(FlashGrid)?.flash(IMPACT, 0, 0.8);
  tween(block).to(IMPACT, { scale: 1.5, opacity: 0 }).start();
}
