import { CommonFun } from '../tools/CommonFun';

/** What the host serves: texts by key. */
export type ServedConfig = Record<string, unknown>;

/** On only for the text "1". */
const switches = {
  ShowShare: 'show_share',
  ShowByteDance: 'show_bytedance',
  ShowPrivacy: 'show_privacy',
  ShowDesk: 'show_desk',
  GetPageBottom: 'getpage_bottom',
  ShowOppoAD: 'show_oppoad',
  isShowTestStar: 'StarTest',
  isShowQQBtn: 'isShowQQBtn',
  isShowCDKBtn: 'isShowCDKBtn',
  isNativeBanner: 'isnativebanner',
  isShowGiftShare: 'show_giftshare',
  isShowNoticeBtn: 'show_notice',
  isShowVideoBtn: 'show_videobtn',
  isShowDeskBtn: 'show_deskBtn',
  isShowGridTip: 'show_gridbubble',
  isqqplatform: 'isQQplatform',
  isClearBtn: 'show_clearbtn',
  isQQGroupNotice: 'isQQgroupnotice',
  isotherLogo: 'isotherLogo',
  isshowsaveBtn: 'isshowSaveBtn',
  isshowTaskReward: 'showtaskReward',
  isshowGridTest: 'show_testgridgame',
  isshowBeginGameBtn: 'isshowbegingameBtn',
} as const;

/** On as well when nothing is served. */
const switchesOnByDefault = {
  isshowagetip: 'isshowagetip',
  isshowworktip: 'isshowworktip',
  isshowhealthtip: 'isshowhealthtip',
  isshowRotbtn: 'isshowrotBtn',
  isWXTip: 'iswxTip',
} as const;

/** With the value that stands when nothing is served. */
const numbers = {
  InterstitialTime: ['interstitial_time', 0],
  GetPagePr: ['getpage_pr', 0],
  GetPageTime: ['getpage_time', 0],
  GetPageStartTime: ['getpage_starttime', 0],
  GetPageCDTime: ['getpage_cdtime', 0],
  gxhdPr: ['gxhd_pr', 0],
  combieBubbleNum: ['combieADNum', 2],
  gxhdInterval: ['gxhd_interval', 60],
  defaultStarNum: ['defaultstarnum', 3],
} as const;

const lists = {
  BannerPoint: 'banner_point',
  InterstitialPoint: 'interstitial_point',
  RewardPoint: 'rewardad_point',
} as const;

/** The player group's number where the host serves none. */
const GROUP_NUMBER = '000000';

const fields = <T extends object>(rules: T) => Object.keys(rules) as (keyof T)[];

/** Its first values stand until the host has answered. */
export class CopConfig {
  ShowShare = false;
  ShowByteDance = false;
  ShowPrivacy = false;
  /** Percentages by slot: banners, interstitials, rewarded videos and other features. */
  BannerPoint: number[] = [];
  InterstitialPoint: number[] = [];
  InterstitialTime = 0;
  RewardPoint: number[] = [];
  ShowDesk = false;
  GetPageBottom = false;
  GetPagePr = 0;
  GetPageTime = 0;
  GetPageStartTime = 0;
  GetPageCDTime = 0;
  ShowOppoAD = false;
  gxhdPr = 100;
  isShowTestStar = false;
  isShowQQBtn = false;
  isShowCDKBtn = false;
  QQNumber = '';
  /** Left out of commands if the host has not told it. */
  UserID: string | undefined = '';
  copChannelId: string | undefined = '';
  isNativeBanner = false;
  isShowGiftShare = false;
  isShowNoticeBtn = false;
  isShowVideoBtn = false;
  isShowDeskBtn = false;
  isShowGridTip = false;
  combieBubbleNum = 2;
  isqqplatform = false;
  isClearBtn = false;
  isQQGroupNotice = false;
  isotherLogo = false;
  isshowsaveBtn = false;
  isshowagetip = true;
  isshowworktip = true;
  isshowhealthtip = true;
  isshowTaskReward = true;
  isshowGridTest = false;
  isshowBeginGameBtn = false;
  isshowRotbtn = false;
  gxhdInterval = 60;
  isWXTip = true;
  isShowCatBtn = true;
  defaultStarNum = 3;

  /** Takes over an answer of the host. A list grows: what was served first stays in force. */
  read(served: ServedConfig) {
    const text = (key: string) => String(served[key] ?? '');
    for (const field of fields(switches)) this[field] = text(switches[field]) === '1';
    for (const field of fields(switchesOnByDefault)) this[field] = ['', '1'].includes(text(switchesOnByDefault[field]));
    for (const field of fields(numbers)) {
      const [key, fallback] = numbers[field];
      const value = Number.parseInt(text(key), 10);
      this[field] = Number.isNaN(value) ? fallback : value;
    }
    for (const field of fields(lists)) {
      const list = text(lists[field]);
      // What is no number stays NaN: its slot never passes.
      if (list) this[field].push(...list.split(';').map((piece) => Number.parseInt(piece, 10)));
    }
    this.QQNumber = text('qqGroup') || GROUP_NUMBER;
  }

  /** Whether a feature is on this time; each call draws anew. A feature beyond the served list is on. */
  isRewardOn(gate: number) {
    return this.RewardPoint.length < gate || draws(this.RewardPoint[gate - 1]);
  }
}

/** Passes in so many of a hundred cases; what is not served never passes. */
export const draws = (percentage: number | undefined) => CommonFun.Instance.GetRandNum(1, 99) < (percentage ?? 0);

/** The remote configuration. */
export const copConfig = new CopConfig();
