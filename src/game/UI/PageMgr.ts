import { pageBundles, ResourceManager } from '../../common/ResourceManager';
import { bundles, component, director, events, type Node, node, Stretch, templates } from '../../engine';
import { wechat } from '../../host/miniGames';
import { Tools } from '../../tools/Tools';
import { CombieGameData } from '../combieGame/CombieGameData';
import { stretchAnew } from '../common/fitCanvas';
import type { TalkInfo, TalkScale } from '../DataMgr/TaskData';
import type { HouseTaskTalk } from '../House/HouseData';
import { LockNodeUI } from './LockNodeUI';

/**
 * Where a page goes: over everything in the scene's UI layer, in that layer but under the currency bar, or over the
 * whole scene.
 */
type Place = 'top' | 'underBar' | 'scene';

const isAlive = (page?: Node) => !!page?.isValid;

/**
 * Opens pages and boxes: one `Show...` each. A page is a template of the bundle "common"; its root carries the page's
 * component, whose own operation gets the caller's arguments. A template that is not there is reported, and nothing
 * opens. A page whose pictures are still on their way opens when they have come, unless the player gives up waiting.
 */
export class PageMgr {
  private static instance?: PageMgr;

  // Pages that are open, or wait in their scene to be shown again.
  taskPageNode?: Node;
  /** Without it the next dialogue gets a new page. */
  talkPageNode?: Node;
  ExitNode?: Node;
  housetalkPageNode?: Node;
  housetaskPageNode?: Node;
  private adGoldPage?: Node;
  private combieInfoBox?: Node;
  private combieBoxInfoBox?: Node;
  private combieExBox?: Node;
  private energyBox?: Node;
  private combieStoreBox?: Node;
  /** Outlives the scenes. */
  private shareBox?: Node;

  /** The daily missions were last opened by a guide. */
  isGuideDailyMission = false;

  static get Instance() {
    this.instance ??= new PageMgr();
    return this.instance;
  }

  /** Where the current scene has its pages. */
  get UINode() {
    return director.find('Canvas/UI');
  }

  /** The page or box that lies over all else. */
  get topPage() {
    const isPage = (each: Node) =>
      each.active && each.blocksTouches && each.scale > 0 && !each.getComponent(LockNodeUI);
    return this.UINode?.children.findLast(isPage);
  }

  /** Whether a page lies over something in the scene. Guides that point at it rest meanwhile. */
  isCovered(part?: Node) {
    const { topPage } = this;
    let outer: Node | null | undefined = part;
    while (outer && outer !== topPage) outer = outer.parent;
    return !!topPage && !outer;
  }

  /** A page that does not exist (yet) must not have a button either. */
  hasPage(template: string) {
    return !!templates.find(template);
  }

  // Pages that are made anew each time: template, place, operation of the page that gets the arguments

  ShowInputPage = this.opens('InputPage', 'top');
  ShowADDiamondPage = this.opens('ADDiamondPage', 'underBar');
  ShowGiftPage = this.opens<[kind: number]>('giftPage', 'underBar', 'ShowPage');
  ShowHeartPage = this.opens('heartPage', 'underBar', 'ShowPage');
  ShowRankPage = this.opens('rankPage', 'underBar', 'ShowPage');
  ShowLastTipPage = this.opens('lastpersontipPage', 'underBar');
  ShowHandBookPage = this.opens<[opensComparison?: boolean]>('handbookPage', 'underBar', 'ShowPage');
  ShowLetterPage = this.opens('letterPage', 'underBar', 'ShowPage');
  ShowChangePage = this.opens<[friend: number, onDone?: () => void]>('changePage', 'underBar', 'ShowPage');
  /** Without a number the first friend's. */
  ShowFirstLetter = this.opens<[friend?: number]>('firstletter', 'underBar', 'ShowPage');
  ShowChooseFriend = this.opens('choosefriend', 'underBar');
  ShowDailyPage = this.opens('dailyPage', 'underBar');
  ShowGetEnergy = this.opens('getenergy', 'underBar');
  ShowDiamondTipPage = this.opens<[missionBox?: Node]>('diamondTip', 'top', 'ShowTip');
  /** An extra award: its kind is a `CombieAwardType`. */
  ShowGetBox = this.opens<[kind: string, amount: number]>('getBox', 'top', 'ShowBox');
  /** What a task has paid: the kind of its second reward and both amounts as texts. */
  ShowTaskReward = this.opens<[kind: string, ex: string, second: string]>('getTaskReward', 'top', 'ShowBox');
  ShowVideoPage = this.opens<[picture?: unknown]>('videoPage', 'top', 'ShowPage');
  ShowVideoTip = this.opens('videoTip', 'top');
  ShowPrivacyPage = this.opens('privacyPage', 'top');
  ShowPhotoTipPage = this.opens('phototipPage', 'top');
  ShowDeskBox = this.opens<[isAdded: boolean]>('deskTip', 'top', 'ShowPage');
  ShowSetting = this.opens('settingBox', 'underBar');
  ShowSignBox = this.opens('signBox', 'underBar');
  ShowActivity2 = this.opens<[onClosed?: () => void]>('turntable', 'underBar', 'setCloseCb');
  showLotteryBox = this.opens('Lottery', 'underBar');
  ShowDailyAwardBox = this.opens('dailyAwardBox', 'underBar');
  ShowTipBox = this.opens<[text: number]>('tipBox', 'underBar', 'setTxt');

