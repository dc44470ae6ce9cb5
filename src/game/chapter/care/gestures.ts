/** What happens in the close-up: to her face, and in the hand that holds the tools. */
import type { SoundName } from '../../../common/AudioManager';
import { assign, clamp, events, type Frame, findFrame, Particles, Sprite, tween } from '../../../engine';
import { TaskData } from '../../DataMgr/TaskData';
import { type Act, meanwhile, move, now, prop, put, repeat, sound, wait } from '../acts';
import { type Look, wear } from '../ChapterDress';
import type { ChapterMake } from '../ChapterMake';

export type Work = readonly Act<ChapterMake>[];
/** Among the tools. */
export type Place = readonly [x: number, y: number];
/** Places written as "x,y x,y". */
export const places = (way: string) => way.split(' ').map((place) => place.split(',').map(Number) as unknown as Place);

// ---- her face ----

/** Changes her head for a moment, without a task. */
export const paint = (look: Look) => now<ChapterMake>(({ headSK }) => wear(headSK, look));

/** The same bit by bit: what she wore there fades away over the new look. */
export const melt = (seconds: number, look: Look) =>
  now<ChapterMake>(({ node, headSK }) => {
    const old = Object.keys(look).map((slot) => [slot, headSK.getPicture(slot)] as const);
    wear(headSK, look);
    for (const [slot, frame] of old) {
      if (!frame || frame === headSK.getPicture(slot)) continue;
      headSK.blend(slot, frame, 1);
      tween(node)
        .drive(seconds, (share) => headSK.blend(slot, frame, 1 - share))
        .start();
    }
  });

/**
 * In how many steps a picture is wiped away, and over how many of them it fades: few, for half a beard before the bright
 * mirror looks like grey glass.
 */
const STRIPS = 36;
const SOFTNESS = 2;

/** Hard edges like those of brows show each step: they need finer ones. */
const FINE = 60;

/** From the viewer's left to the right. */
const stripsOf = (frame: Frame, count = STRIPS) =>
  Array.from({ length: count }, (_, i) => frame.strip(i / count, (i + 1) / count));

/** A pad wipes off what she wore there, from the viewer's right to the left, over the new look: evenly, or at another `pace`. */
export const wipeOff = (seconds: number, look: Look, from: 'head' | 'body' = 'head', pace = (share: number) => share) =>
  now<ChapterMake>(({ node, headSK, personNode }) => {
    const figure = from === 'head' ? headSK : personNode.bodySK;
    const old = Object.keys(look).map((slot) => [slot, figure.getPicture(slot)] as const);
    wear(figure, look);
    for (const [slot, frame] of old) {
      if (!frame || frame === figure.getPicture(slot)) continue;
      const [isLeft, isRight] = sidesOf(frame.name);
      const strips = stripsOf(frame).reverse();
      for (const strip of strips) figure.blend(slot, strip, 1);
      tween(node)
        .wait(isLeft ? seconds / 2 : 0)
        .drive(isLeft || isRight ? seconds / 2 : seconds, (share) => {
          const passed = pace(share) * (STRIPS + SOFTNESS);
          for (const [i, strip] of strips.entries())
            figure.blend(slot, strip, clamp((i + SOFTNESS - passed) / SOFTNESS, 0, 1));
        })
        .start();
    }
  });

/** Whether a picture belongs to the viewer's left or right side only. */
const sidesOf = (name: string) => [/_l(_|$)/, /_r(_|$)/].map((end) => end.test(name));

/** Lets the chosen option of a make-up task come bit by bit until it is put on: first on the viewer's left, then right. */
export const comeOut = (task: number, seconds: number) =>
  now<ChapterMake>(({ node, headSK, personNode }) => {
    const option = personNode.GetChooseDict(task);
    for (const [slot, name] of Object.entries(personNode.def.changes[task].head ?? {})) {
      const frame = findFrame(`${name}`.replace('#', `${option}`));
      if (!frame) continue;
      const [isLeft, isRight] = sidesOf(frame.name);
      tween(node)
        .wait(isRight ? seconds / 2 : 0)
        .drive(isLeft || isRight ? seconds / 2 : seconds, (share) => headSK.blend(slot, frame, share))
        .call(() => {
          headSK.setPicture(slot, frame);
          headSK.blend(slot, frame, 0);
        })
        .start();
    }
  });

