/*
 * Builds the settings window and the three layers that can open over it: news, gift code entry and
 * gift reward. Helper functions each make one group of rows and store the labels and switches they
 * contain on the shared SettingBox page, while returning the row nodes by name. The page later
 * calls showParts to say which rows are offered; hidden ones drop out of the column and the window
 * shrinks to fit. The page must exist before the helpers run, since they write to it and their
 * callbacks call it.
 */
import { assign, Button, component, EditBox, Label, Layout, type Node, node } from '../../engine';
import { NEWS_ENERGY, type OptionalPart, SettingBox } from '../../game/common/SettingBox';
import {
  blocker,
  card,
  closeButton,
  dim,
  fitPanel,
  hold,
  panel,
  picture,
  RED_INK,
  SOFT_INK,
  surface,
  TONE_INK,
  text,
  textButton,
} from '../kit';
import { advertButton } from '../pages/nativeAdverts';
import { popUp } from './popUp';
import { Switch, switchNode } from './Switch';

const WIDTH = 640;
const CONTENT = 540;
/** From the window's top to the first row, and from the last row to the foot. */
const TOP = 84;
const FOOT = 44;

const labelOf = (made: Node) => made.getComponent(Label)!;

/** Sound, account, news and gift codes. */
export function settingBox(): Node {
  const page = new SettingBox();
  // The keys must match the names in OptionalPart, because showParts looks rows up here by name.
  const parts = { ...switches(page), ...features(page), ...account(page), ...tests(page) };
  const { bgToggle, soundToggle, videoToggle, cdKeybtn, noticeBtn, privacyBtn, qqbtn, idRow, cloudlabel } = parts;
  // Takes its height from the first node, so it needs at least one and suits nodes of equal
  // height.
  const line = (name: string, ...content: Node[]) =>
    node(name, { height: content[0].height }, component(Layout, { fits: true, spacingX: 22 }), ...content);
  const lines = [line('features', cdKeybtn, noticeBtn, privacyBtn), line('tests', parts.clearBtn, parts.nextBtn)];
  // Order here is the order on screen. The column hangs from its upper edge, so it grows downwards
  // as rows appear.
  const rows = node(
    'rows',
    { width: CONTENT, anchorY: 1, y: -TOP },
    component(Layout, { kind: 'column', spacingY: 14, fits: true }),
    bgToggle,
    soundToggle,
    videoToggle,
    lines[0],
    qqbtn,
    idRow,
    cloudlabel,
    lines[1],
  );
  // The height of 800 holds just until showParts fits the panel. The upper edge is the origin,
  // which is why the cross stands at y -12.
  const box = panel(
    'box',
    { width: WIDTH, height: 800, anchorY: 1, tone: 'lavender', title: '设置' },
    rows,
    closeButton({ x: WIDTH / 2 - 12, y: -12 }, () => page.onClick_close()),
  );
  // The steps depend on each other: rows are switched first, then the lines that hold them, then
  // the layout measures the column, and last the panel takes its height from it. Rows 600 high
  // give a window of 84 + 600 + 44 = 728.
  page.showParts = (isOffered) => {
    for (const part of Object.keys(isOffered) as OptionalPart[]) parts[part].active = isOffered[part];
    // A line with nothing left to show is hidden itself; otherwise the column would still keep its
    // height and spacing.
    for (const each of lines) each.active = each.children.some(({ active }) => active);
    // Applied at once, because the next statement reads rows.height.
    rows.getComponent(Layout)!.apply();
    fitPanel(box, TOP + rows.height + FOOT);
  };
  const advert = hold(advertButton(), { bottom: 20 });
  // Later layers lie over earlier ones, so the three pages also cover the advert when they open.
  return popUp('settingBox', page, box, advert, noticePage(page), cdkeyPage(page), getPage(page));
}

