/*
 * Builds four small message windows of one shape: a sign over a glow, text below and buttons at
 * the foot. Each builder makes its page, wires the buttons to it and passes the content to notice,
 * which wraps it in a panel and a popUp. A window differs from the others just in its look, words
 * and ways to close.
 */
import { Label, type Node } from '../../engine';
import { TipBox } from '../../game/common/TipBox';
import { PhototipPageUI } from '../../game/UI/PhototipPageUI';
import type { PopUpPage } from '../../game/UI/PopUpPage';
import { QuitPageUI } from '../../game/UI/QuitPageUI';
import { VideoTip } from '../../game/UI/VideoTip';
import { closeButton, type PanelTone, panel, picture, text, textButton } from '../kit';
import { popUp } from './popUp';

const WIDTH = 580;
const HEIGHT = 430;

interface Look {
  /**
   * Left out where the sign and text say enough, as in tipBox and quitPage.
   */
  title?: string;
  tone: PanelTone;
  /** Stands over the text. */
  sign: string;
}

/** A small window that tells something. */
function notice(name: string, page: PopUpPage, { title, tone, sign }: Look, ...content: Node[]): Node {
  // Shares y 90 with the sign and comes before it in the panel, so the sign is drawn on top.
  const glow = picture('glow', 'light', { y: 90, scale: 0.7, colour: 0xffd3a8 });
  return popUp(
    name,
    page,
    panel('box', { width: WIDTH, height: HEIGHT, tone, title }, glow, picture('sign', sign, { y: 90 }), ...content),
  );
}

/**
 * Narrower than the window by 55 on either side, so that long text keeps off the frame.
 */
const lines = (name: string, content: string, y: number, size = 32) =>
  text(name, content, { y, width: WIDTH - 110, height: 90, size });

/**
 * The upper right corner, 12 in from both edges: x 278, y 203.
 */
const close = (onClick: () => void) => closeButton({ x: WIDTH / 2 - 12, y: HEIGHT / 2 - 12 }, onClick);

/** A recording was too short. */
export function videoTip(): Node {
  const page = new VideoTip();
  // Button and cross do the same thing, so there is no choice to get wrong.
  return notice(
    'videoTip',
    page,
    { title: '录制时间不足', tone: 'lavender', sign: 'sign_record' },
    lines('txt', '录屏时间过低，请重新录屏', -12),
    textButton('yesBtn', '确定', { tone: 'mint', y: -125 }, () => page.CloseBtnClick()),
    close(() => page.CloseBtnClick()),
  );
}

/** Photos are not allowed yet. */
export function phototipPage(): Node {
  // Has no cross; the button is the one way out built here.
  const page = new PhototipPageUI();
  return notice(
    'phototipPage',
    page,
    { title: '相机权限未开启', tone: 'lavender', sign: 'sign_photo' },
    lines('txt', '请在设置>隐私>相机中允许访问', -12),
    textButton('yesBtn', '确定', { tone: 'mint', y: -125 }, () => page.CloseBtnClick()),
  );
}

/** Something is still being made. */
export function tipBox(): Node {
  const page = new TipBox();
  // Starts empty and is kept in a variable, because the page needs its Label to write the message.
  const txt = lines('txt', '', -35, 36);
  page.txt = txt.getComponent(Label)!;
  return notice(
    'tipBox',
    page,
    { tone: 'mint', sign: 'sign_grid' },
    txt,
    lines('wait', '敬请期待', -115),
    close(() => page.onClick_close()),
  );
}

/** The way out of the game. */
export function quitPage(): Node {
  const page = new QuitPageUI();
  return notice(
    'quitPage',
    page,
    { tone: 'coral', sign: 'sign_house' },
    lines('txt', '退出游戏？', -15, 42),
    textButton('yesBtn', '确定', { tone: 'cream', x: -130, y: -125, width: 220 }, () => page.YesBtnCLick()),
    textButton('closeBtn', '继续', { tone: 'coral', x: 130, y: -125, width: 220 }, () => page.CloseBtnClick()),
  );
}