  // Pages that their scene keeps

  /** The task list. In a chapter's own scene it begins tasks, elsewhere it leads there. */
  ShowTaskPage(isInChapter = true, onShown?: () => void) {
    this.taskPageNode = this.openKept(this.taskPageNode, 'taskPage', isInChapter, onShown);
    return this.taskPageNode;
  }

  ShowHouseTaskPage(isInChapter = true, onShown?: () => void) {
    this.housetaskPageNode = this.openKept(this.housetaskPageNode, 'housetaskPage', isInChapter, onShown);
    return this.housetaskPageNode;
  }

  ShowTalkPage(lines: TalkInfo[], layout: TalkScale, onEnd?: () => void) {
    if (!isAlive(this.talkPageNode)) this.talkPageNode = this.make('talkPage', 'top');
    // The story goes on even where nobody can speak.
    if (this.talkPageNode) show(this.talkPageNode, 'ShowPage', lines, layout, onEnd);
    else onEnd?.();
  }

  ShowHouseTalkPage(lines: HouseTaskTalk[], onEnd?: () => void) {
    if (!isAlive(this.housetalkPageNode)) this.housetalkPageNode = this.make('housetalkPage', 'top');
    show(this.housetalkPageNode, 'ShowPage', lines, onEnd);
  }

  /** Asks whether the player wants to leave the game. */
  ShowExitPage() {
    if (!isAlive(this.ExitNode)) this.ExitNode = this.make('quitPage', 'scene');
  }

  // Boxes that can be asked for while they are open

  ShowADGoldPage(isOnlyIfNone = false) {
    if (!isOnlyIfNone || !isAlive(this.adGoldPage)) this.adGoldPage = this.make('ADGoldPage', 'underBar');
  }

  ShowEnergyBox(isOnlyIfNone = false) {
    if (isOnlyIfNone && isAlive(this.energyBox)) return;
    this.energyBox = this.make('energyBox', 'underBar');
    show(this.energyBox, 'showEnergyBox');
  }

  ShowCombieStoreBox(isOnlyIfNone = false) {
    if (isAlive(this.combieStoreBox)) {
      if (isOnlyIfNone) return;
      this.put(this.combieStoreBox!, 'underBar');
    } else this.combieStoreBox = this.make('combieStoreBox', 'underBar');
    show(this.combieStoreBox, 'showStore');
  }

  /** What a merge item is and where it comes from. */
  ShowCombieInfoBox(itemId: string, isOwn = false, hasBanner = true) {
    const isGiftBox = itemId.startsWith('boxdrop');
    const handle = isGiftBox ? 'combieBoxInfoBox' : 'combieInfoBox';
    if (!isAlive(this[handle])) this[handle] = this.make(handle, 'underBar');
    const box = this[handle];
    if (!box) return;
    box.active = true;
    this.put(box, 'underBar');
    if (isGiftBox) show(box, 'showItemInfo', itemId);
    else show(box, 'showItemInfo', itemId, isOwn, hasBanner);
  }

  /** The merge game's next level. */
  ShowCombieExBox() {
    const isOpen = isAlive(this.combieExBox) && this.combieExBox!.active;
    if (isOpen || CombieGameData.Instance.isMaxLevel()) return;
    const box = this.make('combieExBox', 'underBar');
    this.combieExBox = box;
    show(box, 'showExAward', () => events.emit('show_exBox', box));
  }

  ShowDailyMission(isGuide = false, onShown?: (box?: Node) => void) {
    return this.withPictures('dailyMissionBox', () => {
      this.isGuideDailyMission = isGuide;
      const box = this.make('dailyMissionBox', 'underBar');
      onShown?.(box);
      return box;
    });
  }

