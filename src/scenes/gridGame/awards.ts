import { assign, component, Label, type Node, node, Sprite, tween } from '../../engine';
import { Hurry } from '../../game/common/Hurry';
import type { GridGame } from '../../game/gridGame/GridGame';
import { ActivityBox } from '../../game/gridGame/ui/ActivityBox';
import { ApplePage } from '../../game/gridGame/ui/ApplePage';
import { SuccPage } from '../../game/gridGame/ui/SuccPage';
import { BoxModel } from '../../tools/BoxModel';
import {
  Bar,
  bar,
  blocker,
  card,
  dim,
  FULL,
  hold,
  panel,
  picture,
  surface,
  TONE_INK,
  text,
  textButton,
  videoButton,
  WHITE,
} from '../kit';
import { richText } from '../kit/texts';
import { winPage } from '../parts/roundEnd';
import { sceneBox } from '../parts/sceneBox';

interface Around {
  gridGame: GridGame;
  /** The currency bar. */
  info: Node;
  /** The buttons of the tools that missions give. */
  bow: Node;
  hammer: Node;
}

const labelOf = (made: Node) => made.getComponent(Label)!;

/** The end of a won level with the apple mission before it, and the box that announces apples. */
export function levelAwards({ gridGame, info, bow, hammer }: Around) {
  const succPage = component(SuccPage, { gridGame, info });
  const applePage = component(ApplePage, { gridGame, info });
  const activityBox = new ActivityBox();
  succPage.applePage = applePage;
  const [heart, diamond, gold] = ['heartIcon', 'diamondIcon', 'goldIcon'].map((name) => info.find(name)!);
  applePage.targetPosNodes = [heart, diamond, gold, bow, hammer];
  const page = node('awards', {}, succPage, applePage, activityBox);
  page.add(announcement(activityBox));
  page.add(appleBar(applePage));
  page.add(awardPanel(succPage));
  return { succPage, activityBox, page: hold(page, FULL) };
}

function awardPanel(page: SuccPage): Node {
  const prize = (name: string, x: number) => {
    const count = text('count', '', { x: 36, width: 110, height: 70, size: 54, weight: 900 });
    const made = card(name, { x, y: 243, width: 240, height: 118 }, picture('icon', `icon_${name}`, { x: -64 }), count);
    return { made, count: labelOf(count) };
  };
  const [gold, diamond] = [prize('gold', -132), prize('diamond', 132)];
  page.awardPointer = picture('awardPointer', 'award_needle');
  page.awardPointer.getComponent(Sprite)!.pinned = true;
  page.factors = page.percentArr.map((factor, i) => {
    const angle = ([-61, -23, 23, 61][i] * Math.PI) / 180;
    const place = { x: Math.sin(angle) * 178, y: Math.cos(angle) * 178 };
    return text('factor', `x${factor}`, {
      ...place,
      size: i % 3 ? 56 : 38,
      weight: 900,
      outlined: TONE_INK.lavender,
    });
  });
  const dial = picture('dial', 'award_dial');
  dial.getComponent(Sprite)!.pinned = true;
  const video = { width: 350, y: -205 } as const;
  const double = videoButton('videoAwardBtn', '倍数领取', video, () => page.onClick_videoAwardBtn());
  page.abandonBtn = textButton('abandonBtn', '放弃', { tone: 'cream', y: -475, width: 190, scale: 0.7 }, () =>
    page.onClick_awardBtn(),
  );
  assign(page, { goldAwardTxt: gold.count, diamondAwardTxt: diamond.count });
  page.succPage = winPage(
    '恭喜过关',
    'coral',
    panel('panel', { y: 35, width: 650, height: 680, tone: 'gold', title: '过关奖励' }),
    // To be seen while the wheel is not.
    picture('cat', 'cat_won'),
    gold.made,
    diamond.made,
    node('rewardratio', {}, dial, ...page.factors, page.awardPointer),
    double,
    textButton('awardBtn', '直接领取', { tone: 'mint', y: -375, width: 250 }, () => page.onClick_awardBtn()),
    page.abandonBtn,
    text('hint', '点击继续', { y: -375, size: 30, weight: 900, colour: WHITE }),
  );
  return page.succPage;
}

function appleBar(page: ApplePage): Node {
  const progressTxt = text('progressTxt', '', { size: 30, weight: 900 });
  const progress = bar('progress', { tone: 'coral', width: 330 }, progressTxt);
  const beams = picture('beams', 'beams', { scale: 0.75, colour: 0xffe9b0 });
  tween(beams)
    .forever(tween(beams).by(16, { angle: -360 }))
    .start();
  const target = node(
    'target',
    { x: 245, y: 20, scale: 0.52 },
    node('light', { opacity: 0 }, beams, picture('glow', 'light', { scale: 1.1, colour: 0xffdf9e })),
    picture('icon', 'big_infinite'),
    text('label', '', { y: -112, size: 56, weight: 900, outlined: TONE_INK.coral }),
  );
  assign(page, { progress: progress.getComponent(Bar)!, progressTxt: labelOf(progressTxt) });
  page.activityPage = blocker(
    'activityPage',
    dim('bg'),
    surface(
      'progressBar',
      'card',
      { y: 330, width: 660, height: 150 },
      picture('apple', 'apple_basket', { x: -245, y: 12 }),
      progress,
      target,
    ),
    node('apple', {}, picture('light', 'light', { scale: 1.1, colour: 0xffe3a8 }), picture('icon', 'apple_big')),
  );
  page.activityPage.addComponent(Hurry);
  page.activityPage.active = false;
  return page.activityPage;
}

function announcement(activity: ActivityBox): Node {
  const model = component(BoxModel);
  const introTxt = richText('introTxt', '', { y: -15, width: 382, size: 34 });
  const progressTxt = text('progressTxt', '', { size: 28, weight: 900 });
  const progress = bar('progress', { tone: 'coral', y: -110, width: 400 }, progressTxt);
  assign(activity, {
    box: model,
    introTxt: labelOf(introTxt),
    progress: progress.getComponent(Bar)!,
    progressTxt: labelOf(progressTxt),
  });
  const box = panel(
    'box',
    { width: 600, height: 560, title: '收集挑战' },
    picture('light', 'light', { y: 130, scale: 0.8, colour: 0xffe3a8 }),
    picture('basket', 'apple_basket', { y: 130, scale: 1.25 }),
    introTxt,
    progress,
    textButton('startBtn', '知道了', { tone: 'mint', y: -200 }, () => activity.onClick_activityBox()),
  );
  return sceneBox('activityBox', model, box);
}
