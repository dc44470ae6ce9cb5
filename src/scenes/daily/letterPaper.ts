import { component, Label, Mask, type Node, node, type Size, Sprite } from '../../engine';
import { DressUpBtn } from '../../game/letterdress/DressUpBtn';
import { FriendPicture } from '../../game/letterdress/FriendPicture';
import { LetterPaper } from '../../game/letterdress/LetterPaper';
import { GiveupBtn } from '../../game/UI/GiveupBtn';
import { Fit, hold, picture, stretched, text, textButton, videoButton } from '../kit';

/** All papers have their first row here, and the next ones so far below. Each row takes 19 letters. */
export const ROWS = { x: -280, top: 324, width: 560, size: 29, distance: 52, count: 9 };
const GREETING = 0x6a3f6e;
const NAME = 0xe0527a;
/** Lines of a doodle. */
const LINES = 6;
/** Of the buttons' row over the screen's lower edge. */
const FOOT = 104;

/** A letter that lies on its envelope, between what else is on the screen. */
export function letterPaper(top: number, doodle: Node[], ...sides: Node[]) {
  const half = (name: string, fillStart: number) =>
    node(name, {}, component(Sprite, { kind: 'vertical', fillStart, fillRange: 0.5 }));
  const [upper, lower] = [half('upper', 0.5), half('lower', 0)];
  const envelope = picture('envelope', '', { x: 17, y: -16, angle: -3 });
  const content = node('content', {}, ...sides);
  const paper = component(LetterPaper, {
    envelope: envelope.getComponent(Sprite)!,
    upper: upper.getComponent(Sprite)!,
    lower: lower.getComponent(Sprite)!,
    content,
    lines: doodle.slice(0, LINES).map((line) => line.getComponent(Sprite)!),
    pencil: doodle[LINES],
  });
  const sheet = node('paper', { angle: 1 }, paper, upper, lower, content);
  const area = component(Fit, { top, bottom: 136, largest: 1.06 });
  return { paper, letter: node('letter', { width: 730, height: 960 }, area, envelope, sheet) };
}

/** The doodle's lines, from the first to the last, and then the pencil. */
export const doodle = (): Node[] => [
  ...Array.from({ length: LINES }, (_, i) => node(`${i + 1}`, {}, component(Sprite, { kind: 'horizontal' }))),
  picture('pencil', 'letter_pencil', { opacity: 0 }),
];

/** What is written on one side of a paper. */
export function writing() {
  const greeting = { x: ROWS.x, y: 358, width: 360, height: 50, size: 36, weight: 900, align: 'left' } as const;
  const rows = { ...ROWS, y: ROWS.top, align: 'left', anchorY: 1 } as const;
  const label1 = text('label1', '', { ...greeting, colour: GREETING });
  const { x, y, width, size, align, anchorY } = rows;
  const words = text('words', '', { x, y, width, size, align, anchorY });
  const signature = text('signature', '', { x: -ROWS.x, y: -162, size: 38, weight: 900, align: 'right', colour: NAME });
  const labels = [label1, words, signature].map((made) => made.getComponent(Label)!);
  labels[1].lineHeight = ROWS.distance / ROWS.size;
  return { parts: [label1, words, signature], labels };
}

/** A request for a friend, with the friend's photo and a stamp for those who have been dressed. */
export function request() {
  const { parts, labels } = writing();
  const [salutation, words, signature] = labels;
  parts[2].y = -6;
  const photo = friendPicture('main', 's*_friend', { width: 287, height: 287 }, 1.25);
  const tick = picture('tick', 'stamp_done', { x: 150, y: -140, scale: 1.1, angle: 12 });
  const frame = node(
    'photo',
    { x: -30, y: -228, angle: 3 },
    stretched('frame', 'photo_frame', 316, 316),
    photo.node,
    picture('tape', 'tape_coral', { y: 158, angle: -5 }),
    tick,
  );
  return { parts: [...parts, frame], salutation, words, signature, photo, tick };
}

/** A letter friend's picture; the usual one has its own size, a photo that of the mount. */
export function friendPicture(name: string, usual: string, mount: Size, scale = 1, ...over: Node[]) {
  const [sprite, photo] = [component(Sprite), component(Sprite)];
  const made = component(FriendPicture, {
    usual,
    sprite,
    photo,
    mount: node(
      'mount',
      { ...mount, active: false },
      component(Mask, { radius: 25 }),
      node('photo', {}, photo),
      ...over,
    ),
  });
  node(name, {}, made, node('usual', { scale }, sprite), made.mount);
  return made;
}

/** A row of buttons at the screen's foot. */
export const foot = (name: string, ...buttons: Node[]) => hold(node(name, {}, ...buttons), { bottom: FOOT });

/** The button that leads to the dress-up. */
export function dressUpButton(name: string, x: number, onClick: () => void) {
  const made = videoButton(name, '去改造', { width: 300, x }, onClick);
  const ad = made.find('sign')!;
  return made.addComponent(DressUpBtn, { ad, label: made.find('label')! });
}

/** Some hosts want a plain way out beside every offer. */
export function giveUpButton(onClick: () => void) {
  const made = textButton('giveupBtn', '放弃', { tone: 'cream', width: 180, x: 235, y: 116, scale: 0.85 }, onClick);
  made.addComponent(GiveupBtn);
  return made;
}
