import { AudioManager } from '../../common/AudioManager';
import {
  Component,
  component,
  drawnTop,
  findFrame,
  type Node,
  node,
  type Point,
  Skeleton,
  stopTweens,
  tween,
} from '../../engine';
import { SpineTool } from '../../tools/SpineTool';
import { type Choices, defaultOption, noChoices, replay, storeChoices, storedChoices } from './choices';
import { throwAway } from './throwAway';

/**
 * What to do with the slots of a skeleton. A text is a picture's name, with "#" for the chosen option; an empty one
 * takes the picture off. `true` and `false` show and hide the slot with the picture that it has.
 */
export type Look = Record<string, string | boolean>;

export interface DressChange {
  body?: Look;
  head?: Look;
  /**
   * How she shows that she likes it: a movement's name, "happy" for the next of her happy ones, or "marvel" for her eyes
   * alone, where hands and bows would hide what is new.
   */
  reaction?: string;
  /** Happy movements that would carry what is new out of the picture. */
  tooWide?: readonly string[];
  /** A later choice that this one would undo, and that is therefore put on again: a new haircut keeps its dye. */
  keeps?: number;
  /** What slots cannot tell. */
  also?(person: ChapterDress, option: number): void;
}

interface EyeSlots {
  left: string;
  right: string;
  /** Lashes of the lower lids. */
  lashes: readonly string[];
  /** The ring under one eye, as long as she is tired. */
  ring: string;
}
const EYES: EyeSlots = { left: 'eyel', right: 'eyer', lashes: ['eyelashlb', 'eyelashrb'], ring: 'beyel' };

export interface PersonDef {
  chapter: number;
  /** The look before the makeover. */
  before: DressChange;
  /** What each task changes. */
  changes: Record<number, DressChange>;
  /** What she does at rest, where it has a name of its own. */
  idle?: string;
  /** Her happy movements, played in turn. */
  happy: readonly string[];
  /** What belongs to her eyes, where the slots have names of their own. */
  eyes?: EyeSlots;
}

const SECONDS_BETWEEN_BLINKS = 5;
/** It is only combed or freed where something is taken off. */
const HAIR = /hair(?!acc)/;
const ARMS = ['armL', 'armR'];
/** At the mirror. */
const LAUGH_SECONDS = 2.5;
/** Lips have a second picture, in which they laugh or smile. */
const CHEERING = '_cheer';

/** The person whom a chapter makes over: puts on what the tasks change, and moves. */
export abstract class ChapterDress extends Component {
  bodySK!: Skeleton;
  headSK!: Skeleton;
  /** Blemishes of the skin. */
  cleanNode!: Node;
  /** Drops in the wet hair. */
  waterhair!: Node;
  /** Covers the washed hair until there is a new hairstyle. */
  hatNode!: Node;
  private restingHere?: string;
  /** Her options as she shows them, also those that are only tried on. */
  dressData: Choices = {};
  /** Her lips and eyes laugh. */
  isGlad = false;
  /** Lower lashes that are out of sight while she laughs. */
  private hiddenLashes: string[] = [];
  private isAway = false;
  cAnimNum = 0;
  /** The camera shows little more than her face: she is glad without her arms, whose hands it would cut off. */
  isNear = false;
  /** She is a picture and stands still. */
  isStop = false;

  abstract get def(): PersonDef;

  /** What she does when nothing else happens; before a mirror it is something of its own. */
  get idle() {
    return this.restingHere ?? this.def.idle ?? 't_4huanz';
  }
  set idle(name: string) {
    this.restingHere = name;
  }

  get cStory() {
    return this.def.chapter;
  }

  get ChangeAnimName() {
    return this.def.happy;
  }

  onLoad() {
    this.dressData = noChoices(this.def.chapter, 'Dress');
    this.listen('ChangePersonDress', this.ChangeDress);
  }

  start() {
    if (!this.isStop) SpineTool.playAnim(this.headSK, '1', false, () => this.BlinkEye());
  }

  /** How far hair and hat reach above her node. Light and laughter around her don't count. */
  get top() {
    const figure = this.bodySK.node.parent!;
    return figure.y + drawnTop(figure);
  }

  // Clothes, skin and hair

