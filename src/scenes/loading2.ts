import { assign, Label, type Node, node } from '../engine';
import { Loading2 } from '../game/Loading2';
import { canvasScene } from './canvas';
import { Bar, FULL, hold, longText, pictureButton, text } from './kit';
import {
  breathe,
  brightText,
  clearLine,
  footPaper,
  logo,
  startBar,
  startBox,
  startButton,
  sunnyRoom,
} from './launchParts';
import { AGE_ADVICE, HEALTH_ADVICE, HEALTH_TITLE, RIGHTS } from './legalTexts';

/** The loading scene at the start of the game, with its begin button. */
export function loading2(): Node {
  const script = new Loading2();
  const progressTxt = brightText('progressTxt', '0%', { y: -1, size: 24 });
  const bar = startBar('progressSpt', progressTxt);
  const beginBtn = startButton('beginBtn', '开 始 游 戏', { width: 360, active: false }, () => script.BeginBtnClick());
  const progressBox = node('progress', { height: 100 }, brightText('loading', '加载中...', { y: 48 }), bar);
  const logos = [logo('logo0', brightText('motto', '换装 · 装修 · 合成', { y: -215, size: 34 })), logo('logo1')];
  const t1 = node(
    't1',
    {},
    text('title', HEALTH_TITLE, { y: 38, size: 24, weight: 900 }),
    text('advice', HEALTH_ADVICE.join('\n'), { y: -14, size: 22 }),
  );
  const t3 = text('t3', RIGHTS.join('    '), { y: -74, size: 19 });
  const foot = footPaper(
    236,
    clearLine({ y: 84 }, () => script.ClearBtnClick()),
    node('healthGameAdvise', {}, t1, t3),
    // Only there for hosts that look for it.
    text('txt', '', { active: false }),
  );
  const age = pictureButton('age', 'start_age', {}, () => script.AgeBtnClick());
  const ageBox = startBox(
    'ageBox',
    { width: 640, height: 860 },
    text('title', '适龄提示', { y: 355, size: 42, weight: 900 }),
    longText('text', AGE_ADVICE, { y: -30, width: 530, height: 690 }),
    pictureButton('closeBtn', 'start_close', { x: 285, y: 395 }, () => script.CloseBtnCLick()),
  );
  const veil = node('veil', {}, ...sunnyRoom(), ...logos, hold(progressBox, { bottom: 300 }));
  const scene = canvasScene(
    'loading2',
    [
      hold(node('begin', { height: 100 }, breathe(beginBtn, 1.07)), { bottom: 300 }),
      foot,
      hold(age, { right: 24, top: 60 }),
    ],
    [ageBox],
  );
  scene.add(hold(veil, FULL), 0);
  assign(script, { veil, progressBox, t1, t3, age, ageBox, logo0: logos[0], logo1: logos[1], beginBtn });
  script.progressSpt = bar.getComponent(Bar)!;
  script.progressTxt = progressTxt.getComponent(Label)!;
  scene.find('Canvas')!.attach(script);
  return scene;
}