function switches(page: SettingBox) {
  // The field name serves three times: as the page's property and as the name of both the card and
  // the switch in it. The page gets the Switch component, while showParts gets the card, so hiding
  // a row hides its sign and label too.
  const row = (
    field: 'bgToggle' | 'soundToggle' | 'videoToggle',
    glyph: string,
    label: string,
    onClick: () => void,
  ) => {
    const made = switchNode(field, CONTENT / 2 - 86, onClick);
    page[field] = made.getComponent(Switch)!;
    return card(
      field,
      { width: CONTENT, height: 92 },
      picture('sign', glyph, { x: 56 - CONTENT / 2, scale: 1.15, colour: TONE_INK.lavender }),
      text('label', label, { x: 100 - CONTENT / 2, size: 36, weight: 900, align: 'left' }),
      made,
    );
  };
  return {
    bgToggle: row('bgToggle', 'glyph_note', '音乐', () => page.onClick_bgToggle()),
    soundToggle: row('soundToggle', 'glyph_speaker', '音效', () => page.onClick_soundToggle()),
    videoToggle: row('videoToggle', 'glyph_video', '开启录屏', () => page.onclick_RecordToggle()),
  };
}

function features(page: SettingBox) {
  const feature = (name: string, sign: string, label: string, onClick: () => void) => {
    const words = text('label', label, { y: -46, width: 150, height: 36, size: 27, weight: 900 });
    return cardButton(name, 165, 150, onClick, picture('sign', sign, { y: 22, scale: 0.85 }), words);
  };
  // The label is empty here and kept on the page, which supplies the words.
  const privacyBtn = feature('privacyBtn', 'sign_privacy', '', () => page.onclick_privacy());
  page.privacyLabel = labelOf(privacyBtn.find('label')!);
  return {
    cdKeybtn: feature('cdKeybtn', 'sign_gift_code', '兑换码', () => page.onClick_cdKey()),
    noticeBtn: feature('noticeBtn', 'sign_notice', '公告', () => page.onClick_notice()),
    privacyBtn,
  };
}

/** What is copied when it is pressed: the player group's number and the account. */
function account(page: SettingBox) {
  // Cards have their origin in the middle, so this is the text margin, 24 in from the left edge:
  // -246.
  const left = 24 - CONTENT / 2;
  const line = (name: string, x: number, y: number, width: number, content = '') =>
    text(name, content, { x, y, width, height: 40, size: 27, weight: 900, align: 'left' });
  // A function and not one shared node, because two rows need a copy sign and a node can hang in
  // one place only.
  const copy = () => picture('copy', 'round_copy', { x: CONTENT / 2 - 54, scale: 0.8 });
  const [group, id] = [line('qqnum', left + 100, -20, 300), line('id', left + 118, 20, 290)];
  const time = text('time', '', { x: 200, size: 24, align: 'left' });
  page.qqLabel = labelOf(group);
  page.IDLabel = labelOf(id);
  page.timeLabel = labelOf(time);
  // The first two rows are pressed as a whole, so the copy sign is just a picture. The last one
  // merely shows the time of the cloud save and has no button.
  return {
    qqbtn: cardButton(
      'qqbtn',
      CONTENT,
      104,
      () => page.onClick_QQ(),
      picture('sign', 'sign_people', { x: left + 42, scale: 0.72 }),
      line('label', left + 100, 22, 300, '加入玩家QQ群'),
      group,
      copy(),
    ),
    idRow: cardButton(
      'idRow',
      CONTENT,
      104,
      () => page.onClick_copyID(),
      line('label', left, 20, 120, '账号ID：'),
      id,
      text('hint', '点击复制账号ID信息', { x: left, y: -22, size: 24, align: 'left', colour: SOFT_INK }),
      copy(),
    ),
    cloudlabel: node(
      'cloudlabel',
      { height: 40 },
      node('words', { x: -215 }, text('before', '上次云存档时间：', { size: 24, align: 'left' }), time),
    ),
  };
}

function tests(page: SettingBox) {
  const button = (name: string, label: string, onClick: () => void) =>
    textButton(name, label, { tone: 'cream', width: 220 }, onClick);
  return {
    clearBtn: button('clearBtn', '清除数据', () => page.onClick_ClearBtnClick()),
    nextBtn: button('nextBtn', '下一个人', () => page.onClick_NextBtnClick()),
  };
}

/**
 * Puts the Button on the card itself, which makes its full area react, not just the sign or label.
 */
function cardButton(name: string, width: number, height: number, onClick: () => void, ...content: Node[]): Node {
  const made = card(name, { width, height }, ...content);
  made.addComponent(Button, { onClick });
  return made;
}

