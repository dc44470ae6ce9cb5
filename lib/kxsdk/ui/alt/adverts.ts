import type { Place, StageNode } from '../drawing';
import { bannerParts, placed } from '../layout';
import type { AdvertDrawings, AdvertLook } from '../native';
import { type AltStage, fromMiddle, SHADE } from './stage';

const WHITE = '#FFFFFFFF';
const GREEN = '#64DC32';
const BLACK = '#000000';

/** How the second engine draws native adverts. */
export function altAdvertDrawings(stage: AltStage): AdvertDrawings<StageNode> {
  return {
    banner(root, look, style) {
      const { data } = look;
      const k = style.width;
      const parts = bannerParts(stage.size, style);
      const banner = stage.addFilled(root, WHITE, { ...fromMiddle({ width: 0, height: 0 }, parts.root), order: 1010 });
      const within = (part: Parameters<typeof fromMiddle>[1]) => fromMiddle(banner, part);
      stage.onClick(banner, look.click);
      addPicture(banner.add(within(parts.picture)), data.url);
      addIcon(banner, data.icon, within(parts.icon));
      addCall(banner, look, 18 * k, within(parts.button));
      const textLook = { colour: BLACK, align: 'left', fit: 'shrink' } as const;
      stage.addLabel(banner, data.title || '', { ...textLook, size: 24 * k }, within(parts.title));
      stage.addLabel(banner, data.desc || '', { ...textLook, size: 18 * k, isAtTop: true }, within(parts.desc));
      addCorners(banner, look, 34 * k, k);
      return banner;
    },

    inter(root, look) {
      const { data } = look;
      const layer = stage.addLayer(root, SHADE, 1000);
      stage.onClick(layer);
      const side = 0.86 * Math.min(layer.width, layer.height);
      const content = layer.add(fromMiddle(layer, { width: side, height: side }));
      const panelSize = { width: side, height: (side * 9) / 16 };
      const panel = content.add(panelSize);
      if (data.url) panel.showFile(data.url);
      else panel.fill(WHITE);
      stage.onClick(panel, look.click);
      const [icon, inset] = [side / 7, 0.02 * side];
      addIcon(panel, data.icon, { x: inset, y: inset, width: icon, height: icon });
      addCorners(panel, look, 34);
      const text = { y: panelSize.height + 10, width: side, height: 36 };
      const textLook = { size: 24, fit: 'shrink', isAtTop: true } as const;
      stage.addLabel(content, data.desc || data.title || 'desc', textLook, text);
      const width = side / 2.5;
      const button = { x: (side - width) / 2, y: text.y + text.height + 10, width, height: (width * 5) / 16 };
      stage.onClick(addCall(content, look, 24, button), look.click);
      return layer;
    },

    embedded(root, look, style) {
      const { width, height } = stage.size;
      const size = { width: width * style.width, height: height * style.height };
      const place = fromMiddle({ width: 0, height: 0 }, { ...placed(stage.size, size, style), ...size });
      const view = stage.addFilled(root, WHITE, { ...place, order: 1010 });
      stage.onClick(view, look.click);
      addPicture(view.add(size), look.data.url || look.data.icon);
      addCorners(view, look, 24);
      return view;
    },
  };

  function addPicture(node: StageNode, address: string | undefined) {
    if (address) node.showFile(address);
  }

  function addIcon(parent: StageNode, address: string | undefined, place: Place) {
    const icon = parent.add(place);
    if (address) icon.showFile(address);
    else icon.fill('#DC0032FF');
  }

  function addCall(parent: StageNode, { data }: AdvertLook, size: number, place: Place) {
    const button = stage.addFilled(parent, GREEN, place);
    const { width, height } = button;
    stage.addLabel(button, data.targetTitle || '点击查看', { size, fit: 'shrink' }, { width, height });
    return button;
  }

  function addCorners(node: StageNode, look: AdvertLook, cross: number, scale = 1) {
    const close = node.add({ x: node.width - cross, width: cross, height: cross });
    close.showFile('res/_kxsdk_ui/native_adv_close.png');
    stage.onClick(close, look.close);
    const [width, height] = [44 * scale, 24 * scale];
    const tag = node.add({ x: node.width - width, y: node.height - height, width, height });
    tag.showFile('res/_kxsdk_ui/native_adv_tag.png');
  }
}
