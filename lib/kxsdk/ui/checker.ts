import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { KXBase64 } from '../tools/base64';
import { clampf } from '../tools/numbers';
import { textOf } from '../tools/text';
import { MCPanelAlt } from './alt/panelAlt';
import { type Corner, watchCorners } from './corners';
import { DebugOverlay } from './debugOverlay';
import { button, label, newLine, type PanelItem } from './items';
import type { BannerStyle, EmbeddedStyle, NativeAdvert } from './native';
import { MCPanelCreator } from './panelCreator';
import { readDocuments } from './privacy';
import type { PickerRow, Press, ReferenceBox, Renderer } from './renderer';

/** Seconds after which a tap in a corner begins a new code. */
const TOUCH_GAP = 2;
const RIGHT_CODE = 'rrrrrrrr';
const TAG_CODE = 'llllll';

const bannerStyle: BannerStyle = { x: 0.5, y: 0, width: 1 };
const embeddedStyle: EmbeddedStyle = { x: 0.5, y: 0.5, width: 0.4, height: 0.2 };

/** Everything that the SDK draws goes through here: its dialogs, its own adverts, and the hidden developer panel. */
export class KXModuleCheckerManager {
  private inputCode = '';
  private lastInputTime = 0;
  private panel?: Renderer;
  private readonly overlay: DebugOverlay;

  constructor(private readonly sdk: Sdk) {
    this.overlay = new DebugOverlay(sdk);
  }

  init() {
    watchCorners(this.sdk, (area) => this.onTouchSpecialArea(area));
    this.overlay.refresh();
    this.sdk.world.engine?.drawing?.onSceneLaunched(() => this.overlay.renew());
  }

  /** Takes a touch in the left or right upper corner, or elsewhere. */
  onTouchSpecialArea(area: Corner | undefined) {
    const now = this.sdk.time();
    if (now - this.lastInputTime >= TOUCH_GAP || !area) this.inputCode = '';
    if (!area) return;
    this.inputCode += area;
    this.lastInputTime = now;
    if (this.inputCode === RIGHT_CODE) {
      this.inputCode = '';
      this.showPanel(this.gatherSections());
    } else if (this.inputCode === TAG_CODE) {
      this.inputCode = '';
      this.showCompanyMark(KXBase64.decode(this.sdk.config.text('s_sdk_common_copyright_str')));
    }
  }

  // The developer panel

  showPanel(records: readonly PanelItem[]) {
    const panel = this.getOrCreatePanel()?.panel;
    if (!panel) return;
    panel.close();
    panel.show([
      newLine,
      newLine,
      label('小游戏模块调试器'),
      button('关闭', () => this.closePanel()),
      newLine,
      button('游戏版本号', () => this.showVersion()),
      ...records,
      newLine,
      newLine,
      newLine,
    ]);
  }

  closePanel() {
    this.panel?.panel.close();
  }

  getItemText(name: string) {
    return this.panel?.panel.getItemText(name);
  }

  setItemText(name: string, text: string) {
    this.panel?.panel.setItemText(name, text);
  }

  /** Shows a line over the game until it is removed. */
  addDebugInfo(key: string, text: string) {
    this.overlay.set(key, text);
  }

  removeDebugInfo(key: string) {
    this.overlay.remove(key);
  }

  // Dialogs

  showMsgTip(text: string) {
    this.getOrCreatePanel()?.dialogs.showMsgTip(text);
  }

  /** A callback that returns true keeps the dialog open. */
  alertPrompt(title: string, content: string, button: string, onPress?: Press) {
    this.getOrCreatePanel()?.dialogs.showPromptDialog(title, content, [button], [onPress]);
  }

  alertPrompt2(title: string, content: string, first: string, second: string, onFirst?: Press, onSecond?: Press) {
    this.getOrCreatePanel()?.dialogs.showPromptDialog(title, content, [first, second], [onFirst, onSecond]);
  }

  /** Takes the documents as a setting holds them: a list of objects with `name` and `url`. */
  alertPrivacy(title: string, documents: unknown, buttons: readonly string[], presses: readonly (Press | undefined)[]) {
    this.getOrCreatePanel()?.dialogs.showPrivacyDialog(title, readDocuments(documents), buttons, presses);
  }

  showPickerDialog<Value>(
    title: string,
    rows: readonly PickerRow<Value>[],
    onPick: (value: Value) => void,
    staysOpen = false,
  ) {
    this.getOrCreatePanel()?.dialogs.showPickerDialog(title, rows, onPick, staysOpen);
  }

