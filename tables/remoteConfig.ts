/** The same percentage for so many slots. */
const slots = (count: number, percentage: number) => Array(count).fill(percentage).join(';');

/** How often the task box offers a video in the place of stars: not so often that nobody needs to earn any. */
const TASK_VIDEO = 45;

/**
 * What the page serves when it hosts the game itself: all that makes the game rich is on, and nothing that only a
 * native host could do. A value of "1" switches on. Each can be tried out in the page's address, as in "?StarTest=1".
 */
export const remoteConfig = {
  // Rewards for videos and extra rewards
  /** Always: options that a video unlocks, by chapter. Then the 42nd feature, the video for a task. */
  rewardad_point: `${slots(41, 100)};${TASK_VIDEO}`,
  showtaskReward: '1',
  gxhd_interval: '60',
  /** How often the merge board doubles what it hands out. */
  gxhd_pr: '25',
  /** Bubbles on the merge board at once. */
  combieADNum: '2',
  defaultstarnum: '3',
  getpage_bottom: '0',
  getpage_pr: '0',
  getpage_time: '0',
  getpage_starttime: '0',
  getpage_cdtime: '0',

  // Buttons and pages
  /** Photo and gifts for friends. */
  show_giftshare: '1',
  isshowSaveBtn: '1',
  isshowrotBtn: '1',
  show_gridbubble: '1',
  isShowCDKBtn: '1',
  show_notice: '1',
  show_privacy: '1',
  /** The game's own privacy page in the place of the host's settings. */
  isQQplatform: '1',
  isshowagetip: '1',
  isshowworktip: '1',
  isshowhealthtip: '1',
  iswxTip: '1',
  isotherLogo: '0',
  /** Buttons that give up an offer, beside those that close it. */
  show_bytedance: '0',
  show_clearbtn: '0',

  // What a page in a browser has not: a player group, message apps, recorded videos, desktop icons, banners
  isShowQQBtn: '0',
  isQQgroupnotice: '0',
  show_share: '0',
  show_videobtn: '0',
  show_desk: '0',
  show_deskBtn: '0',
  show_oppoad: '0',
  isnativebanner: '0',
  banner_point: slots(25, 0),
  interstitial_point: slots(4, 0),
  interstitial_time: '60',

  // For tests
  /** "0" grants every video without showing it. */
  ADTest: '1',
  StarTest: '0',
  show_testgridgame: '0',
  isshowbegingameBtn: '0',
};
