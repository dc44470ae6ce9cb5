import { component, Label, type Node, node, Sprite } from '../../engine';
import { DoubleAwardBox } from '../../game/combieGame/ui/DoubleAwardBox';
import { HeartBox } from '../../game/combieGame/ui/HeartBox';
import { GiveupBtn } from '../../game/UI/GiveupBtn';
import { BoxModel } from '../../tools/BoxModel';
import { closeButton, hold, panel, picture, surface, TONE_INK, text, textButton, videoButton } from '../kit';
import { sceneBox } from '../parts/sceneBox';

const labelOf = (made: Node) => made.getComponent(Label)!;

/** Offers to double a large award. */
export function doubleAwardBox(): { awards: DoubleAwardBox; page: Node } {
  const model = component(BoxModel);
  const awards = component(DoubleAwardBox, { box: model });
  const icon = picture('icon', '', { y: 70, scale: 1.7 });
  const count = text('count', '', { x: 90, y: 10, size: 52, weight: 900, outlined: TONE_INK.coral });
  awards.icon = icon.getComponent(Sprite)!;
  awards.count = labelOf(count);
  const watch = { width: 270, x: 145, y: -150 } as const;
  const double = videoButton('doubleBtn', '双倍奖励', watch, () => awards.onClick_doubleAward());
  const giveUp = textButton('giveupBtn', '放 弃', { tone: 'cream', y: -300, scale: 0.8 }, () =>
    awards.onClick_closeDoubleAward(),
  );
  giveUp.addComponent(GiveupBtn);
  const box = panel(
    'box',
    { width: 640, height: 500, title: '幸运奖励' },
    picture('light', 'light', { y: 70, scale: 0.9, colour: 0xffe3a8 }),
    icon,
    count,
    textButton('singleBtn', '单倍奖励', { tone: 'mint', width: 250, x: -145, y: -150 }, () =>
      awards.onClick_singleAward(),
    ),
    double,
    giveUp,
    closeButton({ x: 304, y: 236 }, () => awards.onClick_closeDoubleAward()),
  );
  const page = sceneBox('doubleAwardBox', model, box);
  page.attach(awards);
  return { awards, page };
}

/** The grid puzzle's hearts are collected here; it stands outside the screen's edge until some come. */
export function heartBox(): HeartBox {
  const box = new HeartBox();
  const txt = text('txt', '', { y: 58, size: 36, weight: 900, outlined: TONE_INK.coral, scale: 0 });
  const level = text('level', '', { width: 50, height: 30, size: 24, weight: 900 });
  box.txt = labelOf(txt);
  box.level = labelOf(level);
  box.icon = node(
    'icon',
    { x: 110 },
    picture('disc', 'main_grid', { scale: 0.56 }),
    picture('heart', 'icon_heart', { x: -36, y: 30, scale: 0.42 }),
    surface('count', 'pill', { y: -44, width: 66, height: 36 }, level),
    txt,
  );
  node('heartBox', { width: 100, height: 120 }, box, box.icon);
  hold(box.node, { right: 0 });
  return box;
}
