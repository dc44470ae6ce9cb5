import type { StageNode } from '../drawing';
import { FONT_SIZE, GAP, isShownPale, pickerHeight, privacySlot, promptButtonX, webViewSize } from '../layout';
import { LINK_COLOUR, loadPolicyText, privacyWords } from '../privacy';
import { type Dialogs, type PickerRow, type PolicyDocument, type Press, staysOpen } from '../renderer';
import { type AltStage, fromMiddle, SHADE } from './stage';

const ROW_HEIGHT = 40;
const PICKER_SHADE = '#00000080';
const title = { size: 32, colour: '#262626', fit: 'wrap' } as const;
const reading = { size: 18, colour: '#606060', lineHeight: 26, align: 'left', fit: 'wrap' } as const;

/** The dialogs on the second engine. */
export class AltDialogs implements Dialogs {
  private webView?: StageNode;
  private privacy?: StageNode;

  constructor(private readonly stage: AltStage) {}

  showMsgTip(text: string) {
    const { stage } = this;
    const { width, height } = stage.size;
    const root = stage.getRootNode();
    if (!root) return;
    const place = { x: 5 - width / 2, y: -height / 4, width: width - 10 };
    const tip = stage.addLabel(root, text, { size: FONT_SIZE, fit: 'wrap' }, place);
    tip.animate({ y: tip.y - 100 }, 1, () => tip.animate({ y: tip.y - 50, opacity: 0 }, 0.5, () => tip.destroy()));
  }

  showPickerDialog<Value>(
    heading: string,
    rows: readonly PickerRow<Value>[],
    onPick: (value: Value) => void,
    isKept = false,
  ) {
    const { stage } = this;
    const root = stage.getRootNode();
    if (!root) return;
    const layer = stage.addLayer(root, PICKER_SHADE);
    stage.onClick(layer, () => layer.destroy());
    const size = { width: stage.size.width - 100, height: pickerHeight(rows.length) };
    const box = stage.addFilled(layer, '#a7a7a7ff', fromMiddle(layer, size));
    stage.onClick(box);
    stage.addLabel(box, heading || '标题', { size: 36, align: 'left' }, { x: 5, y: 10 });
    const area = { x: 5, y: 50, width: size.width - 10, height: size.height - 55 };
    const content = this.addList(stage.addFilled(box, '#616161ff', area));
    rows.forEach(({ text, value }, i) => {
      const place = { y: i * (ROW_HEIGHT + GAP), width: area.width, height: ROW_HEIGHT };
      const row = stage.addFilled(content, '#0000003f', place);
      const look = { size: FONT_SIZE, align: 'left', fit: 'shrink' } as const;
      stage.addLabel(row, text.trimEnd(), look, { x: 5, width: area.width - 10, height: ROW_HEIGHT });
      stage.onClick(row, () => {
        onPick(value);
        if (!isKept) layer.destroy();
      });
    });
    content.height = Math.max(area.height, rows.length * (ROW_HEIGHT + GAP) - GAP);
  }

  showPromptDialog(
    heading: string,
    content: string,
    buttons: readonly string[],
    presses: readonly (Press | undefined)[],
  ) {
    const { stage } = this;
    stage.withRoot((root) => {
      const layer = stage.addLayer(root, PICKER_SHADE);
      stage.onClick(layer);
      const box = this.addBox(layer, 460, 320);
      this.addTitle(box, heading || '标题');
      const text = stage.addLabel(box, content || '正文', { size: 24, colour: '#606060', fit: 'wrap' }, { width: 410 });
      Object.assign(text, { x: 25, y: 145 - text.height / 2 });
      buttons.forEach((name, i) => {
        const size = { width: 160, height: 56 };
        const button = box.add(fromMiddle(box, { ...size, x: promptButtonX(i, buttons.length), y: -110 }));
        button.showFile('res/_kxsdk_ui/btn_01.png', '27,27,27,27,1');
        stage.addLabel(button, name || `按钮${i + 1}`, { size: 30, fit: 'shrink' }, size);
        stage.onClick(button, () => {
          if (!staysOpen(stage.sdk, presses[i])) layer.destroy();
        });
      });
    });
  }

  showWebView(heading: string, address: string) {
    this.closeWebView();
    const { stage } = this;
    const root = stage.getRootNode();
    if (!root) return;
    const layer = stage.addLayer(root, SHADE);
    this.webView = layer;
    stage.onClick(layer, () => this.closeWebView());
    const { width, height } = webViewSize(stage.size);
    const box = this.addBox(layer, width, height);
    this.addTitle(box, heading || '标题');
    const content = this.addList(box.add({ x: 25, y: 65, width: width - 50, height: height - 70 }));
    loadPolicyText(stage.sdk, address, (text) => {
      if (content.isValid) this.addLine(content, text);
    });
  }

  closeWebView() {
    this.webView?.destroy();
    this.webView = undefined;
  }

  showPrivacyDialog(
    heading: string,
    documents: readonly PolicyDocument[],
    buttons: readonly string[],
    presses: readonly (Press | undefined)[],
  ) {
    const { stage } = this;
    stage.withRoot((root) => {
      if (this.privacy) return;
      const layer = stage.addLayer(root, SHADE);
      this.privacy = layer;
      const box = this.addBox(layer, 400, 400);
      this.addTitle(box, heading || '标题', '#606060');
      const content = this.addList(box.add({ x: 25, y: 65, width: 350, height: 260 }));
      const { opening, rest } = privacyWords(stage.sdk);
      this.addLine(content, opening);
      for (const { name, url } of documents) {
        const link = this.addLine(content, `《${name}》`, LINK_COLOUR);
        stage.onClick(link, () => this.showWebView(name, url));
      }
      this.addLine(content, rest);
      buttons.forEach((text, i) => {
        const { slot, width } = privacySlot(i, buttons.length);
        const isPale = isShownPale(i, buttons.length);
        const place = { x: slot * i + (slot - width) / 2 + 10, y: 340, width, height: 40 };
        const button = stage.addFilled(box, isPale ? '#E6E6E6' : '#6495ED', place);
        const look = { size: 22, colour: isPale ? '#9CB0DE' : '#ffffff', fit: 'shrink' } as const;
        stage.addLabel(button, text, look, { width, height: 40 });
        stage.onClick(button, () => {
          if (staysOpen(stage.sdk, presses[i])) return;
          layer.destroy();
          this.privacy = undefined;
        });
      });
    });
  }

  private addBox(layer: StageNode, width: number, height: number) {
    const box = layer.add(fromMiddle(layer, { width, height }));
    box.showFile('res/_kxsdk_ui/bg_01.png', '40,40,40,40,0');
    this.stage.onClick(box);
    return box;
  }

  private addTitle(box: StageNode, text: string, colour: `#${string}` = title.colour) {
    this.stage.addLabel(box, text, { ...title, colour }, { y: 20, width: box.width });
  }

  /** What scrolls within an area. */
  private addList(area: StageNode) {
    area.clip();
    const content = area.add({ width: area.width });
    area.scroll(content);
    return content;
  }

  private addLine(list: StageNode, text: string, colour: `#${string}` = reading.colour) {
    const line = this.stage.addLabel(list, text, { ...reading, colour }, { y: list.height, width: list.width });
    list.height += line.height;
    return line;
  }
}
