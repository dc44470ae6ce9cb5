import { LoadingStar } from '../../common/LoadingStar';
import { component, Label, type Node, node, Sprite } from '../../engine';
import { WaitingPage } from '../../game/UI/WaitingPage';
import { blocker, closeButton, dim, TONE_INK, text } from '../kit';

/** Covers the scene while a page's pictures are loading. */
export function waitingPage(): Node {
  const page = new WaitingPage();
  const stars = [-90, 0, 90].map((x, i) =>
    node(
      'star',
      { x, y: 40, scale: 0.8 },
      component(Sprite, { picture: 'icon_star' }),
      component(LoadingStar, { blingTime: 0.45 + i * 0.15 }),
    ),
  );
  const about = text('txt', '加载中...', { y: -50, size: 36, weight: 900, outlined: TONE_INK.lavender });
  page.label = about.getComponent(Label)!;
  const made = blocker(
    'waitingPage',
    dim(),
    ...stars,
    about,
    closeButton({ y: -170 }, () => page.CloseBtnClick()),
  );
  made.attach(page);
  return made;
}
