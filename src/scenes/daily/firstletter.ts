/*
 * Builds the page with one friend's request for a dress-up. The request helper supplies the
 * written parts and letterPaper lays them on a sheet; their labels and pictures then go into a
 * FirstLetterUI component, which is attached last and answers the buttons.
 */
import { assign, component, type Node, node, Sprite } from '../../engine';
import { REWARD } from '../../game/letterdress/ChangePageUI';
import { FirstLetterUI } from '../../game/letterdress/FirstLetterUI';
import { blocker, dim, FULL, hold, pictureButton, priceTag, surface, text } from '../kit';
import { dressUpButton, foot, giveUpButton, letterPaper, request } from './letterPaper';

const BAR = 110;

/** What somebody from the lucky audience writes. */
export function firstletter(): Node {
  const page = new FirstLetterUI();
  const { parts, salutation, words, signature, photo, tick } = request();
  // This letter has no doodle, so the paper gets no lines and its pencil is undefined.
  const { paper, letter } = letterPaper(BAR, [], node('page2', {}, ...parts));
  // dressUpButton returns a component, not a node, so the row of buttons takes its node.
  page.changeBtn = dressUpButton('changeBtn', 0, () => page.ChangeBtnClick());
  page.flNode = surface(
    'fl',
    'card_gold',
    { x: 0, y: 96, width: 300, height: 66 },
    priceTag('reward', REWARD.kind, `+${REWARD.amount}`, { x: -76, size: 32 }),
    text('words', '改造奖励', { x: 62, size: 28 }),
  );
  assign(page, {
    paper,
    salutation,
    infoLabel: words,
    nameLabel: signature,
    mainTex: photo,
    tickNode: tick,
  });
  const close = pictureButton('closeBtn', 'round_close', { x: -309, scale: 1.15 }, () => page.CloseBtnClick());
  const made = blocker(
    'firstletter',
    // Whoever sits in the audience waits behind the curtain.
    hold(node('theatre', {}, component(Sprite, { picture: 'theatre', stretched: true })), FULL),
    dim(),
    letter,
    foot(
      'buttons',
      close,
      page.changeBtn.node,
      page.flNode,
      giveUpButton(() => page.CloseBtnClick()),
    ),
  );
  made.attach(page);
  return made;
}
