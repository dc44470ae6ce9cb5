import { assign, component, Label, Mask, type Node, node, ScrollView, Sprite } from '../../engine';
import { HandbookEntry } from '../../game/UI/HandbookEntry';
import { HandbookPageUI } from '../../game/UI/HandbookPageUI';
import { handbookChapters } from '../../game/UI/handbookChapters';
import { PORTRAIT, PortraitSprite } from '../../game/UI/portraits';
import {
  Bar,
  bar,
  blocker,
  card,
  closeButton,
  dim,
  hold,
  list,
  panel,
  picture,
  SOFT_INK,
  stretched,
  surface,
  TONE_INK,
  text,
  textButton,
} from '../kit';
import { comparison } from './comparison';
import { advertButton } from './nativeAdverts';

const ROW = { width: 590, height: 196 };
const STEP = ROW.height + 16;
const LEFT = -124;
/** Where the old picture lies in its photo: the face is as large as the new one. */
const OLD_PLACE = { y: -149, scale: 0.387 };

const labelOf = (made: Node) => made.getComponent(Label)!;

/** The album of all chapters. */
export function handbookPage(): Node {
  const page = new HandbookPageUI();
  const chapters = Object.keys(handbookChapters).map(Number);
  page.entries = chapters.map((chapter) => entry(page, chapter));
  const { view, content } = list('Rect', { width: 620, height: 810, y: -25 });
  content.setSize(620, chapters.length * STEP + 12);
  page.entries.forEach((each, i) => {
    each.node.y = content.height / 2 - 6 - STEP * (i + 0.5);
    content.add(each.node);
  });
  page.Rect = view.getComponent(ScrollView)!;
  page.album = panel(
    'box',
    { width: 670, height: 940, y: -20, tone: 'gold', title: '图 鉴' },
    view,
    closeButton({ x: 318, y: 452 }, () => page.CloseBtnClick()),
  );
  const made = blocker('handbookPage', dim(), hold(advertButton(), { bottom: 20 }), page.album, comparison(page));
  made.attach(page);
  return made;
}

function entry(page: HandbookPageUI, chapter: number): HandbookEntry {
  const { name, title } = handbookChapters[chapter];
  const made = new HandbookEntry();
  const progress = bar('fill', { tone: 'gold', width: 190, x: LEFT + 95, y: -58 });
  const figures = text('ctask', '', { x: LEFT + 200, y: -58, size: 24, weight: 900, align: 'left', colour: SOFT_INK });
  const tip = picture('tip', 'red_dot', { x: 72, y: 36 });
  const current = textButton('changeBtn', '改造对比', { tone: 'coral', width: 190, x: 190, y: 34, scale: 0.82 }, () =>
    page.ChangeBtnClick(chapter),
  );
  current.add(tip);
  const again = textButton(
    'rechooseBtn',
    '重新搭配',
    { tone: 'lavender', width: 190, x: 190, y: 34, scale: 0.82 },
    () => page.RechooseBtnClick(chapter),
  );
  const finish = node('finish', {}, again, picture('stamp', 'stamp_done', { x: -178, y: -52, scale: 0.72, angle: 12 }));
  const lock = surface(
    'Lock',
    'card_grey',
    { ...ROW, blocksTouches: true },
    picture('sign', 'lock', { x: -215 }),
    text('label', '待解锁', { x: LEFT, size: 36, weight: 900, align: 'left', colour: SOFT_INK }),
  );
  const fill = progress.getComponent(Bar)!;
  const old = node('old', OLD_PLACE, component(Sprite, { picture: `person${chapter}_before`, pinned: true }));
  const before = node('before', { ...PORTRAIT, active: false }, component(Mask), old);
  const after = picture('person', `person${chapter}`, { scale: 0.6, active: false });
  assign(made, {
    Lock: lock,
    tip,
    fill,
    ctask: labelOf(figures),
    before,
    after: after.attach(new PortraitSprite()),
    current,
    finish,
  });
  const row = card(
    String(chapter),
    ROW,
    node(
      'photo',
      { x: -215, angle: 3 },
      stretched('frame', 'photo_frame', 150, 150),
      before,
      after,
      picture('tape', 'tape_coral', { y: 76, scale: 0.7, angle: -6 }),
    ),
    text('name', name, { x: LEFT, y: 56, size: 40, weight: 900, align: 'left', outlined: TONE_INK.coral }),
    text('title', title, { x: LEFT, y: 0, size: 28, width: 230, height: 40, align: 'left' }),
    progress,
    figures,
    current,
    finish,
    lock,
  );
  row.attach(made);
  return made;
}
