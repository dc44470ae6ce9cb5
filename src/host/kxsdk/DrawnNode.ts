import type {
  Colour,
  InputLook,
  Picture,
  Place,
  TextLook,
  TextPiece,
  Touch,
  UiNode,
} from '../../../lib/kxsdk/ui/drawing';
import {
  Component,
  component,
  EditBox,
  type Finger,
  type Frame,
  Label,
  Mask,
  node as makeNode,
  type Node,
  type NodeTouchEvent,
  ScrollView,
  Sprite,
  tween,
} from '../../engine';
// Not in the engine's own list: it would come with every player's download.
import { LinkText } from '../../engine/LinkText';

const phases = { touchstart: 'began', touchmove: 'moved', touchend: 'ended', touchcancel: 'cancelled' } as const;
const names = Object.keys(phases) as (keyof typeof phases)[];

/** How far a typed text stands from the edges of its field. */
const INSET = 8;

/** A node that the SDK draws with. */
export class DrawnNode implements UiNode {
  constructor(
    readonly node: Node,
    /** Hears of every touch, and tells those that the canvas is to hear first. */
    private readonly scene: Node,
    private readonly layer = node,
    private readonly order = 0,
  ) {}

  private readonly children: DrawnNode[] = [];

  get isValid() {
    return this.node.isValid;
  }
  get x() {
    return this.node.x;
  }
  set x(x) {
    this.node.x = x;
  }
  get y() {
    return this.node.y;
  }
  set y(y) {
    this.node.y = y;
  }
  get width() {
    return this.node.width;
  }
  set width(width) {
    this.node.width = width;
  }
  get height() {
    return this.node.height;
  }
  set height(height) {
    this.node.height = height;
  }
  get scale() {
    return this.node.scale;
  }
  set scale(scale) {
    this.node.scale = scale;
  }
  get opacity() {
    return this.node.opacity;
  }
  set opacity(opacity) {
    this.node.opacity = opacity;
  }

  get text() {
    return this.writing?.text ?? '';
  }
  set text(text) {
    if (this.writing) this.writing.text = text;
  }
  get textColour() {
    return `#${(this.label?.node.colour ?? 0).toString(16).padStart(6, '0')}`;
  }
  set textColour(colour: Colour) {
    if (this.label) this.label.node.colour = paint(colour).colour;
  }

  private get label() {
    return this.node.findComponent(Label);
  }
  private get writing() {
    return this.node.findComponent(EditBox) ?? this.label;
  }

  add({ order = 0, ...place }: Place = {}) {
    const siblings = this.children.filter(({ isValid }) => isValid);
    const above = siblings.find((sibling) => sibling.order > order);
    const made = makeNode('sdk', place);
    // Each finger is sorted out by the SDK.
    made.severalFingers = true;
    this.node.add(made, above?.node.siblingIndex);
    const child = new DrawnNode(made, this.scene, this.layer, order);
    this.children.splice(0, this.children.length, ...siblings);
    this.children.splice(above ? siblings.indexOf(above) : siblings.length, 0, child);
    return child;
  }

  destroy() {
    this.node.destroy();
  }

  onDestroy(run: () => void) {
    this.node.attach(component(Watch, { onEnd: run }));
  }

  onResize(run: () => void) {
    this.node.attach(component(Watch, { onResize: run }));
  }

  onTouch(run: (touch: Touch) => void, isFirst = false) {
    const tell = (event: NodeTouchEvent, phase = phases[event.name]) => {
      const { finger } = event;
      const [start, point] = [this.layer.toLocal(finger.start), this.layer.toLocal(finger)];
      run({ phase, finger: finger.id, start, point, stop: () => event.stop() });
    };
    if (isFirst) {
      this.scene.touchArea = () => true;
      for (const name of names) this.scene.events.on(`capture:${name}`, (event) => tell(event));
      return;
    }
    for (const name of names)
      this.node.events.on(name, (event) => {
        const isTakenByList = name === 'touchcancel' && event.finger.isKept && this.node.isLive;
        if (isTakenByList) this.follow(event.finger, tell);
        else tell(event);
      });
  }

