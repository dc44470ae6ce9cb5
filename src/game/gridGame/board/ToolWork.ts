import { AudioManager, type SoundName } from '../../../common/AudioManager';
import { assign, Component, type Node, type Point, tween } from '../../../engine';
import { Tools } from '../../../tools/Tools';
import type { GridGame } from '../GridGame';
import { bowMiddle } from '../rules/Round';
import { FlashGrid } from './FlashGrid';
import { getGridPos } from './places';
import { waveFrom } from './wave';

/** Seconds from the tool's button to the board. */
const WAY = 0.3;
/** Seconds until a tool does its work. Its work counts at once: the player may go before it is seen. */
const STRIKES = 0.45;
const BLOWS_UP = WAY + 1.5;
const IS_LAID = 0.2;
/** How far the hammer's blow runs along its lines. */
const REACH = 600;

const sound = (name: SoundName) => AudioManager.Instance.playSound(name);

/** Shows the tools at work on the layer over the board. A tool's picture leaves its button meanwhile. */
export class ToolWork extends Component {
  gridGame!: GridGame;
  /** A "hammer" that strikes its place, with the "blow" and four "trails" that wait for it. */
  toolPref1!: () => Node;
  /** A bomb, "bow", with its "fire", and the "anim" in which it goes up. */
  toolPref2!: () => Node;
  /** Lights up a cell. */
  effectPref!: () => Node;

  /** Blasts the row and the column of a cell. */
  hammer(cell: number, icon: Node) {
    const { gridGame: game } = this;
    const { effect, putBack } = this.send(this.toolPref1(), icon, getGridPos(cell));
    const blast = game.round.hammer(cell);
    const delayOf = waveFrom(cell, blast, game.round);
    game.showBlast(blast, getGridPos(cell), (index) => delayOf(blast.hits[index].item), undefined, STRIKES);
    for (const prop of blast.props) game.props.propFunc(prop, STRIKES + delayOf(prop));
    const strike = () => {
      sound('tool1');
      this.shake();
      this.showBlow(effect);
    };
    const hammer = effect.find('hammer')!;
    tween(hammer)
      .wait(STRIKES - 0.35)
      .to(0.2, { angle: -90 }, 'quadInOut')
      .to(0.15, { angle: 0 }, 'quadIn')
      .call(strike)
      .start();
    tween(hammer)
      .wait(WAY + 0.5)
      .to(0.5, { opacity: 0 })
      .call(putBack)
      .start();
  }

  private showBlow(effect: Node) {
    const blow = effect.find('blow')!;
    assign(blow, { active: true, scale: 0.3 });
    tween(blow).to(0.12, { scale: 1.1 }, 'quadOut').to(0.25, { scale: 1.3, opacity: 0 }).start();
    const trails = effect.find('trails')!;
    tween(effect)
      .wait(0.2)
      .call(() => {
        trails.active = true;
        trails.children.forEach((trail, i) => {
          const [x, y] = [
            [0, REACH],
            [0, -REACH],
            [REACH, 0],
            [-REACH, 0],
          ][i];
          tween(trail)
            .to(0.5, { x, y })
            .call(() => trail.destroy())
            .start();
        });
      })
      .start();
  }

  /** Blasts nine cells, once the fuse has burnt down. */
  bow(cell: number, icon: Node) {
    const { gridGame: game } = this;
    const { effect, putBack } = this.send(this.toolPref2(), icon, getGridPos(bowMiddle(cell)));
    const bomb = effect.find('bow')!;
    const blast = game.round.bow(cell);
    game.showBlast(blast, getGridPos(cell), () => 0.15, undefined, BLOWS_UP);
    for (const prop of blast.props) game.props.propFunc(prop, BLOWS_UP + 0.15);
    const blowUp = () => {
      sound('tool2');
      effect.find('anim')!.active = true;
      this.shake();
    };
    const beat = tween(bomb).to(0.3, { scale: 1.3 }, 'sineInOut').to(0.3, { scale: 1.1 }, 'sineInOut');
    tween(bomb)
      .wait(WAY)
      .call(() => {
        effect.find('bow/fire')!.active = true;
      })
      .repeat(2, beat)
      .call(() => bomb.getComponent(FlashGrid)!.flash(0.3, 0, 0.8))
      .wait(BLOWS_UP - WAY - 1.2)
      .call(blowUp)
      .wait(0.15)
      .to(0.3, { scale: 2.5, opacity: 0 }, 'quadIn')
      .call(putBack)
      .start();
  }

  /** Lays a single block in an empty cell. */
  single(cell: number) {
    const { gridGame: game } = this;
    const release = game.hold();
    sound('tool3');
    const { node } = game.createGridNode(game.round.single(cell));
    game.judgeClean(0, cell, IS_LAID);
    const light = this.node.add(this.effectPref());
    light.setPosition(node.x, node.y);
    tween(light)
      .to(0.3, { opacity: 0 }, 'quadIn')
      .call(() => light.destroy())
      .start();
    node.scale = 0;
    tween(node)
      .to(IS_LAID, { scale: 1 }, 'backOut')
      .call(() => {
        game.touchBlock.active = false;
        release();
      })
      .start();
  }

  /** Three single blocks come in place of those that wait. */
  refresh() {
    const { gridGame: game } = this;
    const release = game.hold();
    sound('tool4');
    game.round.refresh();
    const places = game.readyBlocks.map(({ node }) => node);
    for (const place of places) tween(place).to(0.2, { scale: 0 }, 'quadIn').start();
    tween(this.node)
      .wait(0.2)
      .call(() => game.showReady())
      .wait(0.2)
      .call(() => {
        for (const place of places) tween(place).to(0.15, { scale: 1.2 }, 'quadOut').to(0.15, { scale: 1 }).start();
      })
      .wait(0.3)
      .call(() => {
        game.touchBlock.active = false;
        release();
      })
      .start();
  }

  /** A tool flies from its button to its place on the board. */
  private send(effect: Node, icon: Node, { x, y }: Point) {
    const release = this.gridGame.hold();
    const from = Tools.convertNodeToNode(icon, this.node);
    this.node.add(effect).setPosition(from.x, from.y);
    effect.scale = 0.7;
    tween(effect).to(WAY, { x, y, scale: 1 }, 'quadInOut').start();
    icon.scale = 0;
    const putBack = () => {
      effect.opacity = 0;
      tween(icon)
        .to(0.2, { scale: 1 }, 'quadInOut')
        .call(() => {
          release();
          effect.destroy();
        })
        .start();
    };
    return { effect, putBack };
  }

  /** The board gives a little under a blow. */
  private shake() {
    const board = this.gridGame.items.parent!;
    tween(board).to(0.05, { squeeze: 0.975 }, 'quadOut').to(0.25, { squeeze: 1 }, 'backOut').start();
  }
}
