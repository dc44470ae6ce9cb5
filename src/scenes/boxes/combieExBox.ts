/*
 * Builds the window for the next merge level and gives the CombieExBox page the labels, bar,
 * sprites and buttons it works with. Texts and award icons start empty, for they depend on the
 * level. The page is made first because the callbacks close over it, and it must have its fields
 * before popUp attaches it to the finished window.
 */
import { assign, Button, component, Label, type Node, node, Sprite } from '../../engine';
import { CombieExBox } from '../../game/combieGame/CombieExBox';
import { Bar, bar, card, closeButton, panel, picture, SOFT_INK, surface, TONE_INK, text, textButton } from '../kit';
import { popUp } from './popUp';

/**
 * Meant for nodes made by text: the exclamation mark does not check, so a node without a Label
 * gives its caller no usable label.
 */
const labelOf = (made: Node) => made.getComponent(Label)!;

/** The next level of the merge game. */
export function combieExBox(): Node {
  const page = new CombieExBox();
  const level = text('level', '', { width: 70, height: 60, size: 50, weight: 900, outlined: TONE_INK.mint });
  const progressTxt = text('progressTxt', '', { size: 26, weight: 900, outlined: TONE_INK.mint });
  const progress = bar('progress', { width: 380, y: 110 }, progressTxt);
  const awards = [award(page, 1, -135), award(page, 2, 135)];
  const upgradeBtn = textButton('upgradeBtn', '升 级', { tone: 'coral', width: 280, y: -248 }, () =>
    page.onClick_upgrade(),
  );
  // Says how to get there, in the button's place.
  const words = text('words', '提示：完成改造任务可获得蓝色星星经验', {
    x: 30,
    width: 410,
    height: 34,
    size: 24,
    colour: SOFT_INK,
  });
  const tip = surface(
    'tip',
    'slot',
    { y: -252, width: 506, height: 88 },
    picture('exp', 'icon_exp', { x: -206, scale: 0.7 }),
    words,
  );
  // The page gets the icon and name of an award, while its face goes into the panel below.
  assign(page, {
    tip,
    tipLabel: labelOf(words),
    level: labelOf(level),
    progress: progress.getComponent(Bar)!,
    progressTxt: labelOf(progressTxt),
    upgradeBtn,
    awards: awards.map(({ icon, name }) => ({ icon, name })),
  });
  const box = panel(
    'box',
    { width: 600, height: 700, tone: 'mint', title: '合成奖励' },
    picture('light', 'light', { y: 210, scale: 0.8, colour: 0xb9f5e6 }),
    node('badge', { y: 210 }, picture('disc', 'level_disc', { scale: 1.3 }), level),
    progress,
    text('hint', '合成获得以下奖励', { y: 58, size: 28 }),
    ...awards.map(({ face }) => face),
    upgradeBtn,
    tip,
    closeButton({ x: 284, y: 335 }, () => page.onClick_closeExAward()),
  );
  return popUp('combieExBox', page, box);
}

/**
 * Returns the card for the tree apart from the components whose content changes.
 */
function award(page: CombieExBox, number: number, x: number) {
  const icon = picture('icon', '', { y: 22, scale: 1.2 });
  const name = text('name', '', { y: -72, width: 210, height: 36, size: 26, weight: 900 });
  const face = card(
    `btn${number}`,
    { x, y: -80, width: 236, height: 210 },
    picture('light', 'light', { y: 22, scale: 0.45, colour: 0xffe3a8 }),
    icon,
    name,
    picture('info', 'round_info', { x: 88, y: 74, scale: 0.5 }),
  );
  // The whole card is the button, not just the small info sign. Its data, "1" or "2", tells the
  // shared handler which award was pressed.
  face.attach(component(Button, { data: String(number), onClick: (button) => page.onClick_exAwardInfo(button) }));
  return { face, icon: icon.getComponent(Sprite)!, name: labelOf(name) };
}
