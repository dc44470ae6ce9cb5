import { BIManager, PointType } from '../../../common/BIManager';
import {
  assign,
  Component,
  clamp,
  distance,
  type Node,
  node,
  type Point,
  SCREEN_RESIZED,
  tween,
} from '../../../engine';
import { DataManager } from '../../DataMgr/DataManager';
import { liftOf, RESTING } from '../board/BlockItem';
import { createBlock } from '../board/GridItem';
import { BOARD, cellsOf, getGridPos, PITCH, span } from '../board/places';
import type { GridGame } from '../GridGame';
import type { Place } from '../rules/blocks';
import { GirdType } from '../rules/kinds';
import { openLesson } from '../rules/levels';

interface Lesson {
  text: string;
  /** The board; a # is a block. */
  rows: string;
  /** The blocks that wait: their place, type and turn. */
  ready: [slot: number, type: number, turn?: number][];
  /** What is lit on the board, from its upper left cell on. Without it, all down to the blocks that wait. */
  area?: { cell: number; width: number; height: number };
}

/** In all but the last one, the block in the middle clears the whole board. */
const lessons: Lesson[] = [
  {
    text: '拖动方块到横排空格处看看',
    rows: '......... ......... ......... ......... ####.#### ......... ......... ......... .........',
    ready: [[1, 1]],
    area: { cell: 36, width: 9, height: 1 },
  },
  {
    text: '拖动方块到竖排空格处看看',
    rows: '..#...... ..#...... ..#...... ..#...... ......... ......... ......... ..#...... ..#......',
    ready: [[1, 6, 0]],
    area: { cell: 2, width: 1, height: 9 },
  },
  {
    text: '拖动方块到3ｘ3九宫格空格处看看',
    rows: '......... ......... ......... ....##... ....##... .....#... ......... ......... .........',
    ready: [[1, 11, 0]],
    area: { cell: 30, width: 3, height: 3 },
  },
  {
    text: '连消赢得更多分数奖励',
    rows: '....##... ....##... ....##... ...##.... ####..### ####.#### ....##... ....##... ....##...',
    ready: [[1, 7, 1]],
    area: { cell: 31, width: 2, height: 3 },
  },
  {
    text: '当没有足够的空格来放方块，游戏结束。',
    rows: '######..# .##.##### ..####..# #####.### .#.#####. ####.#### .#.#.#.#. .#.#####. ##.###.#.',
    ready: [
      [0, 13],
      [1, 14],
      [2, 15],
    ],
  },
];

/** Between a lesson's right move and the next lesson, while the lines burst. */
const BETWEEN = 1.5;
/** The last lesson is to be read before a tap ends it. */
const READING = 1;
const WIDTH = 750;
const HINT = { dim: 30, bright: 95, seconds: 0.6 };
/** The block has its full size and height once the hand has gone so far with it. */
const CARRIED = { opacity: 220, rise: 60 };
/** It lies in the gap only for a moment, and fades: the lesson would look solved. */
const SOLVED = { seconds: 0.3, fade: 0.1 };

const report = (type: PointType, step: number) => BIManager.Instance.BILeveldata(type, String(3003 + step), true);

/** The five lessons that come before a new player's first level. Its node is the part of the board that is lit. */
export class FirstGuide extends Component {
  game!: GridGame;
  /** The lesson that is shown, from 1 on. */
  guideProgress = 0;
  /** Where the lesson's block belongs. */
  private goal?: Place;
  /** The block in the hand that shows the way, where that ends, and how long it has been there. */
  private carried?: Node;
  private end?: Node;
  private rested = 0;
  /** The right move has been made. */
  private isPassed = false;

  onLoad() {
    // The parts of the scene take their new places first.
    this.listen(SCREEN_RESIZED, () => this.scheduleOnce(this.adapt));
  }

  /** What is lit on the board goes with it. */
  private adapt() {
    if (this.game.isFirstGuide && !this.lesson.area) this.coverAll();
  }

  private get lesson() {
    return lessons[this.guideProgress - 1];
  }

  firstGuideFunc(step: number) {
    const { game } = this;
    this.guideProgress = step;
    const { rows, ready, area } = this.lesson;
    const cells = rows.replaceAll(' ', '');
    const round = openLesson([...cells].flatMap((sign, cell) => (sign === '#' ? [cell] : [])));
    for (const [slot, type, turn] of ready) round.setReadyBlock(slot, type, turn);
    this.isPassed = false;
    game.isFirstGuide = true;
    game.begin(round);
    this.goal = area && round.ready[1]!.shape.places.find((place) => this.isRight(1, place));
    game.gridUI.setGuideBtn(true);
    report(PointType.levelStart, step);
    this.show();
    if (!area) this.scheduleOnce(this.awaitTap, READING);
  }

