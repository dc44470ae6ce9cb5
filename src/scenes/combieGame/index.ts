import { assign, component, type Node, node } from '../../engine';
import { CombieGame } from '../../game/combieGame/CombieGame';
import { CombieUI } from '../../game/combieGame/CombieUI';
import { MergeGuide } from '../../game/combieGame/ui/MergeGuide';
import { Pointer } from '../../game/combieGame/ui/Pointer';
import { TopInfo } from '../../game/UI/TopInfo';
import { canvasScene } from '../canvas';
import { Cover, picture, sideButton, surface, textButton } from '../kit';
import { currencyBar } from '../parts/currencyBar';
import { guideOverlay } from '../parts/guideOverlay';
import { slidingTip } from '../parts/slidingTip';
import { doubleAwardBox, heartBox } from './awards';
import { FRAME, frontY, mergeBoard } from './board';
import { BAR, itemBar, soldBox } from './itemBar';
import { ORDERS_HEIGHT, orderList } from './orders';
import { storageBox, storageStrip, TRAY } from './storage';

/** How far the currency bar reaches down, and the room between the parts. */
const TOP = 118;
const GAP = 6;
const NEEDED = TOP + ORDERS_HEIGHT + FRAME.height + BAR.height + TRAY.height + 5 * GAP;

/** The merge game: orders above, the board, the selected item and the storage below it. */
export function combieGame(): Node {
  const game = new CombieGame();
  const ui = new CombieUI();
  const { board, front } = mergeBoard(game);
  const orders = orderList();
  const bar = itemBar();
  const { strip, view, range } = storageStrip(game);
  const storage = storageBox(game, strip);
  const double = doubleAwardBox();
  const hearts = heartBox();
  const tip = slidingTip();
  const tool = guideOverlay(tip.node);
  const icon = picture('icon', 'finger2', { scale: 0.62 });
  const pointer = component(Pointer, { icon });
  node('finger', { active: false }, pointer, icon);
  const guide = component(MergeGuide, { combieGame: game, orders, guideTool: tool, pointer, tip });

  game.combieUI = ui;
  game.storageRange = range;
  assign(orders, { combieGame: game, guide, storage: strip });
  assign(bar, { combieGame: game, guide });
  assign(ui, {
    combieGame: game,
    itemBar: bar,
    orders,
    storage: strip,
    guide,
    doubleAwardBox: double.awards,
    heartBox: hearts,
    leastHeight: NEEDED,
  });
  const shop = sideButton('storeBtn', 'shop', '商店', { x: 232, y: 4, scale: 0.88 }, () => ui.onClick_storeBtn());
  ui.storeTip = shop.find('dot')!;
  const bottom = surface(
    'bottom',
    'storage_tray',
    TRAY,
    sideButton('storageBtn', 'backpack', '仓库', { x: -314, y: 4, scale: 0.88 }, () =>
      storage.box.onClick_showStorage(),
    ),
    view,
    shop,
    sideButton('quitBtn', 'house', '返回', { x: 318, y: 4, scale: 0.88 }, () => ui.onClick_quit()),
    strip.fullTip,
  );

  ui.placeParts = (height) => {
    const spare = height - NEEDED;
    let y = height / 2 - TOP - spare * 0.5;
    const place = (part: Node, size: number) => {
      part.y = y - size / 2;
      y -= size + GAP;
    };
    place(orders.node, ORDERS_HEIGHT);
    orders.inset = Math.max(GAP, (orders.node.width - BAR.width) / 2);
    orders.arrange();
    // On a turned phone the list would keep its place from the wider screen.
    orders.missionSV.scrollTo({ x: 0 });
    place(board, FRAME.height);
    place(bar.node, BAR.height);
    bottom.y = (TRAY.height - height) / 2 + GAP + Math.min(spare * 0.2, 40);
    front.y = frontY(board.y);
    hearts.node.y = board.y + 250;
    tip.adapt(game.getBoxTop(), height);
  };

  const info = currencyBar({ finger: true });
  const test = { tone: 'cream', y: -90, scale: 0.6, active: false } as const;
  info.add(textButton('New Button', '分享', test, () => info.getComponent(TopInfo)!.onClick_testShare()));

  const scene = canvasScene(
    'combieGame',
    [board],
    [
      orders.node,
      bar.node,
      bottom,
      hearts.node,
      front,
      strip.storageIcon,
      soldBox(bar),
      storage.page,
      double.page,
      info,
      tool.node,
      tip.node,
      pointer.node,
    ],
  );
  scene.add(picture('back', 'merge_back'), 0).addComponent(Cover);
  scene.find('Canvas/Game')!.attach(game);
  const layer = scene.find('Canvas/UI')!;
  layer.attach(ui);
  layer.attach(guide);
  return scene;
}
