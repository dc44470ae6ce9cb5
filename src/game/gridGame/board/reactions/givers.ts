import { component, node, Sprite, tween } from '../../../../engine';
import { SodaShader } from '../SodaShader';
import type { Blow } from './Blow';
import { bubbles, shards, sparkles } from './bits';

/** What it was has become the gift. */
function rise(blow: Blow, wait: number, scale: number, y: number) {
  const { thing } = blow;
  tween(thing)
    .wait(wait)
    .call(() => {
      thing.active = false;
      blow.strew(sparkles(12, 130));
    })
    .start();
  blow.give({ wait, y, scale, grown: scale * 1.15, rise: 60 });
  blow.leave(wait + 0.3);
}

/** The share of the flacon's picture under each of its marks. */
const MARKS = [0.16, 0.285, 0.415, 0.56];
const POUR = 0.5;
const SHELL = [0xfff2de, 0xffffff, 0x7cc6ec];

/** Items that hold what levels ask for, until they are empty or full. */
export const givers = {
  /** A rack gives one nail polish after the other. */
  19(blow: Blow) {
    const { left, thing } = blow;
    const place = 4 - left;
    for (let given = 1; given <= place; given++) blow.layer(String(given)).active = false;
    blow.sound();
    blow.squash(30);
    const { x, y } = blow.layer(String(place));
    const file = blow.layer(String(place)).getComponent(Sprite)!.picture;
    blow.give({ file, x, y: thing.y + y, scale: 0.54, rise: 110, seconds: 0.5 });
    if (left) return;
    const { node: all } = blow.view;
    tween(all).wait(0.5).to(0.1, { scale: 1.15 }, 'quadOut').to(0.25, { scale: 0 }, 'quadIn').start();
    blow.leave(0.9);
  },

  /** A strawberry drops on the cake. With the fourth it is ready. */
  20(blow: Blow) {
    const place = 4 - blow.left;
    for (let laid = 1; laid <= place; laid++) blow.layer(String(laid)).active = true;
    blow.sound();
    blow.squash();
    const strawberry = blow.layer(String(place));
    const { y } = strawberry;
    strawberry.y = y + 100;
    strawberry.opacity = 0;
    tween(strawberry)
      .wait(0.1)
      .to(0.05, { opacity: 255 })
      .to(0.22, { y }, 'quadIn')
      .to(0.08, { scale: 1.4 }, 'quadOut')
      .to(0.12, { scale: 1 }, 'quadInOut')
      .start();
    if (!blow.left) rise(blow, 0.62, 1.4, 6);
  },

  /** Perfume fills a flacon to the next mark. The third time it is closed. */
  21(blow: Blow) {
    const { left } = blow;
    const full = blow.layer('full');
    const fill = full.getComponent(Sprite)!;
    full.active = true;
    fill.kind = 'vertical';
    fill.fillRange = MARKS[2 - left];
    blow.sound();
    blow.squash();
    blow.strew(bubbles([0xcf94f2, 0xffb0ce], 6));
    tween(fill)
      .to(POUR, { fillRange: MARKS[3 - left] }, 'sineInOut')
      .start();
    if (left) return;
    const top = blow.layer('top');
    const { y } = top;
    top.y = y + 80;
    top.active = true;
    top.opacity = 0;
    tween(top).wait(POUR).to(0.05, { opacity: 255 }).to(0.18, { y }, 'quadIn').start();
    rise(blow, POUR + 0.35, 1.3, -4);
  },

  /** A soda bottle fills a cup, three times. */
  22(blow: Blow) {
    const { left, view } = blow;
    blow.look(`block22_${4 - left}`);
    blow.sound();
    blow.squash(30);
    const drink = blow.layer('drink');
    const soda = drink.getComponent(SodaShader)!;
    soda.setSurface(1);
    const pour = tween(drink)
      .wait(0.3)
      .call(() => soda.surfaceToBottom());
    if (left) pour.wait(0.8).call(() => soda.surfaceToTop());
    pour.start();

    const filling = component(Sprite, { picture: 'aim_block22', kind: 'vertical', fillRange: 0 });
    blow
      .give({ file: 'grid22_cup', x: 10, y: -36, scale: 0.66, wait: 0.12, stay: 0.68, rise: 130 })
      .add(node('soda', {}, filling));
    tween(filling).wait(0.3).to(0.45, { fillRange: 0.66 }, 'sineInOut').start();
    if (left) return;
    tween(view.node).wait(0.9).to(0.12, { scale: 1.15 }, 'quadOut').to(0.25, { scale: 0 }, 'quadIn').start();
    blow.leave(1.3);
  },

  /** An egg cracks, then the chick is out. */
  25(blow: Blow) {
    blow.sound();
    blow.strew(shards(SHELL, blow.left ? 3 : 9));
    if (blow.left) {
      blow.look('grid25_1');
      return blow.squash();
    }
    blow.thing.active = false;
    blow.give({ scale: 0.72, rise: 60 });
    blow.leave();
  },
};