  /** Lights what the lesson is about, and points at it. */
  private show() {
    const { game, node } = this;
    if (!game.isFirstGuide || this.isPassed) return;
    const { text, area } = this.lesson;
    this.clear();
    if (!area) {
      this.coverAll();
      return this.firstGuideNode([game.box, game.readyBlocks[0].node.parent!], text);
    }
    node.setSize(span(area.width), span(area.height));
    const { x, y } = getGridPos(area.cell, area.width, area.height);
    node.setPosition(x, y);
    this.firstGuideNode([game.readyBlocks[1].frame, node], text);
    this.showWay();
  }

  private firstGuideNode([first, second]: Node[], text: string) {
    const { gridUI } = this.game;
    gridUI.setTipBox(true, text);
    gridUI.guideTool.guideNode(first, false, undefined, second);
  }

  /** From the board's upper edge to the lower one of the blocks that wait. */
  private coverAll() {
    const { node, game } = this;
    const readys = game.readyBlocks[0].node.parent!;
    const { x, y } = node.parent!.toLocal(readys.toWorld({ x: WIDTH / 2, y: -readys.height / 2 }));
    node.setSize(2 * x, BOARD / 2 - y);
    node.setPosition(0, (BOARD / 2 + y) / 2);
  }

  /**
   * Lets the block shine through where it belongs, and a hand carry it there: it ends as far below as a held block floats
   * above the finger.
   */
  private showWay() {
    const { game, node: area } = this;
    const ready = game.round.ready[1]!;
    const { mat } = ready.shape;
    const goal = getGridPos(this.goal!.corner, mat[0].length, mat.length);
    const place = { x: goal.x - area.x, y: goal.y - area.y };
    const drawn = () => cellsOf(mat).map((cell) => node('cell', cell, createBlock(GirdType.Normal, ready.blockColor)));
    const hint = area.add(node('hint', { ...place, opacity: HINT.dim }, ...drawn()));
    const breath = tween(hint)
      .to(HINT.seconds, { opacity: HINT.bright }, 'sineInOut')
      .to(HINT.seconds, { opacity: HINT.dim }, 'sineInOut');
    tween(hint).forever(breath).start();
    const { guideTool } = game.gridUI;
    this.carried = guideTool.finger.add(node('carried', { opacity: CARRIED.opacity }, ...drawn()), 0);
    this.end = area.add(node('end', { x: place.x, y: place.y - liftOf(ready) }));
    guideTool.fingerGuideDrag(game.readyBlocks[1].frame, this.end);
  }

  /** The carried block leaves its place as it does under a real finger. */
  update(dt: number) {
    const { carried, end, game } = this;
    if (!carried || !end) return;
    const { finger } = game.gridUI.guideTool;
    const { frame, ready } = game.readyBlocks[1];
    if (!ready) return;
    const risen = Math.min(1, distance(finger.toWorld(), frame.toWorld()) / CARRIED.rise);
    this.rested = distance(finger.toWorld(), end.toWorld()) < 1 ? this.rested + dt : 0;
    const left = clamp(1 - (this.rested - SOLVED.seconds) / SOLVED.fade, 0, 1);
    assign(carried, {
      y: risen * liftOf(ready),
      scale: RESTING + (1 - RESTING) * risen,
      opacity: CARRIED.opacity * left,
    });
  }

  private clear() {
    this.node.destroyChildren();
    this.carried?.destroy();
    this.carried = undefined;
  }

  // What the player does

  /** A block is touched. The one of the lesson can be taken; then nothing is in its way any more. */
  onTake() {
    if (this.isPassed || !this.lesson.area) return false;
    this.game.gridUI.guideTool.guideAchieve();
    return true;
  }

  /** Where the block belongs, if it is held so near that its cells touch theirs: who learns may miss a little. */
  catch(corner: Point) {
    return this.goal && distance(corner, getGridPos(this.goal.corner)) < PITCH ? this.goal : undefined;
  }

  /** Only a move that clears the whole board is right. */
  isRight(slot: number, place: Place) {
    const { round } = this.game;
    return round.preview(slot, place).length === round.field.all.length;
  }

  onWrongDrop() {
    this.show();
  }

  onRightDrop() {
    this.isPassed = true;
    this.clear();
    this.game.gridUI.setTipBox(false);
    this.scheduleOnce(this.next, BETWEEN);
  }

  private next() {
    if (!DataManager.Instance.isGuide('first_grid')) report(PointType.levelComplete, this.guideProgress);
    this.firstGuideFunc(this.guideProgress + 1);
  }

  private awaitTap() {
    this.node.events.once('touchend', this.firstGuideEnd, this);
    this.game.gridUI.guideTool.fingerGuideClick(this.node, true);
  }

  /** Begins the first level; also when the player skips the lessons. */
  firstGuideEnd() {
    const { game, node } = this;
    const { gridUI } = game;
    if (!game.isFirstGuide) return;
    this.unscheduleAll();
    node.events.offOwner(this);
    this.clear();
    report(PointType.levelComplete, lessons.length);
    DataManager.Instance.setGuide('first_grid');
    game.isFirstGuide = false;
    gridUI.setTipBox(false);
    gridUI.setTopBottom(true);
    gridUI.guideTool.endGuide();
    gridUI.setGuideBtn(false);
    gridUI.openLevel(1);
  }
}
