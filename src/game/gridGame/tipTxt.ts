import { ToolType } from './rules/Round';

const { Hammer, Bow, Signle, RefreshReady } = ToolType;

/** What the tools do, in the player's words. */
export const tipTxt: Record<number, string> = {
  [Hammer]: '点击消除一整行和一整列的方块',
  [Bow]: '点击炸掉周围的方块',
  [Signle]: '点击空白增加一个方块',
  [RefreshReady]: '把待选的3组方块刷新成3个单方块',
};
