import { Component, clamp, type Node } from '../../engine';

/** Units per second and second. */
const GRAVITY = 2400;
const STEP = 1 / 120;
/** A slow machine skips time rather than falls behind. */
const MOST_STEPS = 8;
const BOUNCE = 0.35;
/** How much of the difference in speed is lost where a ball rubs on the glass. */
const RUB = 0.12;
/** However fast the drum turns, they climb no faster, so that they fall again instead of sticking to the glass. */
const MOST_CLIMB = 640;
const RADIANS = Math.PI / 180;
/** Slower than this, in units per second, for so many seconds: they lie still. */
const STILL = 14;
const PATIENCE = 0.4;

interface Ball {
  node: Node;
  speedX: number;
  speedY: number;
}

/** Its children are balls in a round glass: they fall, roll and bounce, and a turning drum takes them along. */
export class Tumble extends Component {
  /** Of the glass around 0,0, and of a ball. */
  glass = 0;
  ball = 0;
  /** Its angle is that of the glass. */
  drum!: Node;
  private balls: Ball[] = [];
  private drumAngle = 0;
  private stillFor = 0;
  private count = 0;

  onLoad() {
    this.balls = this.node.children.map((node) => ({ node, speedX: 0, speedY: 0 }));
    this.drumAngle = this.drum.angle;
  }

  update(seconds: number) {
    const turn = (this.drum.angle - this.drumAngle) * RADIANS;
    this.drumAngle = this.drum.angle;
    const balls = this.balls.filter(({ node }) => node.active);
    if (turn || balls.length !== this.count) this.stillFor = 0;
    this.count = balls.length;
    if (this.stillFor > PATIENCE || seconds <= 0) return;
    const wallSpeed = clamp((turn / seconds) * this.glass, -MOST_CLIMB, MOST_CLIMB);
    const steps = Math.min(MOST_STEPS, Math.max(1, Math.round(seconds / STEP)));
    for (let i = 0; i < steps; i++) this.step(balls, wallSpeed);
    const isStill = balls.every(({ speedX, speedY }) => Math.hypot(speedX, speedY) < STILL);
    this.stillFor = isStill ? this.stillFor + seconds : 0;
  }

  private step(balls: Ball[], wallSpeed: number) {
    for (const ball of balls) {
      ball.speedY -= GRAVITY * STEP;
      ball.node.x += ball.speedX * STEP;
      ball.node.y += ball.speedY * STEP;
    }
    balls.forEach((ball, i) => {
      for (const other of balls.slice(i + 1)) this.part(ball, other);
    });
    for (const ball of balls) this.keepInside(ball, wallSpeed);
  }

  /** Two balls that overlap push each other away. */
  private part(one: Ball, other: Ball) {
    const [x, y] = [other.node.x - one.node.x, other.node.y - one.node.y];
    const way = Math.hypot(x, y) || 1;
    const overlap = 2 * this.ball - way;
    if (overlap <= 0) return;
    const [nx, ny] = [x / way, y / way];
    const nearing = (one.speedX - other.speedX) * nx + (one.speedY - other.speedY) * ny;
    const push = nearing > 0 ? (nearing * (1 + bounce(nearing))) / 2 : 0;
    for (const [ball, side] of [
      [one, -1],
      [other, 1],
    ] as const) {
      ball.node.x += (side * nx * overlap) / 2;
      ball.node.y += (side * ny * overlap) / 2;
      ball.speedX += side * nx * push;
      ball.speedY += side * ny * push;
    }
  }

  /** The glass throws a ball back, rolls it, and takes it along where it turns. */
  private keepInside(ball: Ball, wallSpeed: number) {
    const { node } = ball;
    const way = Math.hypot(node.x, node.y);
    const room = this.glass - this.ball;
    if (way < room) return;
    const [nx, ny] = [node.x / way, node.y / way];
    node.setPosition(nx * room, ny * room);
    const out = Math.max(0, ball.speedX * nx + ball.speedY * ny);
    const slip = wallSpeed - (ball.speedY * nx - ball.speedX * ny);
    const back = out * (1 + bounce(out));
    ball.speedX += -nx * back - ny * slip * RUB;
    ball.speedY += -ny * back + nx * slip * RUB;
    node.angle += (slip * STEP) / this.ball / RADIANS;
  }
}

/** What only lies on something doesn't bounce, or it would never come to rest. */
const bounce = (speed: number) => (speed > 90 ? BOUNCE : 0);
