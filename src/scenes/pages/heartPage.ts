import { assign, component, Label, type Node, node, Shape, tween } from '../../engine';
import { lastEvening, shownChapter } from '../../game/UI/evenings';
import { HeartPageUI } from '../../game/UI/HeartPageUI';
import { blocker, FULL, hold, picture, ribbon, stretched, surface, TONE_INK, text, textButton } from '../kit';
import { risingHearts } from '../parts/risingHearts';

/** Thick enough that green stages don't turn muddy under it. */
const GROUND = { colour: 0xe8709a, opacity: 190 };

/** Where comments cross the photo: below her face. Seconds that one takes. */
const LANES = [-56, -108, -160];
const CROSSING = 6;
const OUTSIDE = 640;

/** What somebody in the audience writes; it comes again as long as the page is open. */
function comment(words: string, lane: number): Node {
  const made = text('comment', words, { x: OUTSIDE, y: LANES[lane], size: 31, weight: 900, outlined: TONE_INK.coral });
  tween(made)
    .wait(lane * 1.1)
    .forever(tween(made).to(CROSSING, { x: -OUTSIDE }).to(0, { x: OUTSIDE }))
    .start();
  return made;
}

/** The photo of a finished makeover and its likes. */
export function heartPage(): Node {
  const page = new HeartPageUI();
  const frame = stretched('frame', 'photo_frame', 528, 528);
  const mainNode = picture('mainNode', 'trophy', { scale: 3 });
  const likes = text('heartlabel', '', { x: 30, size: 58, weight: 900, outlined: TONE_INK.coral });
  const heart = picture('heart', 'icon_heart', { x: -95, scale: 0.95 });
  const yesBtn = textButton('yesBtn', '查看比赛结果', { tone: 'coral', y: -465, width: 380, active: false }, () =>
    page.CheckBtnclick(),
  );
  assign(page, { frame, mainNode, yesBtn, heartlabel: likes.getComponent(Label)! });
  const made = blocker(
    'heartPage',
    // Her last stage stays behind her photo.
    picture('stage', `show${shownChapter()}_ground`),
    hold(node('ground', GROUND, component(Shape)), FULL),
    picture('beams', 'beams', { scale: 2.6, colour: 0xffc9dc, opacity: 70, y: 40 }),
    picture('light', 'light', { scale: 2.6, colour: 0xff9cc0, y: 40 }),
    node('photo', { y: 40, angle: -2 }, frame, mainNode),
    risingHearts({ colours: [0xffffff, 0xffd0dd, 0xffe6b0], rate: 7, life: [2.5, 4], area: [600, 60] }, -420),
    ...lastEvening().comments.map(comment),
    assign(ribbon('title', '改造成功', 'coral', 470), { y: 425 }),
    surface('likes', 'pill', { y: -348, width: 330, height: 96 }, heart, likes),
    yesBtn,
  );
  made.attach(page);
  return made;
}
