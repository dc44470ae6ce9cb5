import type { GameConfig } from '../types';

const texts: Record<string, string> = {
  tool1: '锤子可以敲掉一整行和一整列的方块。',
  tool2: '蝴蝶结炸弹能清掉周围的一切，包括石头！',
  tool3: '在空格里补上一个小方块。',
  tool4: '把三组方块都换成单个的小方块。',
  qtool1: '开局放一个横向火箭，点一下清掉一整行。',
  qtool2: '开局放一个纵向火箭，点一下清掉一整列。',
  qtool3: '开局放一个彩球，点一下清掉同色方块。',
  block6: '消除带有小物品的方块，就能收集它。',
  block11: '填满它所在的行、列或九宫格，打碎花盆。',
  block12: '旧墙纸有两层，撕掉两层才能露出方块。',
  block13: '气球连在一起，破一个就会全部破掉。',
  block14: '泡沫盖住了方块，先把泡沫冲掉吧。',
  block16: '收集苹果，可以获得额外奖励！',
  block17: '石头消不掉，但它也能帮你凑满一行。',
  block18: '道具箱要敲四次，打开会送你一个道具。',
  block19: '每消除一次，就能拿到一瓶指甲油。',
  block20: '消除四次，把草莓蛋糕装饰好。',
  block21: '消除三次，把香水瓶装满。',
  block22: '每消除一次，就能倒出一杯汽水。',
  block23: '每消除两次，玫瑰就会开一朵。',
  block24: '每消除一次，贝壳就送出一颗珍珠。',
  block25: '消除两次，小鸡就会破壳而出。',
  block26: '每消除一次，按出一滴护肤乳。',
  block27: '每消除一次，相机就会拍出一张照片。',
  block28: '消除三次，蛹里会飞出一只蝴蝶。',
};

/** What the grid puzzle says when it shows a tool, a prop or an item for the first time. */
export const gridIntro: GameConfig['gridIntro'] = Object.fromEntries(
  Object.entries(texts).map(([name, intro]) => [name, { intro }]),
);
