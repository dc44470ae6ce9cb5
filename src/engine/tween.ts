import { type Ease, easings } from './easing';
import { guarded } from './system';

/** Numbers of the target to reach, or with `by` to add. */
export type Values<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

export type Curve = Ease | ((progress: number) => number);

/** A running piece of a tween: takes the seconds that have passed and gives back those it did not need. */
interface Run {
  step(seconds: number): number | undefined;
}

/** Builds a run afresh each time, so that a tween can repeat and be started on several targets. */
type Step = (target: object) => Run;

type Write = (target: Record<string, number>, value: number) => void;

/** Written out, since a property that is named in the code is found many times faster than one by its name in a text. */
const WRITE: Record<string, Write | undefined> = {
  x: (target, value) => {
    target.x = value;
  },
  y: (target, value) => {
    target.y = value;
  },
  scale: (target, value) => {
    target.scale = value;
  },
  angle: (target, value) => {
    target.angle = value;
  },
  opacity: (target, value) => {
    target.opacity = value;
  },
};

/** A property on its way. */
interface Way {
  write: Write;
  start: number;
  length: number;
  /** Another tween has taken hold of the property. */
  isLeft: boolean;
}

/** For each target the ways that its properties took last. */
const ways = new WeakMap<object, Map<string, Way>>();

interface Active {
  target: object;
  run: Run;
  tween: Tween<object>;
  isOver: boolean;
}

let active: Active[] = [];
let isAnyOver = false;

/** What is over leaves the list with the next frame, so that nothing moves in it while it is gone through. */
function end(isEnding: (entry: Active) => boolean) {
  for (const entry of active) entry.isOver ||= isEnding(entry);
  isAnyOver = true;
}

/**
 * A chain of changes to one object's numbers: `tween(box).to(0.3, { scale: 1 }, 'backOut').call(done).start()`.
 * Callbacks run in the frame step that ends the piece before them. The tweens of a node end with it, silently,
 * and rest while it is inactive.
 */
export class Tween<T extends object> {
  private readonly steps: Step[] = [];

  constructor(private readonly target: T) {}

  to(seconds: number, values: Values<T>, curve: Curve = 'linear') {
    return this.push((target) => change(target, seconds, values as Values<object>, curve, false));
  }

  by(seconds: number, values: Values<T>, curve: Curve = 'linear') {
    return this.push((target) => change(target, seconds, values as Values<object>, curve, true));
  }

  /** Calls back each frame with the eased progress, for paths and other things that are no plain number. */
  drive(seconds: number, apply: (progress: number, target: T) => void, curve: Curve = 'linear') {
    return this.push((target) => driven(seconds, curve, (progress) => apply(progress, target as T)));
  }

  wait(seconds: number) {
    return this.push(() => driven(seconds, 'linear', () => {}));
  }

  call(callback: () => void) {
    return this.push(() => ({
      step(seconds) {
        guarded(callback);
        return seconds;
      },
    }));
  }

  /** Runs whole tweens side by side and goes on when the last has ended. */
  together(...tweens: Tween<T>[]) {
    return this.push((target) => {
      const runs = tweens.map((each) => sequence(each.steps, target));
      return {
        step(seconds) {
          let rest = seconds;
          // Those that go on move up, without a new list in each frame.
          let going = 0;
          for (const run of runs) {
            const left = run.step(seconds);
            if (left === undefined) runs[going++] = run;
            else rest = Math.min(rest, left);
          }
          runs.length = going;
          return going ? undefined : rest;
        },
      };
    });
  }

  /** Another tween's steps, once or several times. */
  repeat(times: number, inner: Tween<T>) {
    return this.push((target) => {
      let count = 0;
      let run = sequence(inner.steps, target);
      return {
        step(seconds) {
          let rest: number | undefined = seconds;
          while (count < times) {
            const before: number = rest;
            rest = run.step(rest);
            if (rest === undefined) return undefined;
            count++;
            run = sequence(inner.steps, target);
            // A round that takes no time may run once a frame, or it would never end.
            if (rest === before && times === Number.POSITIVE_INFINITY) return undefined;
          }
          return rest;
        },
      };
    });
  }

  forever(inner: Tween<T>) {
    return this.repeat(Number.POSITIVE_INFINITY, inner);
  }

  /** Starts the tween, on another target if one is given; it can be started any number of times. */
  start(target: T = this.target) {
    const run = sequence(this.steps, target);
    active.push({ target, run, tween: this as unknown as Tween<object>, isOver: false });
    return this;
  }

  stop() {
    end((entry) => entry.tween === (this as unknown));
  }

  private push(step: Step) {
    this.steps.push(step);
    return this;
  }
}

export const tween = <T extends object>(target: T) => new Tween(target);

/** Stops every tween of the object. */
export function stopTweens(target: object) {
  end((entry) => entry.target === target);
}

/** Advances all tweens by one frame. Those started meanwhile begin with the next. */
export function stepTweens(seconds: number) {
  if (isAnyOver) active = active.filter((entry) => !entry.isOver);
  isAnyOver = false;
  const count = active.length;
  for (let i = 0; i < count; i++) {
    const entry = active[i];
    const { isValid = true, isLive = true } = entry.target as { isValid?: boolean; isLive?: boolean };
    // One of those before it may have stopped it in this very frame.
    if (entry.isOver || (isValid && !isLive)) continue;
    if (!isValid || entry.run.step(seconds) !== undefined) entry.isOver = isAnyOver = true;
  }
}

function sequence(steps: Step[], target: object): Run {
  let index = 0;
  let run: Run | undefined;
  return {
    step(seconds) {
      let rest: number | undefined = seconds;
      while (index < steps.length) {
        run ??= steps[index](target);
        rest = run.step(rest);
        if (rest === undefined) return undefined;
        run = undefined;
        index++;
      }
      return rest;
    },
  };
}

const easeOf = (curve: Curve) => (typeof curve === 'function' ? curve : easings[curve]);

function driven(seconds: number, curve: Curve, apply: (progress: number) => void): Run {
  const ease = easeOf(curve);
  let passed = 0;
  return {
    step(frame) {
      passed += frame;
      const done = passed >= seconds;
      apply(done ? 1 : ease(passed / seconds));
      return done ? passed - seconds : undefined;
    },
  };
}

function change(target: object, seconds: number, values: Values<object>, curve: Curve, relative: boolean): Run {
  const numbers = target as Record<string, number>;
  const latest = ways.get(target) ?? new Map<string, Way>();
  ways.set(target, latest);
  const own = Object.entries(values as Record<string, number>).map(([name, end]) => {
    const start = numbers[name];
    const write: Write =
      WRITE[name] ??
      ((target, value) => {
        target[name] = value;
      });
    const way = { write, start, length: relative ? end : end - start, isLeft: false };
    const before = latest.get(name);
    if (before) before.isLeft = true;
    latest.set(name, way);
    return way;
  });
  const ease = easeOf(curve);
  let passed = 0;
  // As `driven` does, without a further call for each of the many tweens in each frame.
  return {
    step(frame) {
      passed += frame;
      const isDone = passed >= seconds;
      const progress = isDone ? 1 : ease(passed / seconds);
      for (let i = 0; i < own.length; i++) {
        const { write, start, length, isLeft } = own[i];
        if (!isLeft) write(numbers, start + length * progress);
      }
      return isDone ? passed - seconds : undefined;
    },
  };
}