  /** The entry to the daily challenge; its own scene shows it over a node of its own. */
  ShowChallengePage(parent?: Node) {
    const page = this.make('ChallengePage', 'underBar');
    if (page) parent?.add(page);
    return page;
  }

  // Sharing

  /** Makes the share box, which then stays hidden until it is shown. */
  loadShareBox() {
    if (isAlive(this.shareBox)) return;
    this.shareBox = this.make('shareBox', 'scene');
    if (!this.shareBox) return;
    this.shareBox.active = false;
    director.keep(this.shareBox);
  }

  /** The own box to share, or what a friend has shared. Only WeChat has friends; a test may force it elsewhere. */
  async ShowShareBox(friendShare?: object, isForced = false) {
    this.loadShareBox();
    if (!wechat() && !isForced) return;
    const isAllowed = !wechat() || (await Tools.getWxAuth('scope.WxFriendInteraction', '需要您授权好友信息权限'));
    if (!isAllowed || !this.shareBox) return;
    this.put(this.shareBox, 'underBar');
    stretchAnew(this.shareBox);
    this.shareBox.active = true;
    show(this.shareBox, 'showShare', friendShare);
  }

  // The input lock

  /** Blocks every touch for a time, then runs the callback. Locks do not know of each other. */
  ShowLockNode(seconds = 1.5, callback?: () => void) {
    const edges = { left: 0, right: 0, top: 0, bottom: 0 };
    const lock = node('lockNode', { blocksTouches: true }, component(Stretch, edges), component(LockNodeUI));
    this.put(lock, 'top');
    show(lock, 'ShowPage', seconds, callback);
  }

  /** What has just come up under the finger is not meant by the second half of a double tap. */
  awaitDoubleTap() {
    this.ShowLockNode(0.3);
  }

  /** Forgets the pages of a scene that ends: each of them would keep all of it in memory. */
  DestroyAllObj() {
    this.taskPageNode = undefined;
    this.talkPageNode = undefined;
    this.ExitNode = undefined;
    this.housetalkPageNode = undefined;
    this.housetaskPageNode = undefined;
    this.adGoldPage = undefined;
    this.combieInfoBox = undefined;
    this.combieBoxInfoBox = undefined;
    this.combieExBox = undefined;
    this.energyBox = undefined;
    this.combieStoreBox = undefined;
    if (isAlive(this.shareBox)) this.shareBox!.active = false;
  }

  private opens<Args extends unknown[] = []>(template: string, place: Place, operation?: string) {
    return (...args: Args) =>
      this.withPictures(template, () => {
        const page = this.make(template, place);
        if (operation) show(page, operation, ...args);
        return page;
      });
  }

  /** Opens a page at once if its pictures are there, else later; then there is nothing to return yet. */
  private withPictures(template: string, open: () => Node | undefined) {
    const needed = pageBundles[template] ?? [];
    const isReady = () => needed.every(bundles.isLoaded);
    if (!isReady()) for (const bundle of needed) ResourceManager.Instance.loadNeededBundle(bundle);
    if (isReady()) return open();
    show(this.make('waitingPage', 'underBar'), 'ShowPage', isReady, open);
    return undefined;
  }

  private openKept(page: Node | undefined, template: string, isInChapter: boolean, onShown?: () => void) {
    if (isAlive(page)) {
      show(page, 'RefreshPage', onShown);
      return page;
    }
    const made = this.make(template, 'underBar');
    show(made, 'ShowPage', isInChapter, onShown);
    return made;
  }

  private make(template: string, place: Place) {
    const page = ResourceManager.Instance.getPrefab(template)?.();
    if (page) this.put(page, place);
    return page;
  }

  private put(page: Node, place: Place) {
    const layer = (place !== 'scene' && this.UINode) || director.scene!;
    const bar = place === 'underBar' && layer.find('TopInfo');
    page.remove();
    layer.add(page, bar ? bar.siblingIndex : undefined);
  }
}

/** Calls an operation of the page's component. */
function show(page: Node | undefined, operation: string, ...args: unknown[]) {
  type Operations = Record<string, ((...args: unknown[]) => void) | undefined>;
  const components = (page?.components ?? []) as unknown as Operations[];
  const owner = components.find((each) => typeof each[operation] === 'function');
  if (owner) owner[operation]!(...args);
  else if (page) console.warn(`The page "${page.name}" has no ${operation}`);
}
