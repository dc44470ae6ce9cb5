import { ResourceManager } from '../common/ResourceManager';
import {
  assign,
  type Component,
  director,
  Label,
  type Node,
  type Point,
  screen,
  stopTweens,
  system,
  tween,
} from '../engine';
import { miniGame, wechat } from '../host/miniGames';
import { curvedPath } from './curvedPath';

const DAY = 24 * 60 * 60 * 1000;

export enum DateFormat {
  HMS = 0,
  HM = 1,
  MS = 2,
  H = 3,
  M = 4,
  S = 5,
}

/** How a short message goes. */
export enum MessageType {
  Fade = 0,
  Moveup = 1,
}

/** Seconds after which a platform that does not answer counts as saying no. */
const ANSWER_LIMIT = 60;

/** Below the top of a screen without a platform's own button. */
const MENU_HEIGHT = 100;

/** Small tools of the whole game. */
export class Tools {
  static readonly messageMaxCount = 5;
  private static messages: Node[] = [];

  // Messages and boxes

  /** Shows a short message over everything. While too many are to be seen, a further one is dropped. */
  static showMessage(text: string, style = MessageType.Fade) {
    // Those that went with their scene make room too.
    Tools.messages = Tools.messages.filter((message) => message.isValid);
    if (Tools.messages.length >= Tools.messageMaxCount) return;
    ResourceManager.Instance.loadPrefab('common/message', (make) => {
      const message = make();
      Tools.messages.push(message);
      const label = message.find('txt')?.getComponent(Label);
      if (label) label.text = text;
      director.scene?.add(message);
      const flight = tween(message);
      if (style === MessageType.Fade) flight.wait(1).to(0.5, { opacity: 0 });
      else flight.to(2, { y: message.y + 300, opacity: 0 });
      flight.call(() => message.destroy()).start();
    });
  }

  /** Opens a box. The cover lies over it as long as it moves. */
  static popBox(root: Node, box: Node, cover?: Node, onDone?: () => void) {
    root.scale = 1;
    root.opacity = 255;
    box.scale = 0.6;
    if (cover) cover.active = true;
    stopTweens(box);
    tween(box)
      .to(0.3, { scale: 1.15 }, 'quadIn')
      .to(0.2, { scale: 1 }, 'quadOut')
      .call(() => {
        if (cover) cover.active = false;
        onDone?.();
      })
      .start();
  }

  /** Closes a box. It stays in the scene, unseen, until it is opened again or destroyed. */
  static shrikBox(root: Node, box: Node, cover?: Node, onDone?: () => void) {
    box.scale = 1;
    if (cover) cover.active = true;
    stopTweens(box);
    tween(box)
      .to(0.3, { scale: 0 }, 'quadInOut')
      .call(() => {
        root.scale = 0;
        root.opacity = 0;
        if (cover) cover.active = false;
        onDone?.();
      })
      .start();
  }

  // Places

  /** Where a node stands, as a point of the target's space. */
  static convertNodeToNode(node: Node, target: Node): Point {
    return target.toLocal(node.toWorld());
  }

  /** Gives a node the place and the size at which another one is seen; the factor widens it. */
  static lieOver(node: Node, target: Node, factor = 1) {
    const space = node.parent!;
    const middle = space.toLocal(target.toWorld());
    const corner = space.toLocal(target.toWorld({ x: target.width / 2, y: target.height / 2 }));
    node.setPosition(middle.x, middle.y);
    node.setSize(2 * factor * (corner.x - middle.x), 2 * factor * (corner.y - middle.y));
  }

  /** The edge of a platform's own menu button, from the screen's top in design units: 1 the upper, else the lower. */
  static getWxMenuButtonTop(edge: number) {
    const platform = miniGame();
    if (!platform) return MENU_HEIGHT;
    const button = platform.menuButton();
    return button ? (edge === 1 ? button.top : button.bottom) / screen.scale : 0;
  }

  // Colours

  /** The colour of a text such as "#8F624C". */
  static fromHexColor(hex: string) {
    return Number.parseInt(hex.replace('#', '').slice(0, 6), 16);
  }

  /** Runs once through the rainbow, from red at 0 back to red at 1. */
  static colorCal(t: number) {
    if (!(t >= 0 && t <= 1)) return 0xff0000;
    const channel = (shift: number) => {
      // Full for a third of the way, empty for a third, and between them up or down.
      const place = (((t + shift) % 1) + 1) % 1;
      return Math.round(255 * Math.min(1, Math.max(0, Math.abs(place * 6 - 3) - 1)));
    };
    const [red, blue, green] = [channel(0), channel(-1 / 3), channel(1 / 3)];
    return (red << 16) | (green << 8) | blue;
  }

  // Texts

  static toDateFormat(seconds: number, format: DateFormat, separator = ':') {
    const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
    const h = twoDigits(seconds / 3600);
    const m = twoDigits((seconds / 60) % 60);
    const s = twoDigits(seconds % 60);
    const fields = {
      [DateFormat.HMS]: [h, m, s],
      [DateFormat.HM]: [h, m],
      [DateFormat.MS]: [m, s],
      [DateFormat.H]: [h],
      [DateFormat.M]: [m],
      [DateFormat.S]: [s],
    };
    return fields[format].join(separator);
  }

