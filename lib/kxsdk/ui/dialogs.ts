/*
 * Builds the SDK's tips, pickers, prompts, text windows and privacy dialog out of nodes on the
 * game's canvas. A dialog is a layer over the canvas with a box on it, and its rows or buttons can
 * end that layer. Without a canvas a tip, picker or text window is dropped, while a prompt or
 * privacy dialog tries again after 0.1 seconds. Those two also come back if their layer ends by
 * anything but their own closing function.
 */
import { KXTimer } from '../tools/timer';
import type { MCCanvas } from './canvas';
import type { Colour, Place, UiNode } from './drawing';
import { FONT_SIZE, GAP, isShownPale, pickerHeight, privacySlot, promptButtonX, webViewSize } from './layout';
import { loadPolicyText, privacyPieces } from './privacy';
import { type Dialogs, type PickerRow, type PolicyDocument, type Press, staysOpen } from './renderer';

const ROW_HEIGHT = 40;
/** Covers every canvas. */
const COVER = { width: 2048, height: 2048 };
const INK: Colour = '#262626';

export class MCDialogs implements Dialogs {
  private showWebViewNode?: UiNode;
  /**
   * Set while the privacy dialog is on the canvas, so that a second call does nothing; the layer's
   * own end empties it.
   */
  private showPrivacyNode?: UiNode;

  constructor(private readonly canvas: MCCanvas) {}

  showMsgTip(text: string) {
    const nodeCanvas = this.canvas.getNodeCanvas();
    if (!nodeCanvas) return;
    const place = { y: nodeCanvas.height / 4, width: nodeCanvas.width, height: FONT_SIZE };
    // The outline keeps it readable over any scene.
    const look = { size: FONT_SIZE, fit: 'wrap', outline: { colour: '#000000', width: 1 } } as const;
    const tip = this.canvas.addLabel(nodeCanvas, text, look, place);
    tip.animate({ y: tip.y + 50 }, 1.5, () => tip.destroy());
  }

  showPickerDialog<Value>(
    title: string,
    rows: readonly PickerRow<Value>[],
    onPick: (value: Value) => void,
    isKept = false,
  ) {
    const { canvas } = this;
    const nodeCanvas = canvas.getNodeCanvas();
    if (!nodeCanvas) return;
    const root = canvas.addLayer(nodeCanvas, nodeCanvas, () => root.destroy());
    // The bounds in pickerHeight, 430 to 826 over 9 rows, come to 44 a row, which is ROW_HEIGHT
    // plus GAP; change them together.
    const [width, height] = [nodeCanvas.width - 100, pickerHeight(rows.length)];
    const box = canvas.addFilled(root, '#a7a7a7ff', { width, height });
    canvas.takeTouches(box);
    const titlePlace = { y: height / 2 - 25, width: width - 10, height: 40 };
    canvas.addLabel(box, title, { size: 40, fit: 'shrink' }, titlePlace);

    const area = { width: width - 10, height: height - 50 };
    // The list ends 5 above the box's lower edge and starts where the title stops: in a box 430
    // high it reaches from -210 to 170, and the title from 170 to 210.
    const list = canvas.addFilled(box, '#616161ff', { ...area, y: 5 - height / 2 + area.height / 2 });
    // The last row has no gap after it, so 3 rows take 128. With few rows or none the content is
    // still as high as the list.
    const rowsHeight = rows.length * (ROW_HEIGHT + GAP) - GAP;
    const content = this.addScrolled(list, { x: -area.width / 2, anchorX: 0 }, Math.max(area.height, rowsHeight));
    rows.forEach(({ text, value }, i) => {
      // The content's own point is its upper left corner, so the rows' middles go down from it:
      // -20, -64, -108.
      const y = -i * (ROW_HEIGHT + GAP) - ROW_HEIGHT / 2;
      const row = canvas.addFilled(content, '#0000003f', {
        x: area.width / 2,
        y,
        width: area.width,
        height: ROW_HEIGHT,
      });
      const look = { size: FONT_SIZE, lineHeight: FONT_SIZE, align: 'left', fit: 'shrink' } as const;
      canvas.addLabel(row, text.trimEnd(), look, { width: area.width - 10, height: ROW_HEIGHT });
      canvas.onClick(row, () => {
        onPick(value);
        if (!isKept) root.destroy();
      });
    });
  }

