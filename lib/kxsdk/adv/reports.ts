import type { Sdk } from '../sdk';
import type { AdvertReport } from '../statis/rows';
import { isJsonObject, type JsonObject } from '../tools/records';
import { textOf } from '../tools/text';
import type { AdvError } from './errorRules';
import type { KXAdvObjectBase } from './objectBase';

const errorText = (err: AdvError) => `errCode=${textOf(err.code)};errMsg=${textOf(err.msg)}`;

/** Reports what happens to adverts to the statistics. */
export class AdvReports {
  /** Seconds of the SDK's clock. Begins anew when the game comes back from the background. */
  private bannerStartShowTime = 0;

  constructor(private readonly sdk: Pick<Sdk, 'config' | 'statisManager' | 'time'>) {}

  /** Every request of the game, also one that is refused. */
  totalRequest(data: JsonObject) {
    this.sdk.statisManager.reportAdvTotalRequest(this.item(data));
  }

  branchRequest(object: KXAdvObjectBase, data: JsonObject) {
    const { statisticsAdvertiser, arg } = object;
    this.sdk.statisManager.reportAdvBranchRequest(this.item(data, object), statisticsAdvertiser, arg);
  }

  show(object: KXAdvObjectBase, data: JsonObject, nativeData?: JsonObject) {
    const item = this.item(data, object, nativeData);
    // Not the other way round: the completion is reported at the show, the start at the close.
    if (typeOf(object) === 'video') this.sdk.statisManager.reportAdvPlayCompletion(item);
    if (typeOf(object) === 'banner') this.startBannerTime();
    this.sdk.statisManager.reportAdvSuccess(item, item.statisNativeAdTitle);
  }

  click(object: KXAdvObjectBase, data: JsonObject, nativeData?: JsonObject) {
    this.sdk.statisManager.reportAdvClicked(this.item(data, object, nativeData));
  }

  close(object: KXAdvObjectBase, data: JsonObject, nativeData?: JsonObject) {
    this.reportBannerShowTime(object, data, nativeData);
    if (typeOf(object) === 'video') this.sdk.statisManager.reportAdvPlayStart(this.item(data, object, nativeData));
  }

  fail(object: KXAdvObjectBase, data: JsonObject, err: AdvError) {
    this.sdk.statisManager.reportAdvFail(this.item(data, object), errorText(err));
  }

  /** Reports a load once, however often it is tried until it ends. */
  loadRequest(object: KXAdvObjectBase) {
    if (object.isReportLoading) return;
    object.isReportLoading = true;
    this.sdk.statisManager.reportAdvLoadAdvRequest(this.item({}, object));
  }

  /** With `err` the load has failed. */
  loadEnd(object: KXAdvObjectBase, err?: AdvError) {
    if (!object.isReportLoading) return;
    object.isReportLoading = false;
    const item = this.item({}, object);
    if (err) this.sdk.statisManager.reportAdvLoadAdvFailed(item, errorText(err));
    else this.sdk.statisManager.reportAdvLoadAdvSuccess(item);
  }

  startBannerTime() {
    this.bannerStartShowTime = this.sdk.time();
  }

  /** Reports how long the banner has been seen since the game last came to the foreground. */
  reportBannerShowTime(object: KXAdvObjectBase, data: JsonObject, nativeData?: JsonObject) {
    const seconds = Math.floor(this.sdk.time() - this.bannerStartShowTime);
    if (typeOf(object) !== 'banner' || seconds <= 0) return;
    this.sdk.statisManager.reportAdvClose(this.item(data, object, nativeData), String(seconds));
  }

  private item(data: JsonObject, object?: KXAdvObjectBase, nativeData?: JsonObject): AdvertReport {
    const advId = textOf(data.advId);
    return {
      advId,
      tag: data.tag ?? '',
      ...this.groupOf(advId),
      showAdvType: object ? typeOf(object) : '',
      statisChannelName: object?.statisticsAdvertiser ?? '',
      statisSdkAdvId: object?.arg ?? '',
      statisNativeAdTitle: textOf(nativeData?.title),
    };
  }

  /** Type and group as the deployment has ordered its adverts. */
  private groupOf(advId: string) {
    for (const [advGroupId, group] of Object.entries(this.sdk.config.table('s_sdk_adv_info')))
      if (isJsonObject(group) && Array.isArray(group.group) && group.group.includes(advId))
        return { advGroupId, advType: textOf(group.type) };
    return { advGroupId: '', advType: '' };
  }
}

const typeOf = ({ statisticsType, advType }: KXAdvObjectBase) => statisticsType || advType;