  /** Offers a long text in pieces; one that is picked is shown as a whole. */
  showBigTextWithPickerDialog(title: string, text: string, pieceLength: number) {
    const length = Math.max(1, Math.floor(pieceLength) || 1);
    const pieces = Array.from({ length: Math.ceil(text.length / length) }, (_, i) =>
      text.slice(i * length, (i + 1) * length),
    );
    const rows = pieces.map((piece) => ({ text: piece, value: piece }));
    this.showPickerDialog(title, rows, (piece) => this.alertPrompt('完整内容', piece, '好的'), true);
  }

  // Marks

  showReferenceRect(...box: ReferenceBox) {
    this.getOrCreatePanel()?.marks.showReferenceRect(...box);
  }

  showReferenceRectFromViewPoint(...box: ReferenceBox) {
    this.getOrCreatePanel()?.marks.showReferenceRectFromViewPoint(...box);
  }

  showReferenceRectFromScale(...box: ReferenceBox) {
    this.getOrCreatePanel()?.marks.showReferenceRectFromScale(...box);
  }

  hideReferenceRect(key: string) {
    this.getOrCreatePanel()?.marks.hideReferenceRect(key);
  }

  hideAllReferenceRects() {
    this.getOrCreatePanel()?.marks.hideAllReferenceRects();
  }

  showCompanyMark(text: string) {
    this.getOrCreatePanel()?.marks.showCompanyMark(text);
  }

  showTranslucentView() {
    this.getOrCreatePanel()?.marks.showTranslucentView();
  }

  closeTranslucentView() {
    this.getOrCreatePanel()?.marks.closeTranslucentView();
  }

  // Native adverts

  showNationBanner(advert?: NativeAdvert, style?: object) {
    this.getOrCreatePanel()?.adverts.showNationBanner(advert, this.trimStyle('Banner', style, bannerStyle));
  }

  closeNationBanner() {
    this.getOrCreatePanel()?.adverts.closeNationBanner();
  }

  showNationInter(advert?: NativeAdvert) {
    this.getOrCreatePanel()?.adverts.showNationInter(advert);
  }

  closeNationInter() {
    this.getOrCreatePanel()?.adverts.closeNationInter();
  }

  showNationEmbedded(advert?: NativeAdvert, style?: object) {
    this.getOrCreatePanel()?.adverts.showNationEmbedded(advert, this.trimStyle('Embedded', style, embeddedStyle));
  }

  closeNationEmbedded() {
    this.getOrCreatePanel()?.adverts.closeNationEmbedded();
  }

  private getOrCreatePanel() {
    const { engine, secondEngine } = this.sdk.world;
    if (this.panel) return this.panel;
    if (engine?.drawing) this.panel = new MCPanelCreator(this.sdk, engine.drawing);
    else if (!engine && secondEngine?.drawing) this.panel = new MCPanelAlt(this.sdk, secondEngine.drawing);
    else this.sdk.log.warn('KXModuleCheckerManager.getOrCreatePanel unknown platform!');
    return this.panel;
  }

  private gatherSections() {
    const { bus } = this.sdk;
    const sections = [
      bus.dispatchWithReturn(KXConst.CMD_SDK_COLLECTION_MODULE_CHECKER_MORE_GAME_AB_TEST_CONFIG, {}),
      bus.dispatchWithReturn(KXConst.CMD_SDK_COLLECTION_MODULE_CHECKER_CONFIG, {}),
    ];
    return sections.flatMap((items): PanelItem[] => (Array.isArray(items) ? items : []));
  }

  private showVersion() {
    const { config } = this.sdk;
    const branch = textOf(config.get('targetProjectBranch') ?? '');
    const log = textOf(config.get('_target_project_log') ?? '');
    this.alertPrompt('版本信息', `projectBranch: ${branch}\nprojectLog：${log}`, '好的');
  }

  /** A style as it came from outside, with each missing number as in `usual` and none beyond 0 and 1. */
  private trimStyle<Style extends object>(view: string, given: object | undefined, usual: Style): Style {
    const entries = Object.entries(usual).map(([name, value]) => {
      const number: unknown = (given as Record<string, unknown> | undefined)?.[name];
      return [name, clampf(typeof number === 'number' && !Number.isNaN(number) ? number : value, 0, 1)];
    });
    const trimmed: Style = Object.fromEntries(entries);
    this.sdk.log.log(`KXModuleCheckerManager.showNation${view}`, given, trimmed);
    return trimmed;
  }
}
