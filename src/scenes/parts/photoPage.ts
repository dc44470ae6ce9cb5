import { component, Layout, type Node, node, Sprite } from '../../engine';
import { ShotShow } from '../../game/common/ShotShow';
import { blocker, closeButton, dim, picture, stretched, textButton } from '../kit';

/** How large a photo is: a person in the wardrobe fits in, from the hair piece to the shoes. */
export const PHOTO = { width: 750, height: 1100 };
const SCALE = 0.72;
/** How far the frame's picture reaches beyond the photo. */
const BORDER = 14;

/** The page of the HUD's camera; hidden until there is a photo. */
export function photoPage(): ShotShow {
  const page = new ShotShow();
  const [width, height] = [PHOTO.width * SCALE, PHOTO.height * SCALE];
  const photo: Node = picture('photo', '', { scale: SCALE });
  page.photo = photo.getComponent(Sprite)!;
  page.areaNode = node('area', PHOTO);
  page.saveBtn = textButton('saveBtn', '保存', { tone: 'mint', sign: 'glyph_save' }, () => page.onClick_download());
  page.shareBtn = textButton('shareBtn', '分享', { tone: 'lavender' }, () => page.onClick_share());
  page.content = blocker(
    'photoPage',
    dim(),
    node(
      'print',
      { y: 60, angle: -1.5 },
      stretched('frame', 'photo_frame', width + 2 * BORDER, height + 2 * BORDER),
      photo,
      picture('tape', 'tape_coral', { y: height / 2 + 20, angle: 3, scale: 1.2 }),
      closeButton({ x: width / 2 + 6, y: height / 2 + 6 }, () => page.onClick_close()),
    ),
    node('buttons', { y: -455 }, component(Layout, { fits: true, spacingX: 40 }), page.saveBtn, page.shareBtn),
  );
  page.content.active = false;
  return page;
}
