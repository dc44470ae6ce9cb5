import { CHEST, withinHome } from '../../../art/room/layout';
import { assign, events, Mask, type Node, Sprite, screen, tween, type Values } from '../../engine';
import { ShotShow } from '../common/ShotShow';
import { Gift, isDue } from '../DataMgr/gifts';
import { TaskData } from '../DataMgr/TaskData';
import { PageMgr } from '../UI/PageMgr';
import { takePortrait } from '../UI/portraits';
import { TopInfo } from '../UI/TopInfo';
import { type Act, hide, meanwhile, move, now, play, prop, put, type Stage, show, sound, wait } from './acts';
import { WIPE } from './ChapterDef';
import type { ChapterGame } from './ChapterGame';
import { ShowProp } from './ShowProp';
import { emit } from './stepActs';

/** She is its star, as large as her home allows. Behind her head is something calm of it. */
export interface Photo {
  /** The home's view. */
  home: { x: number; y: number; scale: number };
  /** Where she stands, from the photo's middle; if left out, where she is already. */
  at?: number;
  /** Where her feet are, if they need more room. */
  feet?: number;
  /** Where her head ends, if she would be too large for her home. */
  top?: number;
}

/** What differs between the chapters' final shows. */
export interface ShowDef {
  /** Where the light that wipes away the old room ends. */
  wipeEnd: { x: number; y: number };
  /** How she stands on the stage, and later in her room: the stage is built up where she steps down from it. */
  onStage: { y: number; scale: number };
  inRoom: { x: number; y: number; scale: number };
  /** The photo that players share. She walks to where it is taken. */
  photo: Photo;
  /** Meanwhile the view moves to this, so that the player sees her before the finished home. */
  wholeHome?: Values<Node>;
  /** What prepares her home while the stage still hides it. */
  behindStage?: Act<ChapterGame>;
  /** What else happens there before the view draws back. */
  atHome?: Act<ChapterGame>;
  /** Her way from the stage to the photo, where it isn't straight. */
  way?: readonly Act<ChapterGame>[];
  cheer: string;
  /** How she is glad at home, if otherwise. */
  cheerAtHome?: string;
  walk?: string;
}

/** The light waits beyond the upper right corner. */
const CORNER = { x: 630, y: 830 };
const LIGHTS = ['1', '2', '3', '4'].map((light) => `house/house/showBG/${light}`);
/** The set, behind her and before her. */
const SET = ['house/house/showBG', 'house/house/showFront'];
/** So much nearer is the room's view while she is on the stage. */
export const STAGE_SCALE = 1.5;
/** What the light wipes away on its way from corner to corner. */
export const WIPE_WIDTH = 2 * CORNER.x;

type ShowAct = Act<ChapterGame>;

/** Uncovers or covers a picture. */
const wipe =
  (path: string, seconds: number, fillRange: number): Act<Stage> =>
  (stage, next) =>
    void tween(prop(stage, path).getComponent(Sprite)!).to(seconds, { fillRange }).call(next).start();

const reveal = (path: string) => put(path, { opacity: 255 });
const conceal = (path: string) => put(path, { opacity: 0 });

/** Between these heights the photo shows her, from the screen's middle. */
const PHOTO_TOP = 475;
const PHOTO_FEET = -490;
/** However short her hair is. */
const LARGEST = 0.92;

/** The camera comes as near as the photo wants it, but sees no more than the home. */
const comeNear =
  ({ home }: Photo): ShowAct =>
  ({ houseNode, def }, next) =>
    void tween(houseNode)
      .to(1.2, withinHome(def.plan, home, screen.size), 'quadInOut')
      .call(next)
      .start();

/** She walks to where the photo will show her. */
const walkToPhoto =
  (seconds: number, { home, at, feet = PHOTO_FEET, top = PHOTO_TOP }: Photo): ShowAct =>
  ({ houseDress: { modelNode }, def }, next) => {
    if (at === undefined) return next();
    const size = Math.min((top - feet) / (CHEST + modelNode.top), LARGEST);
    const { x, y, scale } = withinHome(def.plan, home, screen.size);
    const place = { x: (at - x) / scale, y: (feet + CHEST * size - y) / scale, scale: size / scale };
    tween(modelNode.node).to(seconds, place).call(next).start();
  };

const toRoom: ShowAct[] = [
  now((game) => game.ShowHouse()),
  emit('onCanHouseDrag', false),
  now((game) => game.ShowHouseItem(false)),
];

/**
 * The old room is wiped away, she steps onto a stage, and then into her new room. It runs by itself: the buttons stay
 * hidden until the gift at its end. Who has taken that and comes back for the likes sees only how the photo is taken.
 */
