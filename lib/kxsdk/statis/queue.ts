import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import type { HttpOptions } from '../tools/http';
import { format, textOf } from '../tools/text';
import { KXWaitTool } from '../tools/waits';

const CLASS_NAME = 'KXStatisManager';
/** Rows that wait at most. A service that is never reached must not fill the store, which holds the game's progress too. */
const LONGEST_QUEUE = 2000;

/** One fact: the type that the service files it under, and its values in the order of that type. */
export interface StatisticsRow {
  typeid: string;
  updata: unknown[];
}

/**
 * Rows wait here until the service has taken them. What a request didn't bring there goes again with the next one. The
 * queue is saved whenever rows leave it or come back, so only rows of the last moments can be missing after a restart.
 * The game may be open several times: all of them share the saved queue, and whoever sends a row takes it out before.
 */
export class KXStatisQueue {
  /** The newest rows: the saved queue doesn't hold them yet. */
  private cacheItems: StatisticsRow[] = [];
  /** How many rows the queue held when it was last saved here. */
  private savedCount = 0;
  private bUploading = false;
  /** The last request has failed. Only the regular ones go on then: each costs the game a moment. */
  private hasFailed = false;
  private postMegadataTestMode: 0 | 1 = 0;
  protected postMegadataTestUserId?: string | null;
  /** The user whom the rows are about. */
  protected channelInfoUuid = '';
  /** What every type id begins with. */
  protected megadataId = '';
  /** What the row of the game's start still waits for. */
  protected readonly gameStartDataPreparationFlags = new KXWaitTool();

  constructor(protected readonly sdk: Sdk) {}

  getPostMegadataMode() {
    return this.postMegadataTestMode;
  }

  /** In test mode (1) the rows go to another address and are about the test user. */
  setPostMegadataMode(mode: 0 | 1) {
    const { channelInfo, moduleCheckerManager: checker } = this.sdk;
    this.postMegadataTestMode = mode;
    this.saveRecord();
    if (mode === 1) {
      this.channelInfoUuid = this.postMegadataTestUserId ?? '';
      const text = `数据上传已开启测试模式\n测试用户id:${this.channelInfoUuid}`;
      checker.addDebugInfo('postMegadataTestModeInfo', text);
    } else {
      this.channelInfoUuid = channelInfo.uuid;
      checker.removeDebugInfo('postMegadataTestModeInfo');
    }
  }

  /** Sends the oldest rows, unless others are on their way. */
  tryUploadToServer() {
    if (this.bUploading || !this.length) return;
    const queue = this.getQueue();
    const batch = queue.splice(0, KXConst.STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT);
    this.saveRecord(queue);
    if (!batch.length) return;
    this.bUploading = true;
    // The service expects the first semicolon of a batch as a comma.
    const toBody = (json: string) => `updata=${json}`.replace(';', ',');
    this.post(batch, toBody, {
      success: () => {
        this.bUploading = this.hasFailed = false;
      },
      fail: (reason) => {
        this.bUploading = false;
        this.hasFailed = true;
        this.saveRecord([...batch, ...this.getQueue()]);
        this.sdk.log.warn('KXStatisManager.tryUploadToServer fail', reason);
      },
    });
  }

  /** Hands a row to the queue, unless its type is closed or statistics are switched off. */
  protected _report(typeid: string, values: unknown[]) {
    const { config, log, bus } = this.sdk;
    const closed = config.text('s_sdk_megadata_close_table_type_ids').split(';');
    if (closed.some((type) => this.typeId(type) === typeid)) {
      log.log('KXStatisManager._report closed type', typeid);
      return;
    }
    bus.dispatch(KXConst.CMD_SDK_ON_REPORT_KXSDK_EVENT, { parameter: { typeid, updata: values } });
    if (!this.isOn() || !values.length) {
      log.log('KXStatisManager._report dropped', typeid);
      return;
    }
    // In place: whoever heard of the row above sees it as it is sent.
    for (const [index, value] of values.entries()) values[index] = value === null ? '' : textOf(value);
    this.cacheItems.push({ typeid: this.typeInMode(typeid), updata: values });
    const isBatch = this.length >= KXConst.STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT;
    if (isBatch && !this.hasFailed) this.tryUploadToServer();
  }

  /** Sends a row past the queue. If it fails, the row is lost. */
  protected uploadToServerRightNow(typeid: string, updata: unknown[]) {
    const { log } = this.sdk;
    if (!this.isOn()) return;
    this.post([{ typeid: this.typeInMode(typeid), updata }], (json) => `updata=${json}`, {
      success: () => log.log('KXStatisManager.uploadToServerRightNow success', typeid),
      fail: (reason) => log.warn('KXStatisManager.uploadToServerRightNow fail', typeid, reason),
    });
  }

  protected typeId(type: string) {
    return format('%s-%s', this.megadataId, type);
  }

  protected loadRecord() {
    const { postMegadataTestUserId, postMegadataTestMode } = this.sdk.storage.loadRecord(CLASS_NAME);
    if (typeof postMegadataTestUserId === 'string') this.postMegadataTestUserId = postMegadataTestUserId;
    this.setPostMegadataMode(postMegadataTestMode === 1 ? 1 : 0);
  }

  protected saveRecord(queue = this.getQueue()) {
    const { postMegadataTestUserId, postMegadataTestMode } = this;
    const cacheItems = queue.slice(-LONGEST_QUEUE);
    this.sdk.storage.saveRecord(CLASS_NAME, { cacheItems, postMegadataTestUserId, postMegadataTestMode });
    this.savedCount = cacheItems.length;
    this.cacheItems = [];
  }

  /** All rows that wait, the oldest first. */
  private getQueue(): StatisticsRow[] {
    const { cacheItems } = this.sdk.storage.loadRecord(CLASS_NAME);
    return [...(Array.isArray(cacheItems) ? cacheItems : []), ...this.cacheItems];
  }

  private get length() {
    return this.savedCount + this.cacheItems.length;
  }

  private isOn() {
    return this.sdk.config.number('i_sdk_megadata_mode') !== 0;
  }

  private typeInMode(typeid: string) {
    return this.postMegadataTestMode ? typeid.replace(this.typeId(''), '1-') : typeid;
  }

  private post(rows: StatisticsRow[], toBody: (json: string) => string, ends: Pick<HttpOptions, 'success' | 'fail'>) {
    const { config, http } = this.sdk;
    const url = config.text(this.postMegadataTestMode ? 's_sdk_megadata_test_url' : 's_sdk_megadata_url');
    const json = JSON.stringify(rows);
    if (config.number('i_sdk_megadata_encrypt')) http.httpPostEncryption({ url, postString: json, ...ends });
    else http.httpPost({ url, postData: toBody(json), ...ends });
  }
}
