import { assign, component, Label, type Node, node, ScrollView } from '../../engine';
import { TaskData } from '../../game/DataMgr/TaskData';
import { lastEvening } from '../../game/UI/evenings';
import { RankPageUI, ROWS } from '../../game/UI/RankPageUI';
import { RankRow } from '../../game/UI/RankRow';
import { blocker, dim, list, panel, picture, SOFT_INK, surface, TONE_INK, text, textButton } from '../kit';

const ROW = { width: 550, height: 96 };
const labelOf = (made: Node) => made.getComponent(Label)!;

function rankRow(): RankRow {
  const medals = [1, 2, 3].map((rank) => picture(`medal${rank}`, `medal${rank}`, { x: -220, scale: 0.72 }));
  const bg = surface('bg', 'card', ROW);
  const bg1 = surface('bg1', 'card_gold', { ...ROW, active: false });
  const name = text('name', '', { x: -160, size: 34, width: 280, height: 60, align: 'left' });
  const rank = text('num', '', { x: -220, size: 36, weight: 900, colour: SOFT_INK });
  const likes = text('likenum', '', { x: 250, size: 32, weight: 900, align: 'right' });
  const row = component(RankRow, { bg, bg1, medals });
  assign(row, { nameLabel: labelOf(name), num: labelOf(rank), likenum: labelOf(likes) });
  const heart = picture('heart', 'icon_heart', { x: 112, scale: 0.42 });
  node('row', ROW, row, bg, bg1, ...medals, rank, name, heart, likes);
  return row;
}

/** The next chapter's person as a shadow, and what is heard of them. */
function atTheDoor(chapter: number): Node | undefined {
  const heard = lastEvening().atTheDoor;
  if (!heard) return undefined;
  const words = text('label', heard, { size: 26, width: 400, height: 40 });
  return node(
    'visitor',
    { x: 305, y: -515, active: false },
    picture('shadow', `person${chapter}_before`, { y: -80, colour: 0x6a4a96, scale: 0.42, angle: 8 }),
    surface('heard', 'pill', { x: -280, width: 430, height: 50 }, words),
  );
}

/** The ranking after a chapter. */
export function rankPage(): Node {
  const rows = Array.from({ length: ROWS }, rankRow);
  // Seven whole rows.
  const { view, content } = list('Rect', { width: 680, height: 740, y: -100 });
  content.setSize(680, 4210);
  for (const row of rows) content.add(row.node);
  const page = new RankPageUI();
  const won = text('won', '', { x: 50, y: 327 + 46, size: 40, weight: 900, outlined: TONE_INK.coral });
  const about = text('about', '', { x: 50, y: 327 - 2, size: 27, width: 460, height: 40 });
  const trophy = picture('trophy', 'trophy', { x: -238, y: 350, scale: 1 });
  const box = panel(
    'box',
    { width: 640, height: 970, y: 5, tone: 'lavender', title: '比赛排名' },
    trophy,
    won,
    about,
    view,
  );
  const nextBtn = textButton('nextBtn', '继续', { tone: 'coral', y: -600, width: 260, active: false }, () =>
    page.onClick_next(),
  );
  assign(page, { rows, ContentNode: content, Rect: view.getComponent(ScrollView)!, nextBtn });
  assign(page, { won: labelOf(won), about: labelOf(about) });
  const visitor = atTheDoor(TaskData.Instance.cStoryID);
  if (visitor) assign(page, { visitor });
  const made = blocker('rankPage', dim(), box, ...(visitor ? [visitor] : []), nextBtn);
  made.attach(page);
  return made;
}
