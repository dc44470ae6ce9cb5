/** What puts on a chosen look: one tool for each kind of make-up, along a chapter's own path over the face. */
import type { SoundName } from '../../../common/AudioManager';
import { assign, findFrame, type Skeleton, Sprite, tween } from '../../../engine';
import { hum, move, now, prop, put, repeat, show, silence, sound, wait } from '../acts';
import { type Look, wear } from '../ChapterDress';
import type { ChapterMake } from '../ChapterMake';
import {
  closeEyes,
  comeOut,
  gleam,
  lose,
  moveTo,
  openEyes,
  type Place,
  places,
  plain,
  press,
  putAway,
  redraw,
  snip,
  veil,
  type Work,
} from './gestures';

/** A tool, named like its picture, and what it does. A chapter lists them by the tasks whose choice they put on. */
export interface MakeUpTool {
  picture: string;
  work(task: number): Work;
  /** Heard when the look is on. */
  heard?: SoundName;
}

const arrive = (name: string, [x, y]: Place): Work => [put(name, { scale: 1 }), show(name), moveTo(name, 1, [x, y])];
const glide = (name: string, seconds: number, [x, y]: Place) => move(name, seconds, { x, y }, 'sineInOut');
const stroke = (name: string, seconds: number, [from, to]: readonly Place[]): Work =>
  repeat(2, glide(name, seconds, to), glide(name, seconds, from));

interface Strokes {
  seconds: number;
  /** Seconds from one side to the other. */
  change: number;
  shrink?: number;
  /** The old look would show beside the new one. */
  replaces?: boolean;
  /** She shuts her eyes for it. */
  onLids?: boolean;
}

/** Goes back and forth on the viewer's left side of the face and then on the right, each between two places. */
const twoSides = (
  picture: string,
  left: string,
  right: string,
  { seconds, change, shrink, replaces, onLids }: Strokes,
): MakeUpTool => ({
  picture,
  work(task) {
    const name = `task${task}`;
    const [first, second] = [places(left), places(right)];
    return [
      plain(task),
      ...(onLids ? [closeEyes] : []),
      ...arrive(name, first[0]),
      (replaces ? redraw : comeOut)(task, seconds * 8 + change),
      hum('mascara'),
      ...stroke(name, seconds, first),
      ...(shrink ? [put(name, { scale: shrink })] : []),
      glide(name, change, second[0]),
      ...stroke(name, seconds, second),
      silence('mascara'),
      putAway(name),
      ...(onLids ? [openEyes] : []),
    ];
  },
});
export const browPencil = (left: string, right: string, seconds = 0.5) =>
  twoSides('browPencil', left, right, { seconds, change: 0.5, replaces: true });
export const blushBrush = (left: string, right: string) =>
  twoSides('blushBrush', left, right, { seconds: 0.5, change: 0.3, shrink: 0.8 });
/** It combs the lashes from the lid's edge to their tips. */
export const mascara = (left: string, right: string) =>
  twoSides('mascara', left, right, { seconds: 0.25, change: 0.5, onLids: true });

/** Follows her shut lids from the viewer's left to the right; then she looks at the result. */
const alongLids = (picture: string, way: string, isDabbing: boolean): MakeUpTool => ({
  picture,
  work(task) {
    const name = `task${task}`;
    const [first, ...path] = places(way);
    return [
      plain(task),
      closeEyes,
      ...arrive(name, first),
      comeOut(task, path.length * 0.5),
      ...(isDabbing ? [] : [hum('mascara')]),
      ...path.flatMap(
        (place): Work => [...(isDabbing ? [sound('eyeshadow'), press(name, 0.25)] : []), glide(name, 0.5, place)],
      ),
      silence('mascara'),
      putAway(name),
      openEyes,
    ];
  },
});
export const shadowBrush = (way: string) => alongLids('shadowBrush', way, true);
export const linerPen = (way: string) => alongLids('linerPen', way, false);

/** In how many steps the colour follows the stick over her lips. */
const STRIPS = 12;
const upToOne = (share: number) => Math.max(0, Math.min(1, share));

/** She holds out her lips, which are painted on the stick's way there and once more on its way back. */
const paintLips = (task: number, seconds: number) =>
  now<ChapterMake>(({ node, headSK, personNode }) => {
    const lips = (option: number) => findFrame(`s${personNode.cStory}_lips${option}`)!;
    const painted = lips(personNode.GetChooseDict(task));
    const strips = Array.from({ length: STRIPS }, (_, i) => painted.strip(i / STRIPS, (i + 1) / STRIPS));
    const [slot] = Object.keys(personNode.def.changes[task].head ?? {});
    headSK.setPicture(slot, lips(0));
    tween(node)
      .drive(seconds, (share) => {
        const passed = share * 2 * STRIPS;
        for (const [i, strip] of strips.entries())
          headSK.blend(slot, strip, 0.6 * upToOne(passed - i) + 0.4 * upToOne(passed - 2 * STRIPS + i + 1));
      })
      .call(() => {
        headSK.setPicture(slot, painted);
        for (const strip of strips) headSK.blend(slot, strip, 0);
      })
      .start();
  });