/**
 * The same for looks beside which the old one would show: the new one takes its place from the viewer's left to the right, as
 * far as the tool has come.
 */
export const redraw = (task: number, seconds: number) =>
  now<ChapterMake>(({ node, headSK, personNode }) => {
    const option = personNode.GetChooseDict(task);
    for (const [slot, name] of Object.entries(personNode.def.changes[task].head ?? {})) {
      const old = headSK.getPicture(slot);
      const frame = findFrame(`${name}`.replace('#', `${option}`));
      if (!old || !frame) continue;
      const [going, coming] = [stripsOf(old, FINE), stripsOf(frame, FINE)];
      const draw = (share: number) => {
        for (let i = 0; i < FINE; i++) {
          const drawn = clamp((share * (FINE + SOFTNESS) - i) / SOFTNESS, 0, 1);
          headSK.blend(slot, going[i], 1 - drawn);
          headSK.blend(slot, coming[i], drawn);
        }
      };
      headSK.setPicture(slot, undefined);
      draw(0);
      tween(node)
        .drive(seconds, draw)
        .call(() => {
          headSK.setPicture(slot, frame);
          for (const strip of coming) headSK.blend(slot, strip, 0);
        })
        .start();
    }
  });

/** Takes off what is only tried on: she looks as the care before the task has left her. */
export const plain = (task: number) =>
  now<ChapterMake>(({ headSK, personNode: { def } }) => {
    const before: Look = { ...def.before.head };
    for (const [other, { head }] of Object.entries(def.changes)) if (Number(other) < task) Object.assign(before, head);
    const slots = Object.keys(def.changes[task].head ?? {}).filter((slot) => slot in before);
    wear(headSK, Object.fromEntries(slots.map((slot) => [slot, before[slot]])));
  });

export const closeEyes = now<ChapterMake>(({ personNode }) => personNode.CloseEye());
export const openEyes = now<ChapterMake>(({ personNode }) => personNode.OpenEye());

/** The played task's change. */
export const changed = now<ChapterMake>((make) => {
  make.personNode.ChangeDress(TaskData.Instance.cTaskID);
  make.RefreshHair();
});

/** The step is done; the story goes on from here. */
const stepDone = now(() => events.emit('OnTaskBtnCLick'));

/** She sees what a tool has done for her, and its step is done. */
export const seen = (heard: SoundName = 'change'): Work => [openEyes, stepDone, sound(heard)];
export const finish = (heard?: SoundName): Work => [changed, ...seen(heard)];

/** Her head gives way a little where it is touched, and comes back. */
export const giveWay = (x: number) =>
  now<ChapterMake>(({ figureNode, headPosNode }) => {
    tween(figureNode)
      .to(0.1, { angle: x < headPosNode.x ? -0.8 : 0.8 }, 'sineOut')
      .to(0.35, { angle: 0 }, 'backOut')
      .start();
  });

// ---- the hand ----

/** Carries a tool to a place. It leans into the way and swings upright as it arrives. */
export const moveTo =
  (name: string, seconds: number, [x, y]: Place): Act<ChapterMake> =>
  (make, next) => {
    const tool = prop(make, name);
    const { angle } = tool;
    const lean = Math.max(-12, Math.min(12, (tool.x - x) / 12));
    tween(tool)
      .to(seconds * 0.4, { angle: angle + lean }, 'sineOut')
      .to(seconds * 0.6, { angle }, 'backOut')
      .start();
    move(name, seconds, { x, y }, 'quadInOut')(make, next);
  };

/** A soft push, as of a finger, under which her head gives way. */
export const press = (name: string, seconds = 0.3) =>
  now<ChapterMake>((make) => {
    const tool = prop(make, name);
    giveWay(tool.x)(make, () => {});
    tween(tool)
      .to(seconds * 0.4, { squeeze: 0.88 }, 'quadOut')
      .to(seconds * 0.6, { squeeze: 1 }, 'backOut')
      .start();
  });

