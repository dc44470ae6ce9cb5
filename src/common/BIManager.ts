// biome-ignore lint/style/noRestrictedImports: rows are dropped while the player's first opening plays.
import { GamePersonData } from '../game/DataMgr/GamePersonData';
import { gameSdk } from '../host/gameSdk';
import { wechat } from '../host/miniGames';
import { KXInterface } from './KXInterface';
import { PlatformTool } from './PlatformTool';
import { PointType } from './PointType';

export { PointType } from './PointType';

export enum MoneyType {
  Gold = 0,
  Diamond = 1,
}

export enum LevelType {
  Main = 0,
  Extend = 1,
}

export enum BILevels {
  levelTest = 0,
}

/** Sends rows of statistics. Most are dropped while the first opening of chapter 1 plays. */
export class BIManager {
  private static instance?: BIManager;

  /** Names for the level reports below. */
  readonly levelIdDict: Record<number, string> = { [BILevels.levelTest]: '关卡测试' };
  private currLevel?: number;
  /** Where the game goes back to after an extra level. */
  private levelParentMap: Record<number, number> = {};
  private isLevelPass = false;

  static get Instance() {
    this.instance ??= new BIManager();
    return this.instance;
  }

  /** A page or level begins or ends. With `force` the row goes out during the first opening too. */
  BILeveldata(type: PointType, pageId: string, force: boolean, fail = false) {
    if (!force && !GamePersonData.Instance.isInitEnd) return;
    const last = force ? '1' : '0';
    const row =
      type === PointType.levelStart
        ? ['levelStart', pageId, '0', last]
        : ['levelComplete', pageId, fail ? '0' : '1', ...zeros(6), last];
    console.debug('PostLevelData', row);
    this.postMegadata(row);
  }

  /** Something was pressed, shown or reached. */
  BICommonEvent(eventId: number | string, values: string[] = zeros(3)) {
    if (!GamePersonData.Instance.isInitEnd) return;
    const row = ['commonEvent', String(eventId), ...values];
    console.debug('PostCommonEvent', row);
    this.postMegadata(row);
  }

  /** Gold or diamonds came or went: direction ("1" gain, "0" spend), amount, reason, "0". */
  BICoinData(money: MoneyType, fields: string[]) {
    if (!GamePersonData.Instance.isInitEnd) return;
    const isSpent = fields[0] === '0';
    const currency = money === MoneyType.Gold ? (isSpent ? '60004' : '60003') : isSpent ? '60002' : '60001';
    console.debug('PostCoinData', fields);
    this.postMegadata(['coinChange', currency, ...fields]);
  }

  /** A video was offered or seen ("1"), or asked for ("2"). */
  BIVideoEvent(placement: string, kind = '1') {
    this.postMegadata(['videoPointEvent', placement, kind || '1', '0']);
  }

  postMegadata(row: (string | null)[]) {
    KXInterface.send('/c/postMegadata', row);
  }

  // Reports for levels with names, on WeChat only

  BI(index: number | string, data: unknown = null) {
    console.debug('[BI统计] ---idx: ', index, ' ---data: ', data);
    const { KXSDK } = globalThis as { KXSDK?: { sendMsgToSdk(text: string): string } };
    const row = ['commonEvent', index, '', '', '0'];
    if (PlatformTool.isWechat) KXSDK?.sendMsgToSdk(JSON.stringify({ cmd: '/c/postMegadata', data: row }));
  }

  BILevelStart(level: number, type = LevelType.Main) {
    this.endLevel(type, false);
    console.debug('[Level上报-开始]', level, this.nameOf(level));
    if (this.currLevel !== undefined && type === LevelType.Extend) this.levelParentMap[level] = this.currLevel;
    this.enterLevel(level);
  }

  BILevelPass() {
    this.isLevelPass = true;
  }

  BILevelEnd(type: LevelType) {
    this.endLevel(type, true);
  }

  BILevelReward(item: string) {
    const level = this.currLevel;
    if (level === undefined) return console.debug('[Level上报-奖励] 当前关卡为空');
    console.debug('[Level上报-奖励]', level, item);
    if (!PlatformTool.isWechat) return;
    const name = this.nameOf(level);
    gameSdk()?.evtLevelRewardReport(String(level), name, item);
    wechat()?.reportStage({ stageId: String(level), stageName: name, event: 'award', params: { itemName: item } });
  }

  /** For good, the game goes back to the level that an extra one was started from. */
  private endLevel(type: LevelType, forGood: boolean) {
    const level = this.currLevel;
    if (level === undefined) return console.debug('[Level上报-结束] 当前没有关卡');
    const parent = type === LevelType.Extend ? this.levelParentMap[level] : undefined;
    if (type === LevelType.Main) this.levelParentMap = {};
    else if (forGood) delete this.levelParentMap[level];
    const result = this.isLevelPass ? ['1', 'levelsuccess'] : ['0', 'levelfail'];
    console.debug('[Level上报-结束]', level, this.nameOf(level), result[1]);
    this.postLevel(['levelComplete', this.nameOf(level), ...result, ...zeros(6)]);
    this.isLevelPass = false;
    if (!forGood) return;
    this.currLevel = undefined;
    if (parent === undefined) return;
    console.debug('[Level上报-回退]', parent, this.nameOf(parent));
    this.enterLevel(parent);
  }

  private enterLevel(level: number) {
    this.currLevel = level;
    this.postLevel(['levelStart', this.nameOf(level), this.nameOf(level), '0']);
  }

  private postLevel(row: (string | null)[]) {
    if (PlatformTool.isWechat) this.postMegadata(row);
  }

  private nameOf(level: number) {
    return this.levelIdDict[level] ?? null;
  }
}

const zeros = (count: number) => Array<string>(count).fill('0');
