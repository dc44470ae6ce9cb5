import { assign, Component, type Node, Sprite, stopTweens, tween } from '../../engine';

/** Seconds between two winks. */
const WINKS = 3.1;

/** The capsule machine is a cat: its bell rings, it shakes its glass head, and a capsule comes out on its tongue. */
export class CapsuleCat extends Component {
  head!: Node;
  body!: Node;
  bell!: Node;
  /** The shut eyes. */
  blink!: Node;
  tongue!: Node;
  /** Turns in the head and takes the capsules along. */
  ball!: Node;
  /** Falls through the throat onto the tongue. */
  resultBall!: Node;
  /** Capsules that tumble out of the mouth when it gives all at once. */
  poured: Node[] = [];
  /** The closed mouth, and what it breathes in its sleep. */
  sleep!: Node;

  /** With an empty head it sleeps. */
  doze(isEmpty: boolean) {
    this.look(isEmpty);
    this.sleep.active = isEmpty;
  }

  /** Shakes for three seconds. */
  shake(onDone: () => void) {
    const { head, body, bell, ball } = this;
    this.look(true);
    swing(bell, 34, 11);
    swing(head, 4.5, 15);
    const hop = tween(body).to(0.12, { scaleY: 0.965 }, 'quadOut').to(0.13, { scaleY: 1 }, 'quadIn');
    tween(body).repeat(11, hop).start();
    tween(ball).by(3, { angle: -1080 }, 'quadInOut').call(onDone).start();
  }

  /** Sticks out its tongue; the capsule lies there half a second later. */
  offer(capsule: string, onDone: () => void) {
    const { resultBall, tongue } = this;
    this.look(false);
    resultBall.getComponent(Sprite)!.picture = capsule;
    assign(resultBall, { opacity: 255, y: 120, angle: 180 });
    tween(tongue).to(0.3, { scaleY: 1 }, 'backOut').start();
    tween(resultBall).to(0.5, { y: -20, angle: 0 }, 'quadIn').call(onDone).start();
    tween(tongue).wait(0.5).to(0.08, { scaleY: 1.2 }, 'quadOut').to(0.2, { scaleY: 1 }, 'backOut').start();
  }

  /** Lets capsules fall out one after another; `onLeave` runs as each leaves the head. */
  pour(capsules: string[], onLeave: (i: number) => void, onDone: () => void) {
    this.look(false);
    tween(this.tongue).to(0.2, { scaleY: 1 }, 'backOut').start();
    for (const [i, picture] of capsules.entries()) {
      const ball = this.poured[i];
      ball.getComponent(Sprite)!.picture = picture;
      const side = (i % 2 ? 1 : -1) * (40 + ((i * 67) % 130));
      tween(ball)
        .wait(0.2 + 0.16 * i)
        .call(() => onLeave(i))
        .drive(0.62, (t) => {
          const [x, y] = [side * t, -100 + 230 * t - 560 * t * t];
          assign(ball, {
            x,
            y,
            angle: -2 * side * t,
            scale: 0.5 + 0.5 * Math.min(1, 3 * t),
            opacity: t < 1 ? 255 : 0,
          });
        })
        .start();
    }
    tween(this.body)
      .wait(0.2 + 0.16 * capsules.length + 0.5)
      .call(onDone)
      .start();
  }

  rest() {
    this.resultBall.opacity = 0;
    tween(this.tongue).to(0.2, { scaleY: 0 }, 'quadIn').start();
  }

  /** Keeps the eyes shut; otherwise it winks now and then. */
  private look(isShut: boolean) {
    const { blink } = this;
    const show = (opacity: number) => () => {
      blink.opacity = opacity;
    };
    stopTweens(blink);
    show(isShut ? 255 : 0)();
    if (isShut) return;
    const wink = tween(blink).wait(WINKS).call(show(255)).wait(0.14).call(show(0));
    tween(blink).forever(wink).start();
  }
}

/** To both sides for three seconds, wildest at first. */
function swing(node: Node, degrees: number, times: number) {
  const rest = node.angle;
  tween(node)
    .drive(3, (share) => {
      node.angle = rest + degrees * Math.sin(share * times * 2 * Math.PI) * (1 - share) ** 0.6;
    })
    .start();
}
