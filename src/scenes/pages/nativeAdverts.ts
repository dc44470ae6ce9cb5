import { NativebannerPage } from '../../common/NativebannerPage';
import { NativeInterPage } from '../../common/NativeInterPage';
import { OppoADBtn } from '../../common/OppoADBtn';
import { component, Label, type Node, type NodeProps, node, Sprite } from '../../engine';
import { closeButton, dim, panel, SOFT_INK, text, textButton } from '../kit';

/** The button that looks at a banner's advert, for scenes and pages. */
export function advertButton(props: NodeProps = {}): Node {
  const reaction = component(OppoADBtn);
  const made = textButton('OppoADBtn', '查看广告', { tone: 'cream', ...props }, () => reaction.onClick_Btn());
  made.attach(reaction);
  return made;
}

/** An advert of the host in the game's own frame, over a dimmed scene. */
function advertPage(name: string, page: NativebannerPage | NativeInterPage) {
  const title = text('title', '', { y: 330, size: 40, weight: 900, width: 480, height: 60 });
  const words = text('msg', '', { y: -250, size: 28, width: 480, height: 90 });
  const image = node('icon', { width: 480, height: 480, y: 40 }, component(Sprite, { stretched: true }));
  page.title = title.getComponent(Label)!;
  page.msg = words.getComponent(Label)!;
  const look = () => page.ClickBtn();
  const made = node(
    name,
    { active: false, blocksTouches: true },
    dim(),
    panel(
      'box',
      { width: 580, height: 860, tone: 'lavender' },
      title,
      image,
      words,
      textButton('lookBtn', '查看详情', { y: -355, tone: 'mint' }, look),
      text('mark', '广告', { x: -230, y: 395, size: 24, colour: SOFT_INK }),
      closeButton({ x: 270, y: 410 }, () => page.CloseBtnClick()),
    ),
  );
  made.attach(page);
  return { made, image: image.getComponent(Sprite)! };
}

export function nativeBanner(): Node {
  const page = component(NativebannerPage);
  const { made, image } = advertPage('nativebanner', page);
  page.icon = image;
  return made;
}

export function nativeInterstitial(): Node {
  const page = component(NativeInterPage);
  const { made, image } = advertPage('nativeInter', page);
  page.adTex = image;
  return made;
}
