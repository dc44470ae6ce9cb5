/** Red, green, blue and, unless it covers, alpha, in two hexadecimal digits each. */
export type Colour = `#${string}`;

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface Place {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  /** Where the node's own point lies in its area, from 0 to 1. 0.5 each if not told. */
  anchorX?: number;
  anchorY?: number;
  /** A node lies above its siblings of the same or a lower order, which is 0 if not told. */
  order?: number;
}

export interface TextLook {
  size: number;
  /** White if not told. */
  colour?: Colour;
  lineHeight?: number;
  /**
   * - `free`: the node takes the text's size. This holds if nothing is told.
   * - `wrap`: the node keeps its width and takes the text's height.
   * - `shrink`: the node keeps its size, and the text gets smaller if it must.
   */
  fit?: 'free' | 'wrap' | 'shrink';
  /** `center` if not told. */
  align?: 'left' | 'center';
  /** The text stands at the top of the node and not in its middle. */
  isAtTop?: boolean;
  outline?: { colour: Colour; width: number };
}

/** A stretch of text, perhaps one that can be pressed. */
export interface TextPiece {
  text: string;
  colour?: Colour;
  onPress?(): void;
}

export interface InputLook {
  size: number;
  colour: Colour;
  placeholder: string;
  placeholderColour: Colour;
  maxLength: number;
  onChange(text: string): void;
}

/** What a finger does on a node. Its places are points of the canvas, which count from its middle, y upwards. */
export interface Touch {
  phase: 'began' | 'moved' | 'ended' | 'cancelled';
  finger: number;
  start: Point;
  point: Point;
  /** Keeps the touch from the nodes around and under this one. */
  stop(): void;
}

/** What nodes of both engines can do. */
interface ViewNode {
  readonly isValid: boolean;
  x: number;
  y: number;
  width: number;
  height: number;
  scale: number;
  /** From 0 to 255; it holds for the children too. */
  opacity: number;
  /** Of its label or input field, or the first of its children's. */
  text: string;
  textColour: Colour;

  destroy(): void;
  write(text: string, look: TextLook): void;
  addInput(look: InputLook): void;
  /** Shows of its children only what lies on its area. */
  clip(): void;
  /** Lets a finger move the child up and down, beyond its ends only for a moment. A scrolled item keeps its touch. */
  scroll(content: this): void;
  /** Changes evenly until the values are reached. */
  animate(values: { y?: number; opacity?: number }, seconds: number, done?: () => void): void;
}

/** A node of the game's scene. Places count from the parent's own point, y upwards. */
export interface UiNode extends ViewNode {
  add(place?: Place): UiNode;
  /** Runs when the node ends, by whomever. */
  onDestroy(run: () => void): void;
  onResize(run: () => void): void;
  /** With `isFirst` it hears of every touch on the node and its children before any of them. */
  onTouch(run: (touch: Touch) => void, isFirst?: boolean): void;
  /** Fills the node's area. Of a sliced picture the corners, a third of it each way, keep their size. */
  showPicture(picture: Picture, look?: { colour?: Colour; isSliced?: boolean }): void;
  /** The node keeps its width and takes the text's height. */
  writePieces(pieces: readonly TextPiece[], look: TextLook): void;
}

/** A loaded picture, known to the engine only. */
export type Picture = object;

/** What the SDK needs of the game's 2D engine to draw. */
export interface Drawing {
  readonly hasScene: boolean;
  /** What covers the running scene, with its own point in the middle; none while the scene has no canvas. */
  readonly canvas: UiNode | undefined;
  /** The device's frame, in pixels. */
  readonly frame: Size;
  /** Runs after every change of the scene. */
  onSceneLaunched(run: () => void): void;
  /** One of the SDK's own pictures, such as "_kxsdk_ui/white_dot". */
  loadSprite(path: string): Promise<Picture>;
  loadRemote(address: string): Promise<Picture>;
}

export type PointerEventName = 'press' | 'move' | 'release' | 'leave' | 'click';

/** What a pointer does on a node of the second engine, at a point of the stage. */
export interface Pointer {
  point: Point;
  /** Keeps it from the nodes around this one. */
  stop(): void;
}

/**
 * A node of the second engine. Places count from the parent's top left corner, y downwards, and so do anchors: a node is
 * placed by its own top left corner if none are told.
 */
export interface StageNode extends ViewNode {
  add(place?: Place & { name?: string }): StageNode;
  on(event: PointerEventName, run: (pointer: Pointer) => void): void;
  fill(colour: Colour): void;
  /** Shows a picture file on the node's area. `grid` is how the engine is told to cut it in nine. */
  showFile(address: string, grid?: string): void;
}

export interface StageDrawing {
  readonly stage: StageNode;
  /** The part of the page that can be seen. */
  readonly client: Size;
  /** The stage's child of this name. */
  find(name: string): StageNode | undefined;
}