  showPromptDialog(
    title: string,
    content: string,
    buttons: readonly string[],
    presses: readonly (Press | undefined)[],
  ) {
    const { canvas } = this;
    const nodeCanvas = canvas.getNodeCanvas();
    const showLater = () => this.later(0.1, () => this.showPromptDialog(title, content, buttons, presses));
    if (!nodeCanvas) {
      canvas.sdk.log.warn('MCPanelCreator.showPromptDialog nodeCanvas not found!');
      return showLater();
    }
    const root = canvas.addLayer(nodeCanvas, nodeCanvas);
    // Hooks the layer's end before anything is drawn on it, so the prompt returns with the same
    // arguments until a button closes it.
    const close = this.surviveUntilClosed(root, showLater);
    const box = this.addBox(root, 460, 320);
    canvas.addLabel(box, title || '标题', { size: 32, colour: INK, fit: 'shrink' }, { y: 115, width: 450, height: 40 });
    const contentPlace = { y: 5, width: 410, height: 160 };
    canvas.addLabel(box, content || '内容', { size: 24, colour: '#606060', fit: 'shrink' }, contentPlace);
    buttons.forEach((text, i) => {
      const x = promptButtonX(i, buttons.length);
      const button = box.add({ x, y: -110, width: 160, height: 56 });
      canvas.addUiSprite(button, 'btn_01', true);
      canvas.addLabel(button, text || `按钮${i + 1}`, { size: 30, fit: 'shrink' }, { width: 150, height: 46 });
      canvas.registerTouchHandler(button, (touch) => {
        // A finger that moves leaves the size alone; an ended and a cancelled touch both bring it
        // back to 1.
        if (touch.phase !== 'moved') button.scale = touch.phase === 'began' ? 1.1 : 1;
        if (canvas.isTouchEventClick(touch) && !staysOpen(canvas.sdk, presses[i])) close();
      });
    });
  }

  showWebView(title: string, address: string) {
    // Goes first, so that an open window is gone even when there is no canvas for the new one.
    this.closeWebView();
    const { canvas } = this;
    const nodeCanvas = canvas.getNodeCanvas();
    if (!nodeCanvas) return;
    const root = canvas.addLayer(nodeCanvas, COVER, () => this.closeWebView());
    this.showWebViewNode = root;
    const { width, height } = webViewSize(nodeCanvas);
    const box = this.addBox(root, width, height);
    const titlePlace = { y: height / 2 - 40, width: width - 10, height: 40 };
    canvas.addLabel(box, title, { size: 32, colour: INK, fit: 'shrink' }, titlePlace);
    // The area starts at the title's lower edge and leaves 20 below it: in a window 500 high it
    // reaches from 190 down to -230.
    const area = box.add({ y: -20, width: width - 50, height: height - 80 });
    const content = this.addScrolled(area, {}, 0);
    loadPolicyText(canvas.sdk, address, (text) => {
      // The text may come after the window was closed or replaced, and then there is nothing left
      // to write on.
      if (!content.isValid) return;
      const look = { size: 18, colour: '#000000', lineHeight: 26, align: 'left', fit: 'wrap' } as const;
      const label = canvas.addLabel(content, text, look, { width: area.width, anchorY: 1 });
      this.growWith(content, label);
    });
  }

  closeWebView() {
    this.showWebViewNode?.destroy();
    this.showWebViewNode = undefined;
  }

