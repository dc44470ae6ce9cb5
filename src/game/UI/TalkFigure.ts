import { assign, Component, type Node, type Point, Sprite, stopTweens, tween } from '../../engine';

/** Where a figure stands and how large it is. */
export interface TalkPlace extends Point {
  scale: number;
}

const LIT = 0xffffff;
/** A breath of lilac: size tells who speaks, and every skin keeps its colour. */
const DIMMED = 0xf1e9fb;
/** How far outside its place a figure comes from at the beginning. */
const SPEAKER_WAY = 200;
const LISTENER_WAY = 400;
const HOP = 26;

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
  private picture = '';

  onLoad() {
    const { face } = this;
    const breath = tween(face).to(1.6, { scaleY: 1.008 }, 'sineInOut').to(1.6, { scaleY: 1 }, 'sineInOut');
    tween(face).forever(breath).start();
  }

  /** Speaks, lit and in front of the listener. */
  speak(picture: string, place: TalkPlace, isBeginning: boolean) {
    this.show(picture, place, LIT);
    this.node.parent?.toTop();
    if (isBeginning) this.comeIn(SPEAKER_WAY, place, 0, 0.2);
  }

  /** Listens, dimmed. */
  hear(picture: string, place: TalkPlace, isBeginning: boolean) {
    this.show(picture, place, DIMMED);
    if (isBeginning) this.comeIn(LISTENER_WAY, place, 0.3, 0.1);
  }

  leave(seconds = 0) {
    this.picture = '';
    stopTweens(this.node);
    tween(this.node).to(seconds, { opacity: 0 }).start();
  }

  private show(picture: string, place: TalkPlace, colour: number) {
    const { node, face } = this;
    const isSamePerson = !!this.picture && personOf(picture) === personOf(this.picture);
    if (isSamePerson && picture !== this.picture) this.hop();
    stopTweens(node);
    if (isSamePerson) tween(node).to(0.15, place, 'quadOut').start();
    else assign(node, place);
    node.opacity = 255;
    face.colour = colour;
    face.scaleX = sideOf(picture) * this.side;
    face.getComponent(Sprite)!.picture = picture;
    this.picture = picture;
  }

  private comeIn(way: number, { x }: TalkPlace, delay: number, seconds: number) {
    this.node.x = x + this.side * way;
    tween(this.node).wait(delay).to(seconds, { x }, 'backOut').start();
  }

  private hop() {
    tween(this.face).to(0.12, { y: HOP }, 'quadOut').to(0.14, { y: 0 }, 'quadIn').start();
  }
}
