import { AdIcon } from '../../common/AdIcon';
import { assign, Label, type Node, node } from '../../engine';
import { levelRewards } from '../../game/blockGame/levelRewards';
import { ChallengeUI } from '../../game/UI/ChallengeUI';
import { popUp } from '../boxes/popUp';
import { card, closeButton, panel, picture, SOFT_INK, stretched, surface, TONE_INK, text, textButton } from '../kit';

const FIELD = { width: 120, height: 150 };
const labelOf = (made: Node) => made.getComponent(Label)!;

/** What a level pays, in lines below its number. */
const prizes = (level: number): Node[] =>
  levelRewards[level - 1].map(({ kind, amount }, line, { length }) =>
    node(
      kind,
      { y: -19 + ((length - 1) / 2 - line) * 40 },
      picture('icon', `icon_${kind}`, { x: -24, scale: 0.4 }),
      text('amount', amount, { x: 22, size: 30, weight: 900 }),
    ),
  );

/** The entry to the daily challenge. */
export function ChallengePage(): Node {
  const page = new ChallengeUI();
  const steps = levelRewards.map((_, index) => {
    const level = index + 1;
    const place = { ...FIELD, x: (level - 2.5) * 138, y: level % 2 ? -12 : 12 };
    const number = text('number', level, { y: 47, size: 40, weight: 900, colour: SOFT_INK });
    return {
      field: card(`level${level}`, place, number, ...prizes(level)),
      tick: surface(
        String(level),
        'card_mint',
        place,
        picture('star', 'star_lit', { scale: 0.9 }),
        picture('check', 'round_check', { x: 42, y: -56, scale: 0.5 }),
      ),
    };
  });
  page.tickNode = node('tickNode', {}, ...steps.map(({ tick }) => tick));
  const time = text('time', '', { size: 30, weight: 900, align: 'right' });
  page.timeLabel = labelOf(time);
  const number = text('num', '', { x: 112, size: 40, weight: 900, outlined: TONE_INK.coral });
  page.numLabel = labelOf(number);
  page.beginBtn = textButton('beginBtn', '开始挑战', { tone: 'coral', width: 340, y: -330 }, () =>
    page.BeginBtnClick(),
  );
  const video = picture('AD', 'glyph_video', { x: -105, y: 5, scale: 1.2 });
  video.addComponent(AdIcon);
  page.beginBtn.add(video);
  page.finishBtn = textButton('finishBtn', '明日再来', { tone: 'mint', width: 340, y: -330 }, () =>
    page.CloseBtnClick(),
  );
  page.giveUpBtn = textButton('giveUpBtn', '放弃', { tone: 'cream', width: 200, y: -495 }, () => page.CloseBtnClick());
  const box = panel(
    'box',
    { width: 640, height: 860, tone: 'lavender', title: '每日挑战' },
    picture('glow', 'light', { y: 215, scale: 1.1, colour: 0xffc4da }),
    picture('cat', 'sign_cat', { y: 215, scale: 2.3 }),
    surface(
      'clock',
      'pill',
      { y: 65, width: 330, height: 58 },
      assign(time, { x: -34 }),
      text('after', '小时后刷新', { x: 52, size: 28 }),
    ),
    node(
      'levels',
      { y: -75 },
      stretched('path', 'bar_track', 440, 30),
      ...steps.map(({ field }) => field),
      page.tickNode,
    ),
    node('tries', { y: -225 }, text('before', '今日剩余次数：', { x: -20, size: 34 }), number),
    page.beginBtn,
    page.finishBtn,
    page.giveUpBtn,
    closeButton({ x: 308, y: 418 }, () => page.CloseBtnClick()),
  );
  return popUp('ChallengePage', page, box);
}