  showPrivacyDialog(
    title: string,
    documents: readonly PolicyDocument[],
    buttons: readonly string[],
    presses: readonly (Press | undefined)[],
  ) {
    if (this.showPrivacyNode) return;
    const { canvas } = this;
    const { sdk } = canvas;
    const nodeCanvas = canvas.getNodeCanvas();
    const showAgain = () => this.showPrivacyDialog(title, documents, buttons, presses);
    if (!nodeCanvas) {
      sdk.log.warn('MCPanelCreator.showPrivacyDialog nodeCanvas not found!');
      return this.later(0.1, showAgain);
    }
    const root = canvas.addLayer(nodeCanvas, COVER);
    this.showPrivacyNode = root;
    // The short wait matters: the handler below must empty showPrivacyNode first, or the check at
    // the top would swallow the repeated call.
    const close = this.surviveUntilClosed(root, () => this.later(1 / 60, showAgain));
    root.onDestroy(() => {
      this.showPrivacyNode = undefined;
    });
    const box = this.addBox(root, 400, 400);
    const titleLook = { size: 32, colour: '#000000', fit: 'shrink' } as const;
    canvas.addLabel(box, '隐私政策', titleLook, { y: 160, width: 390, height: 40 });
    const content = this.addScrolled(box.add({ y: 3, width: 350, height: 260 }), {}, 0);
    const text = content.add({ width: 344, anchorY: 1 });
    const look = { size: 18, colour: '#000000', lineHeight: 26, align: 'left', fit: 'wrap' } as const;
    text.writePieces(
      privacyPieces(sdk, documents, (name, url) => this.showWebView(name, url)),
      {
        ...look,
        outline: { colour: '#ffffff', width: 2 },
      },
    );
    this.growWith(content, text);

    buttons.forEach((label, i) => {
      // Two buttons get slots of 190, from -190 and from 0, so their middles are at -95 and 95 and
      // each is 120 wide.
      const { left, slot, width } = privacySlot(i, buttons.length);
      const isPale = isShownPale(i, buttons.length);
      const place = { x: left + slot / 2, y: -160, width, height: 40 };
      const button = canvas.addFilled(box, isPale ? '#e6e6e6ff' : '#6495edff', place);
      const outline = isPale ? ({ colour: '#e6e6e6', width: 1 } as const) : undefined;
      const look = { size: 22, colour: isPale ? '#9cb0de' : '#ffffff', fit: 'shrink', outline } as const;
      canvas.addLabel(button, label, look, { width, height: 40 });
      canvas.onClick(button, () => {
        if (!staysOpen(sdk, presses[i])) close();
      });
    });
  }

  private addBox(root: UiNode, width: number, height: number) {
    const box = root.add({ width, height });
    this.canvas.takeTouches(box);
    this.canvas.addUiSprite(box, 'bg_01', true);
    return box;
  }

  /** What scrolls within an area, from its top. */
  private addScrolled(area: UiNode, place: Place, height: number) {
    area.clip();
    // The content's upper edge lies on that of the area. The caller's place may override x and the
    // anchors, as the picker's does, but the height comes last and wins.
    const content = area.add({ y: area.height / 2, width: area.width, anchorY: 1, ...place, height });
    area.scroll(content);
    return content;
  }

  private growWith(content: UiNode, text: UiNode) {
    const take = () => {
      content.height = text.height;
    };
    take();
    text.onResize(take);
  }

  /** Shows a dialog again that goes in any other way than by the function that is returned. */
  private surviveUntilClosed(root: UiNode, showAgain: () => void) {
    let isWanted = false;
    root.onDestroy(() => {
      if (!isWanted) showAgain();
    });
    return () => {
      // Must be set before the destroy, whose handler reads it; the other way round a button would
      // bring the dialog back.
      isWanted = true;
      root.destroy();
    };
  }

  private later(seconds: number, run: () => void) {
    KXTimer.callLater(this.canvas.sdk, seconds, run);
  }
}
