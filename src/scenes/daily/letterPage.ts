/*
 * Builds the letter page: stamps to choose a writer, a paper with a front and an overleaf side,
 * and a row of buttons for each side. The helpers create nodes and at once store them in the
 * fields of the shared LetterPageUI component, which also gets the clicks and is attached at the
 * end. The doodle's nodes are made first, because both the front side and the LetterPaper
 * component need the same ones.
 */
import { assign, component, type Node, node, ScrollView, Sprite, Toggle, ToggleGroup } from '../../engine';
import { DIAMONDS, LetterPageUI } from '../../game/letterdress/LetterPageUI';
import {
  blocker,
  Cover,
  hold,
  picture,
  pictureButton,
  priceTag,
  surface,
  TONE_INK,
  text,
  textButton,
  WHITE,
} from '../kit';
import { doodle, dressUpButton, foot, giveUpButton, letterPaper, request, writing } from './letterPaper';

const PERSONS = [1, 2, 3, 4, 5, 6];
/** All six have room on a phone. */
const STAMP = { width: 121, height: 150 };
/**
 * Six stamps of 121 and a margin of 24 make 750, as wide as the view, so nothing is left to scroll
 * sideways.
 */
const TABS = { width: PERSONS.length * STAMP.width + 24, height: STAMP.height + 14 };
const TABS_TOP = 102;

/** The letters, on the desk by the window. */
export function letterPage(): Node {
  const page = new LetterPageUI();
  const drawing = doodle();
  page.pageNode = letter(page, drawing);
  page.page2Node = overleaf(page);
  // The sheet's area begins below the stamps, at 102 + 164 = 266. The two sides have to exist by
  // now, as they become the paper's content.
  const { paper, letter: sheet } = letterPaper(TABS_TOP + TABS.height, drawing, page.pageNode, page.page2Node);
  page.paper = paper;
  page.getBtn = rewardButton(page);
  page.pageBtns = foot(
    'pageBtns',
    page.getBtn,
    textButton('nextBtn', '下一页', { tone: 'cream', width: 234, x: 235 }, () => page.NextBtnClick()),
  );
  page.changebtn = dressUpButton('changebtn', -73, () => page.ChangeBtnClick());
  page.page2Btns = foot(
    'page2Btns',
    page.changebtn.node,
    textButton('leftBtn', '上一页', { tone: 'cream', width: 234, x: 235 }, () => page.LeftBtnClick()),
    giveUpButton(() => page.LeftBtnClick()),
  );
  const made = blocker(
    'letterPage',
    node('desk', {}, component(Sprite, { picture: 'letter_desk' }), component(Cover)),
    tabs(page),
    sheet,
    page.pageBtns,
    page.page2Btns,
    foot(
      'return',
      pictureButton('returnBtn', 'round_close', { x: -309, scale: 1.15 }, () => page.ReturnBtnClick()),
    ),
  );
  made.attach(page);
  return made;
}

/** A stamp with her face for everybody who writes; whose letter is still to come keeps it secret. */
function tabs(page: LetterPageUI): Node {
  // Person 1 gets x = 12 + 60.5 - 375 = -302.5 and person 6 gets 302.5. Odd stamps tilt by 3
  // degrees and even ones by -3.
  const place = (person: number) => ({
    ...STAMP,
    x: 12 + (person - 0.5) * STAMP.width - TABS.width / 2,
    angle: person % 2 ? 3 : -3,
  });
  const stamp = (person: number) => {
    // The toggle's mark is a larger copy of the stamp with a light behind it, hidden at first.
    const mark = node(
      'mark',
      { active: false },
      picture('light', 'light', { colour: 0xffe36b, scale: 0.62 }),
      picture('stamp', `letter_stamp${person}`, { scale: 1.16, y: -4 }),
    );
    const dot = picture('dot', 'red_dot', { x: 46, y: 52, active: false });
    return node(
      `${person}`,
      place(person),
      component(Toggle, { mark }),
      picture('stamp', `letter_stamp${person}`),
      mark,
      dot,
    );
  };
  // A lock lies exactly over the stamp of the same person and blocks touches, so the toggle under
  // it can't be chosen while the lock is active.
  const lock = (person: number) =>
    node(
      `${person}`,
      { ...place(person), blocksTouches: true },
      picture('stamp', `letter_stamp${person}_locked`),
      picture('sign', 'lock', { y: -22, scale: 0.44 }),
    );
  const group = component(ToggleGroup, { onChange: (toggle) => page.MainToggleChange(toggle) });
  page.personList = node('personList', {}, group, ...PERSONS.map(stamp));
  page.LockList = node('LockList', {}, ...PERSONS.map(lock));
  const content = node('content', TABS, page.personList, page.LockList);
  page.tabs = component(ScrollView, { content, horizontal: true, vertical: false });
  return hold(node('tabs', { width: 750, height: TABS.height }, page.tabs, content), { top: TABS_TOP });
}

function letter(page: LetterPageUI, drawing: Node[]): Node {
  const { parts, labels } = writing();
  // The labels come in a fixed order: greeting, words, signature. Another order in writing would
  // put texts into the wrong fields here.
  [page.salutation, page.letterLabel, page.nameLabel] = labels;
  const photo = picture('mainTex', '', {});
  page.mainTexNode = photo.getComponent(Sprite)!;
  page.tick = picture('tick', 'stamp_done', { x: 62, y: -196, angle: 12 });
  page.newNode = surface(
    'new',
    'red_pill',
    { x: 284, y: 424, width: 74, height: 42, angle: -8 },
    text('label', '新', { size: 28, weight: 900, colour: WHITE }),
  );
  return node(
    'pageNode',
    {},
    picture('postmark', 'letter_postmark', { x: 185, y: 372, scale: 1.1, angle: 12 }),
    ...parts,
    node('doodle', { x: -153, y: -262, scale: 1.22, angle: 3 }, ...drawing),
    node('photo', { x: 181, y: -300, angle: -6 }, photo, picture('tape', 'tape_coral', { x: -60, y: 92, angle: 24 })),
    page.newNode,
    page.tick,
  );
}

function overleaf(page: LetterPageUI): Node {
  const { parts, salutation, words, signature, photo, tick } = request();
  // The overleaf has labels and pictures of the same kinds as the front, so they go into fields of
  // their own and don't replace the front's.
  assign(page, { salutation2: salutation, request: words, signature, main: photo, tick2: tick });
  return node('page2Node', { active: false }, ...parts);
}

function rewardButton(page: LetterPageUI): Node {
  const made = textButton('getBtn', '领取', { tone: 'mint', width: 330, x: -73 }, () => page.GetBtnClick());
  // The label moves right to make room for the diamond tag on the left.
  made.find('label')!.x = 64;
  const tag = made.add(priceTag('diamonds', 'diamond', DIAMONDS, { x: -70, y: 5, size: 40, outlined: TONE_INK.mint }));
  page.diamondNode = tag.find('icon')!;
  return made;
}
