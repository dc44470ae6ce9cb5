import { assign, Component, clamp, type Node, type Point, Sprite, screen, stopTweens, tween } from '../../engine';

/** Where a figure stands and how large it is. */
export interface TalkPlace extends Point {
  scale: number;
}

/** How far outside its place a figure comes from at the beginning. */
const SPEAKER_WAY = 200;
const LISTENER_WAY = 400;
const HOP = 26;

/** So large a figure is at most: two heads have to fit side by side. */
const LARGEST = 1.18;
/** So far hair reaches to the screen's edge, from a figure's middle. Kevin's is short, and he stands on the inside of two. */
const reachOf = (picture: string) => (/^(npc2|union)/.test(picture) ? 107 : 130);

/** Our team is drawn to stand on the left, everybody else on the right. */
const sideOf = (picture: string) => (/^(npc[12]|union)/.test(picture) ? -1 : 1);
/** Two pictures of one person differ in what follows "_emo". */
const personOf = (picture: string) => picture.split('_emo')[0];

/** The figure on one side of a dialogue. It comes in, speaks or listens, and hops when its face changes. */
export class TalkFigure extends Component {
  /** Shows the picture and hops, while the component's own node stands in its place. */
  face!: Node;
  /** Where it stands on the screen: -1 left, 1 right. */
  side = 1;
  /** How large a figure of scale 1 is on the screen. */
  size = 1;
  private picture = '';

  onLoad() {
    const { face } = this;
    const breath = tween(face).to(1.6, { scaleY: 1.008 }, 'sineInOut').to(1.6, { scaleY: 1 }, 'sineInOut');
    tween(face).forever(breath).start();
  }

  /** Comes in to speak, or to listen. */
  comeIn(isSpeaker: boolean) {
    const { node, side } = this;
    const { x } = node;
    node.x = x + side * (isSpeaker ? SPEAKER_WAY : LISTENER_WAY);
    const [delay, seconds] = isSpeaker ? [0, 0.2] : [0.3, 0.1];
    tween(node).wait(delay).to(seconds, { x }, 'backOut').start();
  }

  leave(seconds = 0) {
    this.picture = '';
    stopTweens(this.node);
    tween(this.node).to(seconds, { opacity: 0 }).start();
  }

  /** Changes to a picture and its place. */
  show(picture: string, wanted: TalkPlace) {
    const { node, face } = this;
    const place = this.onScreen(wanted, picture);
    const isSamePerson = !!this.picture && personOf(picture) === personOf(this.picture);
    if (isSamePerson && picture !== this.picture) this.hop();
    stopTweens(node);
    if (isSamePerson) tween(node).to(0.15, place, 'quadOut').start();
    else assign(node, place);
    node.opacity = 255;
    face.scaleX = sideOf(picture) * this.side;
    face.getComponent(Sprite)!.picture = picture;
    this.picture = picture;
  }

  /** The place, or the nearest one at which no screen's edge cuts the head. */
  private onScreen({ x, y, scale: wanted }: TalkPlace, picture: string): TalkPlace {
    const scale = Math.min(wanted, LARGEST);
    const farthest = screen.size.width / 2 - reachOf(picture) * scale * this.size;
    return { x: clamp(x, -farthest, farthest), y, scale };
  }

  private hop() {
    tween(this.face).to(0.12, { y: HOP }, 'quadOut').to(0.14, { y: 0 }, 'quadIn').start();
  }
}
