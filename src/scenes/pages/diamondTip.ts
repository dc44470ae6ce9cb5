import { Button, component, DimHoles, type Node, node } from '../../engine';
import { DiamondTip } from '../../game/UI/DiamondTip';
import { blocker, FULL, hold, picture, surface, text, textButton } from '../kit';

/** Over the later missions, where it hides nothing of which it speaks. */
const BUBBLE = { y: -150, width: 650, height: 150 };

/** Explains the daily missions over their box. */
export function diamondTip(): Node {
  const page = new DiamondTip();
  const bubble = (name: string, words: string, active: boolean) =>
    surface(
      name,
      'card_gold',
      { ...BUBBLE, active },
      text('txt', words, { width: 590, height: 120, size: 32, weight: 900 }),
    );
  page.boxNode = bubble('boxNode', '队友们送来了新的订单！', true);
  page.tip1 = bubble('tip1', '队友们的订单来啦，\n完成订单就能兑换礼盒哦~', false);
  page.tip2 = bubble('tip2', '完成所有订单获得额外宝石礼包奖励~', false);
  page.arrowNode = picture('arrow', 'pointer', { active: false });
  page.clickBox = node('clickBox', {}, component(Button, { onClick: () => page.CheckClick() }));
  page.closeNode = textButton('close', '知道了', { tone: 'mint', y: BUBBLE.y - 106 }, () => page.CloseBtnClick());
  page.closeNode.active = false;
  page.light = node('light', { active: false });
  const dark = node('dark', { colour: 0x3d2444, opacity: 165 }, component(DimHoles, { holes: [page.light] }));
  const made = blocker(
    'diamondTip',
    hold(dark, FULL),
    ...[page.light, page.boxNode, page.tip1, page.tip2, page.clickBox, page.arrowNode, page.closeNode],
  );
  made.attach(page);
  return made;
}
