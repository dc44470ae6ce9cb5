import type { MCCanvas } from './canvas';
import type { Colour, Place, UiNode } from './drawing';
import { bannerParts, placed } from './layout';
import type { AdvertDrawings, AdvertLook } from './native';

const WHITE: Colour = '#ffffffff';
const RED: Colour = '#dc0032ff';
const GREEN: Colour = '#64dc32ff';
const BLACK: Colour = '#000000';

/** How the game's engine draws native adverts. */
export function advertDrawings(canvas: MCCanvas): AdvertDrawings<UiNode> {
  return {
    banner(nodeCanvas, look, style) {
      const { data } = look;
      const parts = bannerParts(nodeCanvas, style);
      const root = canvas.addFilled(nodeCanvas, WHITE, { ...parts.root, order: -10 });
      canvas.onClick(root, look.click);
      addPicture(root.add(parts.picture), data.url);
      addIcon(root.add(parts.icon), data.icon);
      addCall(root, look, 18, parts.button);
      const textLook = { colour: BLACK, align: 'left', fit: 'shrink' } as const;
      canvas.addLabel(root, data.title || '', { ...textLook, size: 24, lineHeight: 24 }, parts.title);
      canvas.addLabel(root, data.desc || '', { ...textLook, size: 18, lineHeight: 20, isAtTop: true }, parts.desc);
      addCorners(root, look, 34 * style.width, style.width);
      return root;
    },

    inter(nodeCanvas, look) {
      const { data } = look;
      const { width, height } = nodeCanvas;
      const root = canvas.addLayer(nodeCanvas, { width, height, order: -11 });
      const side = 0.86 * Math.min(width, height);
      const content = root.add({ width: side, height: side });
      canvas.takeTouches(content);
      const panelHeight = (side * 9) / 16;
      const panel = canvas.addFilled(content, WHITE, { y: (side - panelHeight) / 2, width: side, height: panelHeight });
      canvas.onClick(panel, look.click);
      addPicture(panel.add({ width: side, height: panelHeight }), data.url);
      const icon = side / 7;
      const inset = 0.02 * side + icon / 2;
      const iconPlace = { x: inset - side / 2, y: panelHeight / 2 - inset, width: icon, height: icon };
      addIcon(panel.add(iconPlace), data.icon);
      addCorners(panel, look, 34);

      const textTop = side / 2 - panelHeight - 10;
      const outline = { colour: BLACK, width: 1 };
      const textLook = { size: 24, lineHeight: 24, fit: 'shrink', isAtTop: true, outline } as const;
      canvas.addLabel(content, data.desc || data.title || '', textLook, { y: textTop - 18, width: side, height: 36 });
      const button = { width: side / 2.5, height: ((side / 2.5) * 5) / 16 };
      const call = addCall(content, look, 24, { ...button, y: textTop - 36 - 10 - button.height / 2 });
      canvas.onClick(call, look.click);
      return root;
    },

    embedded(nodeCanvas, look, style) {
      const size = { width: nodeCanvas.width * style.width, height: nodeCanvas.height * style.height };
      const place = { ...placed(nodeCanvas, size, style), ...size, order: -10 };
      const root = canvas.addFilled(nodeCanvas, WHITE, place);
      canvas.onClick(root, look.click);
      addPicture(root.add(size), look.data.url || look.data.icon);
      addCorners(root, look, 24);
      return root;
    },
  };

  function addPicture(node: UiNode, address: string | undefined) {
    if (address) canvas.addRemoteSprite(node, address);
  }

  function addIcon(node: UiNode, address: string | undefined) {
    if (address) canvas.addRemoteSprite(node, address);
    else canvas.addFillerSprite(node, RED);
  }

  function addCall(parent: UiNode, { data }: AdvertLook, size: number, place: Place) {
    const button = canvas.addFilled(parent, GREEN, place);
    const outline = { colour: GREEN, width: 1 };
    const { width, height } = button;
    canvas.addLabel(button, data.targetTitle || '点击查看', { size, fit: 'shrink', outline }, { width, height });
    return button;
  }

  /** The cross that closes the advert, and the tag that says what it is. */
  function addCorners(node: UiNode, look: AdvertLook, cross: number, scale = 1) {
    const [right, top] = [node.width / 2, node.height / 2];
    const close = node.add({ x: right - cross / 2, y: top - cross / 2, width: cross, height: cross });
    canvas.addUiSprite(close, 'native_adv_close');
    canvas.onClick(close, look.close);
    const [width, height] = [44 * scale, 24 * scale];
    const tag = node.add({ x: right - width / 2, y: height / 2 - top, width, height });
    canvas.addUiSprite(tag, 'native_adv_tag');
  }
}
