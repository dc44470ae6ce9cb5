/*
 * Builds the page on which the player picks one of the friends in a theatre. Each friend has a
 * spot in a grid, and the layers of seats, covers, reward buttons and portraits put one node per
 * friend on that same spot. The nodes are stored in the fields of one ChoosefriendUI component,
 * which also gets the clicks with the friend's number and is attached at the end.
 */
import { assign, Button, component, type Node, node, Sprite } from '../../engine';
import { ChoosefriendUI } from '../../game/letterdress/ChoosefriendUI';
import { FRIENDS } from '../../game/letterdress/friendChoice';
import { letterTexts } from '../../game/letterdress/letterTexts';
import { PageReport } from '../../game/UI/PageReport';
import { blocker, closeButton, Fit, FULL, hold, hoursLeft, picture, ribbon, surface, text, WHITE } from '../kit';
import { friendPicture } from './letterPaper';

const SEAT = { width: 164, height: 316 };
/** A seat in which nobody can be seen yet. */
const DARK = 0x6f5f92;

const friends = Array.from({ length: FRIENDS }, (_, i) => i + 1);
/**
 * Four seats fill a row, 174 apart, and friends are counted from 1. Friend 6 has column (6 - 1) %
 * 4 = 1, so x is -261 + 174 = -87, and y is -164 in the lower row.
 */
const placeOf = (friend: number) => ({
  ...SEAT,
  x: -261 + ((friend - 1) % 4) * 174,
  y: friend > 4 ? -164 : 184,
});

/** The theatre in which the lucky audience sits. */
export function choosefriend(): Node {
  const page = new ChoosefriendUI();
  const names = letterTexts('friend');
  const seat = (picture: string, colour?: number) => (friend: number) =>
    node(`${friend}`, { ...placeOf(friend), colour }, component(Sprite, { picture: `${picture}${friend}` }));
  const layer = (name: string, make: (friend: number) => Node) => node(name, {}, ...friends.map(make));
  page.coverNode = layer('cover', seat('seat_back'));
  page.rewardNode = layer('reward', (friend) =>
    node(`${friend}`, placeOf(friend), component(Button, { onClick: () => page.rewardBtnClick(friend) })),
  );
  page.chooseNode = layer('choose', (friend) => {
    const made = friendPicture(`${friend}`, 'seat_face*', SEAT, 1, picture('frame', 'seat_frame')).node;
    // friendPicture gives its node no place, so the seat's position and size are set here.
    assign(made, placeOf(friend));
    made.addComponent(Button, { onClick: () => page.chooseBtnClick(friend) });
    made.add(text('name', names[friend - 1], { y: -132, size: 32, weight: 900 }));
    return made;
  });
  page.spotlight = picture('spotlight', 'theatre_spot', { opacity: 0 });
  page.hand = node('hand', {}, picture('finger', 'finger1', { x: 30, y: -106, scale: 0.5 }));
  page.lockNode = assign(blocker('lock'), { active: false });
  const hall = node(
    'hall',
    { width: 750, height: 960 },
    component(Fit, { top: 110, bottom: 40, largest: 1.12 }),
    assign(ribbon('title', '幸运观众', 'gold', 440), { y: 418 }),
    closeButton({ x: 315, y: 418 }, () => page.CloseBtnClick()),
    layer('seats', seat('seat_back', DARK)),
    page.coverNode,
    page.rewardNode,
    page.spotlight,
    page.chooseNode,
    ...tips(page),
    page.hand,
  );
  const made = blocker(
    'choosefriend',
    hold(node('theatre', {}, component(Sprite, { picture: 'theatre', stretched: true })), FULL),
    hall,
    page.lockNode,
  );
  made.attach(component(PageReport, { point: '2015', banner: 25 }));
  made.attach(page);
  return made;
}

/**
 * Fills the page's three tip fields and returns the same nodes; they share one place, so two shown
 * together would overlap.
 */
function tips(page: ChoosefriendUI): Node[] {
  // The width shrinks by twice the shift, so the words' right edge stays at 270: with x = 84 the
  // width is 372, and 84 + 186 = 270. That frees the left side for the countdown.
  const tip = (name: string, words: string, x = 0) =>
    surface(
      name,
      'toast',
      { y: -408, width: 600, height: 78 },
      text('label', words, { x, width: 540 - 2 * x, height: 44, size: 29, colour: WHITE }),
    );
  page.tip1Label = tip('tip1', '点击抽取一名幸运观众进行改造');
  page.tip2Label = tip('tip2', '点击改造过的观众可以再次改造');
  page.tip3Label = tip('tip3', '后抽取下一个幸运观众', 84);
  const time = hoursLeft(-131, 34, 0xffe36b);
  page.timeLabel = time.label;
  for (const part of time.parts) page.tip3Label.add(part);
  return [page.tip1Label, page.tip2Label, page.tip3Label];
}