// Layers over the box

const layer = (box: Node) => assign(blocker(`${box.name}Page`, dim(), box), { active: false });

/** The news, with energy to collect. */
function noticePage(page: SettingBox): Node {
  // Empty until the page writes the news, and sized for several lines.
  const words = text('txt', '', { y: 120, width: 460, height: 230, size: 32 });
  page.noticeTxt = labelOf(words);
  page.power = picture('power', 'icon_energy', { x: -60, scale: 1.1 });
  // Has the place and size of getBtn and is added after it, so while active it covers that button.
  // It is given no callback, so pressing it collects nothing.
  page.maskBtn = textButton('maskBtn', '已领取', { tone: 'grey', y: -200, width: 280 });
  // What the page keeps is the whole layer with its dimming, not the inner panel. It starts
  // inactive, and setting its active flag opens or closes everything in it.
  page.noticePage = layer(
    panel(
      'notice',
      { width: 580, height: 600, tone: 'mint', title: '公告' },
      words,
      surface(
        'gift',
        'slot',
        { y: -75, width: 300, height: 120 },
        page.power,
        text('amount', `+${NEWS_ENERGY}`, { x: 50, size: 50, weight: 900, outlined: TONE_INK.mint }),
      ),
      textButton('getBtn', '领取', { tone: 'coral', y: -200, width: 280 }, () => page.onClick_noticeGet()),
      page.maskBtn,
      closeButton({ x: 278, y: 288 }, () => page.onClick_noticeClose()),
    ),
  );
  return page.noticePage;
}

function cdkeyPage(page: SettingBox): Node {
  const typed = text('typed', '', { size: 38, weight: 900, width: 380, height: 64 });
  const placeholder = text('placeholder', '点击输入', { size: 34, colour: SOFT_INK });
  const field = surface('inputBox', 'input', { width: 430, height: 96, y: 10 }, placeholder, typed);
  // The edit box takes a Label for the typed text but a plain node for the placeholder. Input is
  // limited to 20 characters.
  page.inputBox = field.addComponent(EditBox, { label: labelOf(typed), placeholder, maxLength: 20 });
  // The node is kept here, not its Label: the words are fixed and there is just its visibility to
  // change.
  page.cdkwrongLabel = text('cdkwrongLabel', '兑换码错误', { y: -66, size: 28, weight: 900, colour: RED_INK });
  page.cdkeyPage = layer(
    panel(
      'cdkey',
      { width: 580, height: 480, tone: 'gold', title: '兑换码' },
      text('hint', '输入兑换码领取你的专属奖励', { y: 105, size: 30 }),
      field,
      page.cdkwrongLabel,
      textButton('yesBtn', '确定', { tone: 'coral', y: -150, width: 280 }, () => page.onClick_cdConfirm()),
      closeButton({ x: 278, y: 228 }, () => page.onClick_cdClose()),
    ),
  );
  return page.cdkeyPage;
}

/** What a gift code has paid. */
function getPage(page: SettingBox): Node {
  // Fills two fields of the page for one currency: the picture's node under field and the amount's
  // Label under label. The field name also picks the picture, so "gold" uses icon_gold and a new
  // currency needs a picture named in the same way.
  const reward = (field: 'gold' | 'diamond', label: 'goldlabel' | 'diamondlabel', x: number) => {
    const amount = text(label, '', { y: -52, width: 150, height: 50, size: 42, weight: 900 });
    page[field] = picture(field, `icon_${field}`, { y: 28, scale: 1.1 });
    page[label] = labelOf(amount);
    return surface(`${field}Card`, 'card', { x, y: 35, width: 190, height: 180 }, page[field], amount);
  };
  // Has no cross, so the reward is left through the confirm button.
  page.getPage = layer(
    panel(
      'get',
      { width: 540, height: 430, tone: 'gold', title: '恭喜获得' },
      reward('diamond', 'diamondlabel', -112),
      reward('gold', 'goldlabel', 112),
      textButton('yesBtn', '确定', { tone: 'mint', y: -125, width: 280 }, () => page.onClick_getconfirm()),
    ),
  );
  return page.getPage;
}
