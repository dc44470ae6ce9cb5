import { component, Label, type Node, node, ScrollView } from '../../engine';
import { RankPageUI, ROWS } from '../../game/UI/RankPageUI';
import { RankRow } from '../../game/UI/RankRow';
import { blocker, dim, list, panel, picture, SOFT_INK, surface, text } from '../kit';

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
  Object.assign(row, { nameLabel: labelOf(name), num: labelOf(rank), likenum: labelOf(likes) });
  const heart = picture('heart', 'icon_heart', { x: 148, scale: 0.42 });
  node('row', ROW, row, bg, bg1, ...medals, rank, name, heart, likes);
  return row;
}

/** The ranking after a chapter. */
export function rankPage(): Node {
  const rows = Array.from({ length: ROWS }, rankRow);
  const { view, content } = list('Rect', { width: 680, height: 800, y: -30 });
  content.setSize(680, 4210);
  for (const row of rows) content.add(row.node);
  const box = panel('box', { width: 640, height: 940, tone: 'lavender', title: '比赛排名' }, view);
  const page = blocker('rankPage', dim(), box);
  page.addComponent(RankPageUI, { rows, ContentNode: content, Rect: view.getComponent(ScrollView) });
  return page;
}