/** Puts a tool back on the table while the story goes on. */
export const putAway = (name: string) =>
  now<ChapterMake>((make) => {
    const tool = prop(make, name);
    tween(tool)
      .to(0.12, { y: tool.y + 14 }, 'sineOut')
      .to(0.28, { y: tool.y - 190, opacity: 0 }, 'quadIn')
      .call(() => {
        tool.active = false;
      })
      .start();
  });

// ---- what a tool leaves behind ----

/** Little lights where something has just become better. */
export const gleam = ([x, y]: Place) =>
  now<ChapterMake>((make) => {
    prop(make, 'gleam').setPosition(x, y);
    burst(make, 'gleam');
  });
const burst = (make: ChapterMake, name: string) => prop(make, name).getComponent(Particles)!.restart();

/** "light" or "lather" hides her hair; what follows happens behind it. */
export const veil = (name: 'light' | 'lather'): Work => [now((make) => burst(make, name)), wait(0.3)];

/** Foam or cream swells up where the tool has just rubbed. */
export const swell = (name: string, seconds: number) =>
  meanwhile(
    put(name, { active: true, opacity: 0, scale: 0.3 }),
    move(name, seconds, { opacity: 255, scale: 1.08 }, 'backOut'),
    move(name, 0.25, { scale: 1 }, 'sineInOut'),
  );

/** The picture of closed scissors is named like that of open ones, with this behind it. */
const SHUT = 'Shut';

/** Scissors open and close twice. */
export function snip(name: string): Work {
  const turn = (isShut: boolean) =>
    now<ChapterMake>((make) => {
      const sprite = prop(make, name).getComponent(Sprite)!;
      sprite.picture = sprite.picture.replace(SHUT, '') + (isShut ? SHUT : '');
    });
  return [sound('cut'), ...repeat(2, turn(true), wait(0.09), turn(false), wait(0.09))];
}

/** There nobody sees what has fallen, on phones of any height. */
const BELOW = -1000;

/** Locks of the old hair jump off the blades and tumble down, each on a way of its own. */
export const lose = (paths: readonly string[], [x, y]: Place, scale = { x: 0.7, y: 0.5 }) =>
  now<ChapterMake>((make) => {
    const side = x < make.headPosNode.x ? -1 : 1;
    paths.forEach((path, i) => {
      const lock = prop(make, path);
      const [start, far, size] = [x - side * i * 16, side * (i ? 14 : 110), 1 - i * 0.2];
      const look = { angle: side * (12 - i * 30), scaleX: side * scale.x * size, scaleY: scale.y * size };
      assign(lock, { x: start, y: y - i * 20, opacity: 255, active: true, ...look });
      tween(lock)
        .to(0.2, { x: start + far * 0.4, y: y + 20 - i * 30, angle: side * (40 - i * 90) }, 'sineOut')
        .to(1 + i * 0.16, { x: start + far, y: BELOW, angle: side * (i ? -190 : 230) }, 'quadIn')
        .call(() => {
          lock.opacity = 0;
        })
        .start();
    });
  });

/** Hands that nobody sees rub the foam in. */
export const rub = (foam: string, count: number, times: number): Work => [
  now((make) => {
    const sway = tween(make.figureNode).to(0.2, { angle: 0.6 }, 'sineInOut').to(0.2, { angle: -0.6 }, 'sineInOut');
    tween(make.figureNode).repeat(times, sway).to(0.2, { angle: 0 }, 'sineInOut').start();
  }),
  ...Array.from({ length: count }, (_, i) => {
    const [wide, high] = i % 2 ? [1.06, 0.95] : [0.95, 1.06];
    return meanwhile(
      ...repeat(
        times,
        move(`${foam}/${i + 1}`, 0.2, { scaleX: wide, scaleY: high }, 'sineInOut'),
        move(`${foam}/${i + 1}`, 0.2, { scaleX: 1, scaleY: 1 }, 'sineInOut'),
      ),
    );
  }),
];
