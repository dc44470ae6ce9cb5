import { OpenPage } from '../../common/OpenPage';
import { Animation, assign, component, Label, type Node, node, Sprite } from '../../engine';
import { captions, introPages } from '../intro/pages';
import { blocker, Cover, hold, surface, text, textButton } from '../kit';

const PAGE = { width: 750, height: 1668 };
/** The widest screen. */
const WIDEST = 1000;

/** The intro of seven pages. */
export function openPage(): Node {
  const script = new OpenPage();
  const pages = introPages();
  for (const [i, page] of pages.entries()) assign(page, { x: PAGE.width * (i + 0.5), active: i === 0 });
  // The last one waits above the page before it.
  assign(pages.at(-1)!, { x: pages.at(-2)!.x, y: PAGE.height });
  const scenes = node('scenes', { x: -PAGE.width / 2 }, ...pages);

  const txt = text('txt', '', { size: 36, weight: 900, width: 600, height: 130 });
  const caption = hold(surface('caption', 'card', { width: 670, height: 170 }, txt), { bottom: 56 });
  const skip = () => script.onClick_skip();
  const skipBtn = textButton('skipBtn', '跳过', { tone: 'cream', width: 170, scale: 0.86 }, skip);
  const startBtn = textButton('skipBtn', '出发', { width: 300, scale: 1.15, active: false }, skip);

  assign(script, { scenes, caption, skipBtn, startBtn, txt: txt.getComponent(Label)!, strs: captions });
  script.pages = pages.map((page) => page.getComponent(Animation)!);
  const made = blocker(
    'openPage',
    node('view', { width: WIDEST, height: PAGE.height }, component(Cover), scenes, curtain('left'), curtain('right')),
    caption,
    hold(skipBtn, { right: 16, top: 60 }),
    hold(startBtn, { bottom: 222 }),
  );
  made.attach(script);
  return made;
}

/** Hangs at a side of the pages, where wide screens would show the next one. Narrow ones see nothing of its edge. */
const curtain = (side: 'left' | 'right'): Node => {
  const end = side === 'left' ? -1 : 1;
  return node(
    'curtain',
    { x: end * (PAGE.width / 2 + 1), scaleX: -end },
    component(Sprite, { picture: 'open_curtain', pinned: true }),
  );
};
