import { assign, type Node } from '../../engine';
import { contentOf, Gift } from '../../game/DataMgr/gifts';
import { GetEnergy } from '../../game/UI/GetEnergy';
import { blocker, closeButton, dim, panel, picture, TONE_INK, text, textButton, videoButton } from '../kit';

/** The handbook's gift of energy. */
export function getenergy(): Node {
  const page = new GetEnergy();
  const [energy] = contentOf(Gift.Handbook);
  const watch = videoButton('ADBtn', '双倍奖励', { width: 284, x: -130, y: -130 }, () => page.ADBtnClick());
  const [width, height] = [620, 430];
  page.lockNode = assign(blocker('lockNode'), { active: false });
  page.box = panel(
    'box',
    { width, height, tone: 'mint', title: '恭喜获得' },
    picture('light', 'light', { x: -60, y: 45, scale: 0.75 }),
    picture('energy', 'icon_energy', { x: -60, y: 45, scale: 1.5 }),
    text('amount', `×${energy.amount}`, { x: 62, y: 45, size: 60, weight: 900, outlined: TONE_INK.mint }),
    watch,
    textButton('getBtn', '单倍奖励', { tone: 'mint', width: 230, x: 142, y: -130 }, () => page.GetBtnCLick()),
    closeButton({ x: width / 2 - 12, y: height / 2 - 12 }, () => page.CloseBtnCLick()),
  );
  const made = blocker('getenergy', dim(), page.box, page.lockNode);
  made.attach(page);
  return made;
}