  /** Does a task's change; a choice is noted, but only `SaveDressData` stores it. */
  ChangeDress(task: number, option = 0, playAnim = true) {
    const change = this.def.changes[task];
    if (!change) return;
    if (task in this.dressData) this.dressData[task] = option;
    this.put(change, option);
    const { keeps, reaction, tooWide } = change;
    if (keeps && this.dressData[keeps]) this.put(this.def.changes[keeps], this.dressData[keeps]);
    if (!playAnim || !reaction) return;
    if (reaction === 'happy') this.PlayRandomAnim(tooWide);
    else if (reaction === 'marvel') this.Marvel();
    else this.PlayAnimByNameOnce(reaction);
  }

  /** Does a change that takes something off her, and throws it away. `place` is where it is, in the scene. */
  CastOff(task: number, place: Point) {
    const { body = {}, head = {} } = this.def.changes[task] ?? {};
    const worn = [
      { skeleton: this.bodySK, slots: Object.keys(body) },
      { skeleton: this.headSK, slots: Object.keys(head) },
    ].map(({ skeleton, slots }) => ({ skeleton, slots, before: slots.map((slot) => skeleton.getPicture(slot)) }));
    const copies = worn.map(({ skeleton }) => copyOf(skeleton));
    this.ChangeDress(task);
    const figure = this.bodySK.node.parent!;
    const { x, y } = figure.toLocal(place);
    const thing = node('castOff', { x, y });
    worn.forEach(({ skeleton, slots, before }, i) => {
      const gone = slots.filter((slot, k) => before[k] && before[k] !== skeleton.getPicture(slot) && !HAIR.test(slot));
      if (!gone.length) return;
      for (const { name } of skeleton.data?.slots ?? []) if (!gone.includes(name)) copies[i].hideSlot(name);
      thing.add(copies[i].node).setPosition(-x, -y);
    });
    if (!thing.children.length) return;
    AudioManager.Instance.playSound('fly');
    throwAway(figure.add(thing), () => thing.destroy());
  }

  InitPerson() {
    this.put(this.def.before, 0);
  }

  /** Puts on everything that is finished, with the stored choices. */
  RefreshDress() {
    this.dressData = storedChoices(this.def.chapter, 'Dress');
    replay(this, this.cStory, this.dressData, (task, option) => this.ChangeDress(task, option, false));
    this.SaveDressData();
  }

  SaveDressData() {
    storeChoices(this.def.chapter, 'Dress', this.dressData);
  }

  /** Takes back what was only tried on. */
  BackSelect(task: number) {
    const option = storedChoices(this.def.chapter, 'Dress')[task];
    if (option) this.ChangeDress(task, option);
  }

  GetDefaultDress(task: number) {
    return defaultOption(this.cStory, task);
  }

  GetChooseDict(task: number) {
    return this.dressData[task];
  }

  // Movements

  /** Makes room for somebody who is seen from nearby. She is back at once, as the buttons are. */
  giveWay(isAway: boolean) {
    if (isAway === this.isAway) return;
    this.isAway = isAway;
    const figure = this.bodySK.node.parent!;
    stopTweens(figure);
    if (isAway) tween(figure).to(0.15, { opacity: 0 }).start();
    else figure.opacity = 255;
  }

  /** Plays a movement once; then she is at ease again. */
  PlayAnimByNameOnce(name: string) {
    this.smile(true);
    this.PlayAnim(name, false, () => this.PlayAnim(this.idle, true));
  }

  PlayAnim(name: string, isLooping = false, onDone?: () => void) {
    if (isLooping) this.smile(false);
    this.bodySK.hold(this.isNear && !isLooping ? ARMS : []);
    SpineTool.playAnim(this.bodySK, name, isLooping, onDone);
  }