  showPicture(picture: Picture, { colour = '#ffffff', isSliced = false } = {}) {
    const { width, height, anchorX, anchorY } = this.node;
    const ground = { width, height, anchorX, anchorY, ...paint(colour as Colour) };
    const kind = isSliced ? 'sliced' : 'simple';
    this.node.add(makeNode('ground', ground, component(Sprite, { frame: picture as Frame, kind, stretched: true })), 0);
  }

  write(text: string, look: TextLook) {
    const { node } = this;
    if (!look.isAtTop) {
      node.colour = paint(look.colour).colour;
      node.attach(component(Label, { text, ...labelLook(look) }));
      return;
    }
    const { width, height } = node;
    const y = (1 - node.anchorY) * height;
    const label = component(Label, { text, ...labelLook({ ...look, fit: 'wrap' }) });
    const line = node.add(makeNode('text', { y, width, anchorY: 1, colour: paint(look.colour).colour }, label));
    if (line.height <= height) return;
    label.fit = 'shrink';
    line.height = height;
  }

  writePieces(pieces: readonly TextPiece[], look: TextLook) {
    const { node } = this;
    const parts = pieces.map(({ text, colour, onPress }) => ({
      text,
      colour: colour && paint(colour).colour,
      onPress,
    }));
    node.colour = paint(look.colour).colour;
    const links = node.addComponent(LinkText, { ...labelLook({ ...look, fit: 'wrap' }), parts });
    node.events.on('touchend', ({ finger }) => links.partAt(node.toLocal(finger))?.onPress?.());
  }

  addInput({ size, colour, placeholder, placeholderColour, maxLength, onChange }: InputLook) {
    const { width, height } = this.node;
    const area = { width: width - 2 * INSET, height };
    const line = (text: string, ink: Colour) => {
      const label = component(Label, { text, size, align: 'left', fit: 'shrink' });
      return { label, node: makeNode('text', { ...area, colour: paint(ink).colour }, label) };
    };
    const [typed, hint] = [line('', colour), line(placeholder, placeholderColour)];
    const box = component(EditBox, { label: typed.label, placeholder: hint.node, maxLength, onChange });
    this.node.add(makeNode('input', area, box, typed.node, hint.node));
  }

  clip() {
    this.node.addComponent(Mask);
  }

  scroll(content: UiNode) {
    const { node } = content as DrawnNode;
    this.node.attach(component(ScrollView, { content: node }));
    this.node.attach(component(DrawsWhatIsSeen, { content: node }));
  }

  animate(values: { y?: number; opacity?: number }, seconds: number, done = () => {}) {
    tween(this.node).to(seconds, values).call(done).start();
  }

  /** A list that begins to scroll cancels the touches of its items; the SDK's go on until the finger is lifted. */
  private follow(finger: Finger, tell: (event: NodeTouchEvent) => void) {
    const watch = {};
    for (const name of names)
      this.scene.events.on(
        `capture:${name}`,
        (event) => {
          if (event.finger !== finger) return;
          if (name !== 'touchmove') this.scene.events.offOwner(watch);
          tell(event);
        },
        watch,
      );
  }
}

/** A colour and an opacity for a node. */
function paint(colour: Colour = '#ffffff') {
  const alpha = colour.slice(7);
  return { colour: Number.parseInt(colour.slice(1, 7), 16), opacity: alpha ? Number.parseInt(alpha, 16) : 255 };
}

const labelLook = ({ size, lineHeight, fit = 'free', align = 'center', outline }: TextLook) => ({
  size,
  fit,
  align,
  ...(lineHeight && { lineHeight: lineHeight / size }),
  ...(outline && { outline: outline.width, outlineColour: paint(outline.colour).colour }),
});

class Watch extends Component {
  onEnd?: () => void;
  onResize?: () => void;
  private size = '';

  override redraw() {
    const size = `${this.node.width} ${this.node.height}`;
    const isNew = this.size && size !== this.size;
    this.size = size;
    if (isNew) this.onResize?.();
  }

  onDestroy() {
    this.onEnd?.();
  }
}

/** Keeps the hundreds of rows that a list can have from being drawn while they are outside of it. */
class DrawsWhatIsSeen extends Component {
  content!: Node;

  update() {
    const { node, content } = this;
    const top = (1 - node.anchorY) * node.height - content.y;
    for (const row of content.children)
      row.isDrawn = row.y - row.height <= top && row.y + row.height >= top - node.height;
  }
}