export const finalShow = ({
  wipeEnd,
  onStage,
  inRoom,
  photo,
  wholeHome,
  behindStage,
  atHome,
  way = [],
  cheer,
  cheerAtHome = cheer,
  walk = 't_1walk',
}: ShowDef): ShowAct[] => {
  const her = (run: (person: ChapterGame['makePerson']) => void): ShowAct =>
    now(({ houseDress }) => run(houseDress.modelNode));
  const moveHer =
    (seconds: number, values: Values<Node>): ShowAct =>
    ({ houseDress }, next) =>
      void tween(houseDress.modelNode.node).to(seconds, values).call(next).start();
  const stageShow: ShowAct[] = [
    now((game) => {
      for (const path of SET) screen.prepare(prop(game, path));
    }),
    put('house', { scale: 0.8 }),
    now((game) => {
      prop(game, 'house/house1').getComponent(Sprite)!.picture = `room${game.def.chapter}_before`;
    }),
    reveal('house/house1'),
    her(({ node }) => {
      node.opacity = 0;
    }),
    // The old picture's edge stays within the light, wherever that ends.
    meanwhile<ChapterGame>((game, next) => {
      const { width } = prop(game, 'house/house1');
      wipe('house/house1', 3, 0.5 + wipeEnd.x / width)(game, next);
    }),
    show('house/showpart2'),
    move('house/showpart2', 3, wipeEnd),

    // As she was. The camera comes as near as she will stand on the stage.
    now((game) => {
      game.ShowDress();
      game.dressChoose.active = false;
      game.dressPerson.InitPerson();
    }),
    conceal('house/house1'),
    put('house/showpart2', { ...CORNER, active: false }),
    (game, next) => {
      const { y, scale } = game.dressPerson.node;
      const nearer = (STAGE_SCALE * onStage.scale) / scale;
      move('dressup', 1, { y: STAGE_SCALE * onStage.y - y * nearer, scale: nearer }, 'quadInOut')(game, next);
    },

    // The new one stands on the stage behind the old one, and light wipes the old one away.
    ...toRoom,
    now(({ dressNode, dressBGNode }) => {
      dressNode.opacity = 255;
      dressBGNode.active = true;
      dressNode.find('view')!.getComponent(Mask)!.enabled = true;
    }),
    put('house', { scale: STAGE_SCALE }),
    put('house/house', { x: -inRoom.x }),
    ...SET.map((path) => put(path, { x: inRoom.x, opacity: 255 })),
    now(({ dressPerson, houseDress: { modelNode } }) => {
      assign(modelNode.node, { ...onStage, x: inRoom.x, opacity: 255 });
      modelNode.PlayAnim(dressPerson.idle, true);
      modelNode.CloseEye();
    }),
    show('dressup/showpart2'),
    meanwhile(move('dressup/showpart2', 2, { x: WIPE })),
    move('dressup/view', 2, { anchorX: -0.5 }),
    now(({ dressNode, dressBGNode }) => {
      dressNode.opacity = 0;
      dressBGNode.active = false;
      dressNode.find('view')!.getComponent(Mask)!.enabled = false;
    }),
    put('dressup', { y: 0, scale: 1 }),
    hide('dressup/showpart2'),

    // She opens her eyes, and can hardly believe it.
    wait(0.3),
    her((person) => person.OpenEye()),
    now((game) => game.PlayPart(2, game.houseDress.modelNode.node)),
    wait(1.1),
    her((person) => person.PlayAnimByNameOnce(cheer)),
    sound('success2'),
    ...LIGHTS.map((light) => meanwhile<ChapterGame>(move(light, 0.3, { angle: -20, opacity: 255 }))),
    now((game) => {
      for (const path of SET) for (const thing of prop(game, path).walk()) thing.getComponent(ShowProp)?.wake();
    }),
    show('house/showpart1'),
    meanwhile(move('house/showpart1', 2, { x: 496, y: 721 })),
    wait(2.5),

    // In her room
    ...(behindStage ? [behindStage] : []),
    ...LIGHTS.map((light) => meanwhile<ChapterGame>(move(light, 0.3, { opacity: 0 }))),
    show('house/showpart2'),
    meanwhile(move('house/showpart2', 2, { x: -CORNER.x, y: -CORNER.y })),
    // Its edge stays under the light.
    ...SET.map((path) => meanwhile<ChapterGame>(move(path, 2, { anchorX: 1.5 }))),
    wait(2),
  ];
  const comeBack: ShowAct[] = [her(({ node }) => assign(node, inRoom)), ...(behindStage ? [behindStage] : [])];
  return [
    ...toRoom,
    now(({ gameUI }) => gameUI.showTaskBtn(false)),
    (game, next) => play(game, isDue(Gift.ChapterEnd) ? stageShow : comeBack, next),
    hide('house/showpart1'),
    hide('house/showpart2'),
    meanwhile(move('house', 1, { x: 0, y: 0, scale: 1 }, 'quadInOut')),
    meanwhile(move('house/house', 1, { x: 0 }, 'quadInOut')),
    moveHer(1, inRoom),
    ...SET.map(hide),
    sound('success2end'),
    her((person) => person.PlayAnim(walk, true)),
    ...(atHome ? [atHome] : []),
    ...(wholeHome ? [meanwhile<ChapterGame>(move('house', 1, wholeHome, 'quadInOut'))] : []),
    ...way,
    walkToPhoto(1.4, photo),
    her((person) => {
      person.PlayAnimByNameOnce(cheerAtHome);
      person.OpenEye();
    }),
    meanwhile(comeNear(photo)),
    // Her eyes open only now.
    wait(1.4),
    now(({ gameUI, houseDress }) => {
      gameUI.topUI.findComponent(ShotShow)?.GetShotSprite();
      takePortrait(houseDress.modelNode);
    }),
    wait(0.6),
    now((game) => {
      const tasks = TaskData.Instance;
      if (TopInfo.Instance) TopInfo.Instance.node.opacity = 255;
      tasks.SetShowSeen();
      if (isDue(Gift.ChapterEnd)) PageMgr.Instance.ShowGiftPage(Gift.ChapterEnd);
      else PageMgr.Instance.ShowHeartPage();
      tasks.RefreshTaskData();
      if (tasks.cStoryID <= tasks.MaxLevel) return;
      // After the last chapter the player stays here.
      events.emit('onShowTaskBtn', true);
      game.ShowHousePerson();
    }),
  ];
};