  /** Lips and eyes laugh as long as she is glad. */
  private smile(isGlad: boolean, isStaring = false) {
    const { headSK, cStory } = this;
    this.isGlad = isGlad;
    const worn = headSK.getPicture('mouth')?.name.replace(CHEERING, '');
    const mouth = worn && findFrame(isGlad ? worn + CHEERING : worn);
    if (mouth) SpineTool.changeSlot(headSK, 'mouth', mouth);
    const { left, right, lashes, ring } = this.def.eyes ?? EYES;
    // Tired eyes would only fall shut.
    const isLaughing = isGlad && !isStaring && !headSK.getPicture(ring);
    for (const [eye, side] of [
      [left, 'l'],
      [right, 'r'],
    ]) {
      const lid = findFrame(`s${cStory}_laugh_${side}`);
      if (lid) headSK.blend(eye, lid, isLaughing ? 1 : 0);
    }
    for (const slot of this.hiddenLashes) SpineTool.showSlot(headSK, slot);
    this.hiddenLashes = isLaughing ? lashes.filter((slot) => headSK.getPicture(slot)) : [];
    for (const slot of this.hiddenLashes) SpineTool.hideSlot(headSK, slot);
  }

  PlayRandomAnim(without: readonly string[] = []) {
    const names = this.ChangeAnimName;
    do this.cAnimNum = (this.cAnimNum + 1) % names.length;
    while (without.includes(names[this.cAnimNum]));
    this.PlayAnimByNameOnce(names[this.cAnimNum]);
  }

  BlinkEye() {
    if (this.isStop) return;
    tween(this.node)
      .wait(SECONDS_BETWEEN_BLINKS)
      .call(() => {
        if (!this.isStop) SpineTool.playAnim(this.headSK, '1', false, () => this.BlinkEye());
      })
      .start();
  }

  /** The movement in which her eyes open wide. */
  protected get staring() {
    return '2';
  }

  /** She opens her eyes wide at what she sees. */
  OpenEye() {
    stopTweens(this.node);
    SpineTool.playAnim(this.headSK, this.staring, false, () => this.BlinkEye());
  }

  /** The same, and what she sees makes her laugh. */
  Marvel() {
    this.OpenEye();
    this.smile(true, true);
    const { node } = this.headSK;
    stopTweens(node);
    tween(node)
      .wait(LAUGH_SECONDS)
      .call(() => this.smile(false))
      .start();
  }

  /** She keeps her eyes shut until `OpenEye`. */
  CloseEye() {
    stopTweens(this.node);
    SpineTool.playAnim(this.headSK, 'shut', true);
  }

  /** She presses her freshly painted lips together. */
  Smack() {
    stopTweens(this.node);
    SpineTool.playAnim(this.headSK, 'smack', false, () => this.BlinkEye());
  }

  /** Her eyes are open at once, and stay so for a while. */
  lookAtCamera() {
    stopTweens(this.node);
    SpineTool.playAnim(this.headSK, 'None');
    this.headSK.update(1);
    this.BlinkEye();
  }

  /** Makes a picture of her. */
  StopEye() {
    stopTweens(this.node);
    this.isStop = true;
    for (const skeleton of [this.headSK, this.bodySK]) SpineTool.playAnim(skeleton, 'None');
  }

  /** She stands still at once, and smiles if she has a reason to. */
  poseForPortrait(isGlad: boolean) {
    // A moment ago she may have given way to somebody who talks.
    this.bodySK.node.parent!.opacity = 255;
    this.StopEye();
    for (const skeleton of [this.bodySK, this.headSK]) skeleton.update(1);
    this.smile(isGlad);
  }

  /** Puts on what a change tells, and nothing else. */
  put({ body = {}, head = {}, also }: DressChange, option: number) {
    wear(this.bodySK, body, option);
    wear(this.headSK, head, option);
    also?.(this, option);
  }
}

/** A figure that wears and does the same, but moves nothing else. */
function copyOf(original: Skeleton) {
  const copy = component(Skeleton);
  node('worn', {}, copy);
  copy.copyLook(original);
  return copy;
}

/** Puts pictures into a skeleton's slots. Some options leave a slot empty: they have no picture for it. */
export function wear(skeleton: Skeleton, look: Look, option = 0) {
  for (const [slot, picture] of Object.entries(look)) {
    if (picture === true) SpineTool.showSlot(skeleton, slot);
    else if (picture === false) SpineTool.hideSlot(skeleton, slot);
    else SpineTool.changeSlot(skeleton, slot, pictureFor(skeleton, picture.replace('#', `${option}`)));
  }
}

/** Jewellery belongs to all and has no copies. */
const pictureFor = ({ data }: Skeleton, name: string) =>
  (data?.copies && name ? findFrame(data.copies + name) : undefined) ?? findFrame(name);