/** In the chosen colour, along her lips and back; then she smacks them. */
export const lipstick = (way: string): MakeUpTool => ({
  picture: '',
  work(task) {
    const name = `task${task}`;
    const [from, to] = places(way);
    return [
      plain(task),
      now((make) => {
        const { personNode } = make;
        const picture = `s${personNode.cStory}_lip_${personNode.GetChooseDict(task)}`;
        prop(make, name).getComponent(Sprite)!.picture = picture;
      }),
      ...arrive(name, from),
      paintLips(task, 2.4),
      hum('lipstick'),
      glide(name, 1.2, to),
      glide(name, 1.2, from),
      silence('lipstick'),
      putAway(name),
      wait(0.35),
      now(({ personNode }) => personNode.Smack()),
      wait(0.24),
      sound('pop'),
      now(({ personNode }) => personNode.ChangeDress(task, personNode.GetChooseDict(task))),
      gleam([(from[0] + to[0]) / 2, from[1] + 48]),
      wait(0.5),
    ];
  },
});

/** Her hair before the cut, in its own colour. */
export interface Uncut {
  head: Look;
  body: Look;
  /** What is left of it behind her when half of the cuts are done. */
  shorter?: Look;
}

/** From the scissors' middle to the tips of their blades. */
const TIPS = [-55, 78] as const;

/**
 * Over the viewer's right side, the crown and the left side of her hair. Beyond the crown the scissors turn round, so
 * that the blades always lie in the hair and the grips outside. The new hair comes in a burst of light.
 */
export const scissors = (way: string, uncut: Uncut): MakeUpTool => ({
  picture: 'scissors',
  work(task) {
    const name = `task${task}`;
    const cut = ([x, y]: Place, i: number): Work => {
      // the picture's own tips point to the upper left
      const isTurned = x < 0;
      const to = { x: isTurned ? x + 2 * TIPS[0] : x, y, scaleX: isTurned ? -1 : 1 };
      const isHalfDone = i === Math.floor(places(way).length / 2);
      return [
        move(name, 0.52, to, 'quadInOut'),
        ...snip(name),
        ...(isHalfDone && uncut.shorter ? [shorten(uncut.shorter)] : []),
        lose([`strands/${i + 1}`, `strands/${((i + 3) % 6) + 1}`], [x + TIPS[0], y + TIPS[1]]),
      ];
    };
    return [
      now((make) => {
        const { headSK, bodySK } = make.personNode;
        undo(headSK, uncut.head);
        undo(bodySK, uncut.body);
        make.RefreshHair();
        // The dryer may have dyed them.
        for (const lock of prop(make, 'strands').children) assign(lock, { opacity: 0, colour: 0xffffff });
      }),
      put('strands', { active: true }),
      show(name),
      put(`${name}/part`, { active: true }),
      ...places(way).flatMap(cut),
      putAway(name),
      ...veil('light'),
    ];
  },
});

const shorten = (look: Look) =>
  now<ChapterMake>((make) => {
    undo(make.personNode.bodySK, look);
    make.RefreshHair();
  });

function undo(skeleton: Skeleton, look: Look) {
  wear(skeleton, look);
  for (const slot of Object.keys(look)) skeleton.setColour(slot, 0xffffff);
}

const STROKES = places('150,262 25,345 -105,262');

const between = (from: number, to: number, share: number) =>
  [16, 8, 0].reduce((colour, shift) => {
    const [a, b] = [from, to].map((each) => (each >> shift) & 255);
    return colour | (Math.round(a + (b - a) * share) << shift);
  }, 0);

/** The brush carries the chosen dye over the hair, which takes its colour. The haircut is the task before. */
export const dyeBrush: MakeUpTool = {
  picture: 'dyeBrush',
  heard: 'success1',
  work(task) {
    const name = `task${task}`;
    return [
      now((make) => {
        const { personNode } = make;
        const haircut = personNode.def.changes[task - 1];
        const { head = {}, body = {} } = haircut;
        const slots = [
          ...Object.keys(head).map((slot) => [personNode.headSK, slot] as const),
          ...Object.keys(body).map((slot) => [personNode.bodySK, slot] as const),
        ];
        const colours = () => slots.map(([skeleton, slot]) => skeleton.getColour(slot));
        const dyed = colours();
        personNode.put(haircut, personNode.GetChooseDict(task - 1));
        const undyed = colours();
        make.RefreshHair();
        tween(make.node)
          .wait(0.8)
          .drive(2.2, (share) => {
            for (const [i, [skeleton, slot]] of slots.entries())
              skeleton.setColour(slot, between(undyed[i], dyed[i], share));
            make.RefreshHair();
          })
          .start();
        prop(make, `${name}/color${personNode.GetChooseDict(task)}`).active = true;
      }),
      show(name),
      ...STROKES.flatMap((place): Work => [moveTo(name, 1, place), press(name)]),
      putAway(name),
    ];
  },
};
