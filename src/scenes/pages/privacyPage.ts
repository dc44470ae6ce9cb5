import type { Node } from '../../engine';
import { PrivacyPageUI } from '../../game/UI/PrivacyPageUI';
import { blocker, closeButton, dim, longText, panel, text, textButton } from '../kit';
import { PRIVACY_POLICY, USER_AGREEMENT } from '../legalTexts';

/** Leads to the two legal texts. */
export function privacyPage(): Node {
  const script = new PrivacyPageUI();
  script.page1 = fullText('page1', '隐私政策', PRIVACY_POLICY, () => script.page1Close());
  script.page2 = fullText('page2', '用户协议', USER_AGREEMENT, () => script.page2Close());
  const box = panel(
    'box',
    { width: 600, height: 560, title: '温馨提示' },
    text('txt', '感谢对本公司游戏的支持，请仔细阅读用户协议和隐私政策。', { y: 115, width: 470, size: 32 }),
    textButton('page1Btn', '隐私政策', { tone: 'cream', x: -125, y: -30, width: 230 }, () => script.Page1Click()),
    textButton('page2Btn', '用户协议', { tone: 'cream', x: 125, y: -30, width: 230 }, () => script.Page2Click()),
    textButton('closeBtn', '确定', { y: -170, width: 300 }, () => script.CloseBtnClick()),
  );
  const made = blocker('privacyPage', dim(), box, script.page1, script.page2);
  made.attach(script);
  return made;
}

function fullText(name: string, title: string, content: string, onClose: () => void): Node {
  const made = blocker(
    name,
    panel(
      'box',
      { width: 680, height: 1000, title, tone: 'lavender' },
      longText('text', content, { y: -30, width: 560, height: 800 }),
      closeButton({ x: 315, y: 460 }, onClose),
    ),
  );
  made.active = false;
  return made;
}