  static limitTxtLen(text: string, max: number) {
    return text.length > max ? `${text.slice(0, max)}...` : text;
  }

  /** Large numbers as 1.50K, 2.00M and so on. */
  static numberToCountUnit(n: number, digits = 2) {
    const index = ['K', 'M', 'G', 'T', 'P', 'E'].findLastIndex((_, i) => n > 1000 ** (i + 1));
    return (n / 1000 ** (index + 1)).toFixed(digits) + ('KMGTPE'[index] ?? '');
  }

  // Time

  static getDateSpanSeconds(from: Date, to: Date) {
    return (to.getTime() - from.getTime()) / 1000;
  }

  /**
   * Days from one date to another, a day beginning at the given hour. It has a fraction where the clocks were
   * changed in between.
   */
  static getDateSpan(from: Date, to: Date, hour: number) {
    const dayOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), hour).getTime();
    const span = (dayOf(to) - dayOf(from)) / DAY;
    if (from.getHours() < hour && to.getHours() > hour) return span + 1;
    if (from.getHours() > hour && to.getHours() < hour) return span - 1;
    return span;
  }

  /**
   * Whether what the player has once a day, and had on one date, is used up on another. A clock that is a day behind
   * for a moment must not open the day anew; one that was years ahead must not shut it.
   */
  static isDayUsed(from: Date, to: Date, hour: number) {
    const days = Math.round(Tools.getDateSpan(from, to, hour));
    return days === 0 || days === -1;
  }

  // Chance

  /** Draws one index; a weight twice as high comes twice as often. -1 if there are none. */
  static randomFromProperty(weights: number[]) {
    const drawn = system.random() * weights.reduce((sum, weight) => sum + weight, 0);
    let sum = 0;
    return weights.findIndex((weight) => {
      sum += weight;
      return sum >= drawn;
    });
  }

  /** Draws different indexes; as many as have a weight, if more are asked for. */
  static randomArrFromProperty(weights: number[], count = 1) {
    const left = [...weights.keys()].filter((index) => weights[index] > 0);
    const drawn: number[] = [];
    while (drawn.length < count && left.length) {
      const place = Tools.randomFromProperty(left.map((index) => weights[index]));
      drawn.push(...left.splice(place, 1));
    }
    return drawn;
  }

  // Platforms

  /** Asks the player on WeChat for a right, if need be by way of the settings. Tells whether it is granted. */
  static async getWxAuth(scope: string, text: string) {
    const platform = wechat();
    if (!platform) return false;
    try {
      if (await answer((done) => platform.isGranted(scope, done))) return true;
      if (await answer((done) => platform.authorize(scope, done))) return true;
      if (!(await answer((done) => platform.showNotice('授权', text, done)))) return false;
      return await answer((done) => platform.openSettings(scope, done));
    } catch (error) {
      system.reportError(error);
      return false;
    }
  }

  // Effects and work in the background

  /** Lets copies of an icon burst out of one node and fly to another. */
  static awardIconEffect(icon: () => Node, from: Node, to: Node, count = 5, onDone?: () => void) {
    const [start, end] = [from.toWorld(), to.toWorld()];
    const offset = () => (30 + 30 * system.random()) * (system.random() < 0.5 ? -1 : 1);
    for (let i = 1; i <= count; i++) {
      const copy = director.scene!.add(icon());
      assign(copy, { ...start, scale: 0, active: true });
      const bend = { x: (start.x + end.x) / 2 - 250 + Math.floor(500 * system.random()), y: (start.y + end.y) / 2 };
      tween(copy)
        .wait(0.1 * i)
        .to(0.6, { scale: 1, x: start.x + offset(), y: start.y + offset() }, 'cubicOut')
        .call(() => {
          const path = curvedPath({ x: copy.x, y: copy.y }, bend, end);
          tween(copy).to(0.5, { scale: 0.5 }, 'cubicIn').start();
          tween(copy)
            .drive(0.8, (t) => assign(copy, path(t)))
            .call(() => {
              copy.destroy();
              if (i === count) onDone?.();
            })
            .start();
        })
        .start();
    }
  }

  /** Does long work in pieces, each frame for so many milliseconds. */
  static framingLoad(steps: Iterator<unknown>, budget: number, component: Component) {
    const begin = system.now();
    while (system.now() - begin <= budget) if (steps.next().done) return;
    component.scheduleOnce(() => Tools.framingLoad(steps, budget, component));
  }
}

/** Waits for a platform's callback, but not for ever. */
function answer(ask: (done: (isYes: boolean) => void) => void) {
  return new Promise<boolean>((resolve) => {
    ask(resolve);
    tween({})
      .wait(ANSWER_LIMIT)
      .call(() => resolve(false))
      .start();
  });
}
