/*
 * Imitates an engine's tree of nodes in memory, as far as the panel needs it. Text, size, place
 * and listeners are kept as plain fields that a test can read. `touch` and `type` play the user:
 * the first sends events up the tree through `send`, the second calls the listener of an input.
 * `fakeStage` makes the root and the drawing that an SDK's world is given.
 */
import type {
  InputLook,
  Place,
  Point,
  Pointer,
  PointerEventName,
  StageDrawing,
  StageNode,
  TextLook,
} from '../../../lib/kxsdk/ui/drawing';

/** A node of an engine whose places count from the upper left corner. Each letter is as wide as half its height. */
export class FakeNode implements StageNode {
  readonly nodes: FakeNode[] = [];
  isValid = true;
  x = 0;
  y = 0;
  width = 0;
  height = 0;
  scale = 1;
  opacity = 255;
  textColour = '#ffffff' as const;
  filled = '';
  private written = '';
  private look?: TextLook;
  private input?: InputLook;
  private readonly heard: [PointerEventName, (pointer: Pointer) => void][] = [];

  constructor(
    readonly name = '',
    readonly parent?: FakeNode,
  ) {}

  /**
   * Falls back to the first child that has a text, so a button can be asked for its label.
   */
  get text(): string {
    return this.written || this.nodes.find((node) => node.text)?.text || '';
  }
  set text(text) {
    this.written = text;
    // A look must have been set by `write` before this runs. Four letters of size 20 become 40
    // wide and 20 high. With `shrink` both measures stay as they were given; other fixed fits keep
    // the width but take the height of the letters.
    if (this.look?.fit === undefined || this.look.fit === 'free') this.width = (text.length * this.look!.size) / 2;
    if (this.look?.fit !== 'shrink') this.height = this.look!.size;
  }

  add({ name, ...place }: Place & { name?: string } = {}) {
    const node = Object.assign(new FakeNode(name, this), place);
    this.nodes.push(node);
    return node;
  }

  destroy() {
    this.isValid = false;
    this.parent?.nodes.splice(this.parent.nodes.indexOf(this), 1);
  }

  write(text: string, look: TextLook) {
    this.look = look;
    this.text = text;
  }

  addInput(look: InputLook) {
    this.input = look;
  }

  type(text: string) {
    // Goes past the setter, so typing doesn't change the size of the node.
    this.written = text;
    this.input?.onChange(text);
  }

  fill(colour: string) {
    this.filled = colour;
  }

  on(event: PointerEventName, run: (pointer: Pointer) => void) {
    this.heard.push([event, run]);
  }

  /** Sends an event to the node and on to its parents until one stops it. */
  send(event: PointerEventName, point: Point) {
    let isStopped = false;
    const stop = () => {
      isStopped = true;
    };
    // `stop` keeps the event from the parents, but the other listeners of the same node still hear
    // it. The copy of the list leaves out listeners that are added meanwhile.
    for (let node: FakeNode | undefined = this; node && !isStopped; node = node.parent)
      for (const [name, run] of [...node.heard]) if (name === event) run({ point, stop });
  }

  /** Presses, goes through the points and releases, after which the engine tells of a click. */
  touch(...points: Point[]) {
    this.send('press', points[0]);
    for (const point of points.slice(1)) this.send('move', point);
    this.send('release', points.at(-1)!);
    this.send('click', points.at(-1)!);
  }

  *walk(): Generator<FakeNode> {
    yield this;
    // Parents come before their children. The copy lets a caller destroy nodes during the walk
    // without skipping their neighbours.
    for (const node of [...this.nodes]) yield* node.walk();
  }

  showFile() {}
  clip() {}
  scroll() {}
  animate() {}
}

export function fakeStage() {
  const stage = Object.assign(new FakeNode('stage'), { width: 640, height: 1136 });
  const drawing: StageDrawing = {
    stage,
    client: { width: 320, height: 568 },
    find: (name) => stage.nodes.find((node) => node.name === name),
  };
  return { stage, drawing };
}
