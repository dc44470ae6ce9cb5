/*
 * Adds a switch to the developer panel which, if it was on at the start, makes the engine report
 * each load and gathers the paths in a set. Pressing the switch changes the stored record and the
 * panel's texts, while the hook into the engine is set in `init`. The download turns the set into
 * JSON, writes it to the log and hands it to `saveFile`.
 */
import { KXModuleBase } from '../hub/modules';
import { isJsonObject } from '../tools/records';
import { formatDate } from '../tools/text';
import { button, label, newLine, type PanelItem } from '../ui/items';

const FILE = 'res_log.json';

const SWITCHED_ON = '已开启资源加载日志，请使用浏览器F5重启游戏。\n';
const HOW_TO = `1. 请先重置游戏存档
2. 开始游戏后按照新手引导进行游戏
3. 新手引导结束后，将所有功能开启一遍
4. 进入金手指界面点击“下载日志”
`;
const HOW_TO_USE = `日志已生成，有两种方法配置reslog：
1. 将下载的res_log文件保存到client/settings/res_log.json
2. 手动将console的输出，拷贝到res_log.json中`;

/** Records for developers which files the game loads, in the order in which it first needs them. */
export class KXResLogTracer extends KXModuleBase {
  readonly className = 'KXResLogTracer';
  /** Takes effect at the next start. */
  private bEnabled = false;
  /** In the order of their first load. */
  private resLoadLog?: Set<string>;

  override init() {
    super.init();
    // A missing record, or any value but a real `true`, leaves the recording off.
    this.bEnabled = this.sdk.storage.loadRecord(this.className).bEnabled === true;
    if (this.bEnabled) this.startRecordResLoadLog();
  }

  override getCollectionModuleCheckerPriority() {
    return 100;
  }

  override loadModuleCheckerConfig(): PanelItem[] {
    return [
      newLine,
      label('资源加载日志：'),
      newLine,
      label(this.stateText(), 'labelResLogEnabled'),
      newLine,
      button(this.switchText(), () => this.switch(), 'buttonResLogEnabled'),
      button('下载日志', () => this.download()),
    ];
  }

  private startRecordResLoadLog() {
    const { world, log, moduleCheckerManager } = this.sdk;
    // The second engine is asked only if there is no first one; a first one without `watchLoads`
    // isn't replaced by it.
    const engine = world.engine ?? world.secondEngine;
    if (world.engine?.isEditor) return;
    if (!engine?.watchLoads) {
      log.log('KXResLogTracer.startRecordResLoadLog unknown platform.');
      return;
    }
    log.log('开始记录资源加载日志');
    // The set must exist before the hook is in place, because `_recordResLoad` uses it without a
    // check.
    this.resLoadLog = new Set();
    engine.watchLoads((asked) => this.record(asked));
    moduleCheckerManager.addDebugInfo(this.className, '资源加载日志跟踪中...');
  }

  /**
   * Unpacks whatever the engine was asked for: for `['a.png', { url: 'b.png' }]` it records a.png,
   * then b.png. A `url` that is itself a list is unpacked too, and other kinds of value are passed
   * over.
   */
  private record(asked: unknown) {
    if (typeof asked === 'string') this._recordResLoad(asked);
    else if (Array.isArray(asked)) for (const one of asked) this.record(one);
    else if (isJsonObject(asked)) this.record(asked.url);
  }

  private _recordResLoad(path: string) {
    // Later loads of a path end here, so each path is warned about once and keeps its first place.
    if (this.resLoadLog!.has(path)) return;
    this.sdk.log.warn('KXResLogTracer._recordResLoad 请在正式包关闭此功能！', path);
    this.resLoadLog!.add(path);
  }

  private reportResLoadLog() {
    const { log, world } = this.sdk;
    // Without a start that set the hook there is no set, and so no file is written.
    if (!this.resLoadLog) {
      log.log('尚未开始记录加载日志，请在金手指界面开启日志');
      return;
    }
    // The set is spread into a list because `JSON.stringify` would write a set as `{}`.
    const content = {
      res_log: [...this.resLoadLog],
      export_time: Math.floor(this.sdk.time()),
      export_date: formatDate(new Date(world.now()), 'yyyy-MM-dd HH:mm:ss'),
    };
    const text = JSON.stringify(content, null, 2);
    log.log('资源日志 begin');
    log.log(text);
    log.log('资源日志 end');
    world.saveFile(FILE, text);
  }

  private switch() {
    const { storage, moduleCheckerManager: checker } = this.sdk;
    // A recording that is already running goes on after switching off, until the game restarts.
    this.bEnabled = !this.bEnabled;
    storage.saveRecord(this.className, { bEnabled: this.bEnabled });
    if (this.bEnabled)
      checker.alertPrompt('提示', SWITCHED_ON, 'ok', () => checker.alertPrompt('注意事项', HOW_TO, '好的'));
    else checker.showMsgTip('资源加载日志已关闭，重启游戏生效');
    checker.setItemText('buttonResLogEnabled', this.switchText());
    checker.setItemText('labelResLogEnabled', this.stateText());
  }

  private download() {
    const { moduleCheckerManager: checker } = this.sdk;
    if (!this.bEnabled) {
      checker.showMsgTip('资源加载日志未开启，请先开启');
      return;
    }
    this.reportResLoadLog();
    checker.alertPrompt('提示', HOW_TO_USE, '好的');
  }

  private stateText() {
    return `当前状态：${this.bEnabled ? '开启' : '关闭'}`;
  }

  private switchText() {
    return this.bEnabled ? '关闭日志' : '开启日志';
  }
}
