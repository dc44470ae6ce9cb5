import { CloudManager } from '../cloud/CloudManager';
import { AdsManager } from '../common/AdsManager';
import { NativebannerPage } from '../common/NativebannerPage';
import { NativeInterPage } from '../common/NativeInterPage';
import { PlatForms, PlatformTool } from '../common/PlatformTool';
import { SaveNotice } from '../common/SaveNotice';
import { assign, component, Label, type Node, node } from '../engine';
import { Start } from '../game/Start';
import { i18nMgr } from '../i18n/i18nMgr';
import { SDKFun } from '../SDKFun';
import { canvasScene } from './canvas';
import { Bar, blocker, FULL, hold, text } from './kit';
import { brightText, logo, startBar, startBox, startButton, sunnyRoom } from './launchParts';
import { nativeBanner, nativeInterstitial } from './pages/nativeAdverts';

/** The launch scene. Its services stay for the whole run, on nodes of their own. */
export function start(): Node {
  const progressTxt = brightText('progressTxt', '0%', { y: -1, size: 24 });
  const fill = startBar('fill', progressTxt);
  const progress = node('progress', { height: 100 }, brightText('loading', '加载中...', { y: 48 }), fill);
  const game = [...sunnyRoom(), logo('logo'), hold(progress, { bottom: 300 })];
  const scene = canvasScene('start', game, []);
  scene.find('Canvas')!.addComponent(Start, {
    useCommonBundle: true,
    fill: fill.getComponent(Bar)!,
    progressTxt: progressTxt.getComponent(Label)!,
  });
  for (const service of services()) scene.add(service);
  return scene;
}

const services = () => [
  node('PlatformTool', {}, component(PlatformTool, { platform: platformOf(globalThis.location?.search) })),
  node('SDKFun', {}, component(SDKFun)),
  cloud(),
  adverts(),
  node('i18nMgr', {}, component(i18nMgr)),
  saveNotice(),
];

/** Adverts go by way of the host, unless the page's address names another platform, as in "?platform=Dev". */
function platformOf(query = '') {
  const name = new URLSearchParams(query).get('platform') ?? '';
  return PlatForms[name as keyof typeof PlatForms] ?? PlatForms.Wechat;
}

/** The game clock, with what covers the screen as long as the host does not answer. */
function cloud(): Node {
  const clock = component(CloudManager);
  clock.block = assign(blocker('block'), { active: false });
  clock.reconnectBox = startBox(
    'reconnectBox',
    { width: 590, height: 400 },
    text('msg', '您的网络已经断开，请重新连接继续游戏。', { y: 60, width: 440, size: 34 }),
    startButton('reconnectBtn', '重新连接', { y: -95 }, () => clock.onClick_reconnectBtn()),
  );
  const made = hold(node('CloudManager', {}, clock.block, clock.reconnectBox), FULL);
  // Comes after the node has its size: it switches the block on at once.
  made.attach(clock);
  return made;
}

/** Says why nothing is saved. */
function saveNotice(): Node {
  const notice = component(SaveNotice);
  const box = (name: string, about: string, label: string, onClick: () => void) =>
    startBox(
      name,
      { width: 590, height: 400 },
      text('msg', about, { y: 60, width: 500, size: 30 }),
      startButton('btn', label, { y: -105 }, onClick),
    );
  notice.fullBox = box(
    'fullBox',
    '新的进度暂时存不下来：\n手机空间满了，或浏览器不让保存。\n清出空间后会自动存好，\n先别关掉游戏哦~',
    '知道了',
    () => notice.onClick_understood(),
  );
  notice.otherTabBox = box('otherTabBox', '游戏在另一个窗口打开啦，\n进度都存在那边。', '在这里继续', () =>
    notice.onClick_goOnHere(),
  );
  return hold(node('SaveNotice', {}, notice, notice.fullBox, notice.otherTabBox), FULL);
}

function adverts(): Node {
  const [banner, interstitial] = [nativeBanner(), nativeInterstitial()];
  const manager = component(AdsManager, {
    nativebanner: banner.getComponent(NativebannerPage),
    nativeInter: interstitial.getComponent(NativeInterPage),
  });
  return node('AdsManager', {}, manager, banner, interstitial);
}
