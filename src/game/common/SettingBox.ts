import { CloudManager } from '../../cloud/CloudManager';
import { SaveMgr } from '../../cloud/SaveMgr';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { isOne } from '../../common/hostMessage';
import { KXInterface } from '../../common/KXInterface';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { ResourceManager } from '../../common/ResourceManager';
import { SDKHelper } from '../../common/SDKHelper';
import { isRecord } from '../../common/StoredRecord';
import { type EditBox, events, type Label, type Node, system } from '../../engine';
import { CopyTool } from '../../tools/CopyTool';
import { Tools } from '../../tools/Tools';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { payReward } from '../DataMgr/rewards';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { flyReward, giveReward } from '../UI/giveReward';
import { PageMgr } from '../UI/PageMgr';
import { PopUpPage } from '../UI/PopUpPage';

const BANNER = 1;
/** Collected with the news of a version, once. */
export const NEWS_ENERGY = 30;
const NEWS_KEY = 'LocalVersion';
const GOLD_ID = 1001;

const NEWS = '-V1.0.3更新内容：\n方块游戏修复关卡问题';
const WELCOME =
  '欢迎来到《心愿焕新屋》！\n遇到问题或有好点子，欢迎加入玩家群告诉我们。群里会不定期发放兑换码，记得常来看看哦~';

interface Switch {
  isOn: boolean;
}

export type OptionalPart =
  'videoToggle' | 'cloudlabel' | 'cdKeybtn' | 'qqbtn' | 'privacyBtn' | 'noticeBtn' | 'clearBtn' | 'nextBtn';

/** Sound, account, news and gift codes. Most of it shows only if the host wishes so. */
export class SettingBox extends PopUpPage {
  bgToggle!: Switch;
  soundToggle!: Switch;
  videoToggle!: Switch;
  /** The last copy of the progress in the cloud. */
  timeLabel!: Label;
  IDLabel!: Label;
  /** The player group: its number, and a word when that has been copied. */
  qqLabel!: Label;

  noticePage!: Node;
  noticeTxt!: Label;
  /** Lies over the button that collects the energy when it has been. */
  maskBtn!: Node;
  /** Where the energy flies from. */
  power!: Node;

  cdkeyPage!: Node;
  inputBox!: EditBox;
  cdkwrongLabel!: Node;

  /** Shows what a gift code has paid. */
  getPage!: Node;
  goldlabel!: Label;
  diamondlabel!: Label;
  gold!: Node;
  diamond!: Node;

  /** Names the game's own page or the host's settings. */
  privacyLabel!: Label;
  /** Shows the parts that this host offers, and fits the box to them. */
  showParts!: (isOffered: Record<OptionalPart, boolean>) => void;

  private qqNumber = '';
  private rewardGold = 0;
  private rewardDiamond = 0;

  override start() {
    super.start();
    const config = GameData.Instance.GetCopConfig();
    this.refreshBgToggle();
    this.refreshSoundToggle();
    this.RefreshVideoToggle();
    this.qqNumber = config.QQNumber;
    this.qqLabel.text = this.qqNumber;
    this.IDLabel.text = config.UserID ?? '';
    this.privacyLabel.text = config.isqqplatform ? '用户与隐私' : '隐私政策';
    const savedAt = LocalStorgeManager.Instance.GetInt('saveTime');
    this.timeLabel.text = savedAt ? new Date(savedAt).toLocaleString('zh-CN') : '0000-00-00 00:00:00';
    this.showParts({
      videoToggle: config.isShowVideoBtn,
      cloudlabel: CloudManager.Instance._canUseCloud,
      cdKeybtn: config.isShowCDKBtn,
      qqbtn: config.isShowQQBtn,
      privacyBtn: config.ShowPrivacy,
      noticeBtn: config.isShowNoticeBtn,
      clearBtn: config.isClearBtn,
      nextBtn: config.isShowTestStar,
    });
    // What the host said of the last code is not true of the next one.
    this.inputBox.onChange = () => {
      this.cdkwrongLabel.active = false;
    };
    GameData.Instance.ShowBanner(BANNER);
  }

  onClick_close() {
    GameData.Instance.HideBanner();
    this.shrink(() => {
      BIManager.Instance.BICommonEvent('42064');
      this.node.destroy();
    });
  }

  // Switches

  refreshBgToggle() {
    this.bgToggle.isOn = AudioManager.Instance.getBgSwitch();
  }

  refreshSoundToggle() {
    this.soundToggle.isOn = AudioManager.Instance.getSoundSwitch();
    BIManager.Instance.BICommonEvent('42065');
  }

  RefreshVideoToggle() {
    this.videoToggle.isOn = GamePersonData.Instance.SettingRecordBtn;
  }

  onClick_bgToggle() {
    AudioManager.Instance.playSound('button');
    AudioManager.Instance.setBgSwitch(!AudioManager.Instance.getBgSwitch());
    this.refreshBgToggle();
  }

  onClick_soundToggle() {
    AudioManager.Instance.playSound('button');
    AudioManager.Instance.setSoundSwitch(!AudioManager.Instance.getSoundSwitch());
    this.refreshSoundToggle();
    BIManager.Instance.BICommonEvent('42066');
  }

  /** The button that records hears of it. */
  onclick_RecordToggle() {
    AudioManager.Instance.playSound('button');
    events.emit('onRefreshVideoBtn', this.videoToggle.isOn);
  }

  // Account and player group

  onClick_copyID() {
    CopyTool.webCopyString(this.IDLabel.text, () => Tools.showMessage('已复制账号ID'));
  }

  onClick_QQ() {
    CopyTool.webCopyString(this.qqNumber, () => {
      if (this.isValid) this.qqLabel.text = '已复制QQ群号';
    });
  }

  onclick_privacy() {
    if (GameData.Instance.GetCopConfig().isqqplatform) PageMgr.Instance.ShowPrivacyPage();
    else KXInterface.OpenAdvancedSetting();
  }

  // News

  onClick_notice() {
    this.maskBtn.active = this.hasCollectedNews;
    this.noticeTxt.text = GameData.Instance.GetCopConfig().isQQGroupNotice ? WELCOME : NEWS;
    this.noticePage.active = true;
  }

  onClick_noticeGet() {
    if (this.hasCollectedNews) return;
    system.store.setItem(NEWS_KEY, GameData.Instance.nowVersion);
    this.maskBtn.active = true;
    giveReward({ kind: 'energy', amount: NEWS_ENERGY }, { from: this.power.toWorld(), count: 10 });
  }

  onClick_noticeClose() {
    this.noticePage.active = false;
  }

  private get hasCollectedNews() {
    return system.store.getItem(NEWS_KEY) === GameData.Instance.nowVersion;
  }

  // Gift codes

  onClick_cdKey() {
    this.cdkwrongLabel.active = false;
    this.cdkeyPage.active = true;
  }

  onClick_cdClose() {
    this.cdkeyPage.active = false;
  }

  /** Sends the code. The answer pays at once: the host takes each code only once, so nothing may get lost. */
  onClick_cdConfirm() {
    GameData.Instance.SetcdkConfirmCB((answer) => {
      const gift = readGift(answer);
      if (gift) {
        payReward({ kind: 'gold', amount: gift.gold });
        payReward({ kind: 'diamond', amount: gift.diamonds });
      }
      if (this.isValid) this.showGift(gift);
    });
    KXInterface.CheckCDKey(this.inputBox.text);
  }

  /** The gift has been paid; what flies only shows it. */
  onClick_getconfirm() {
    const [gold, diamonds] = [this.rewardGold, this.rewardDiamond];
    if (diamonds) flyReward({ kind: 'diamond', amount: diamonds }, { from: this.diamond.toWorld(), count: 10 });
    flyReward({ kind: 'gold', amount: gold }, { from: this.gold.toWorld(), count: 10 });
    this.getPage.active = false;
  }

  private showGift(gift?: Gift) {
    this.cdkwrongLabel.active = !gift;
    if (!gift) return;
    this.rewardGold = gift.gold;
    this.rewardDiamond = gift.diamonds;
    this.goldlabel.text = `+${this.rewardGold}`;
    this.diamondlabel.text = `+${this.rewardDiamond}`;
    this.getPage.active = true;
  }

  // For tests

  /** Forgets the player's progress, here and in the cloud, and ends the game. */
  onClick_ClearBtnClick() {
    SaveMgr.Instance.clear();
    KXInterface.setUserCloudStorage('');
    SDKHelper.endGame();
  }

  onClick_NextBtnClick() {
    const tasks = TaskData.Instance;
    tasks.SetStory();
    SaveMgr.Instance.SaveData();
    tasks.RefreshTaskData();
    ResourceManager.Instance.loadScene(tasks.GetSceneName(), undefined, true);
  }
}

interface Gift {
  gold: number;
  diamonds: number;
}

/** What the host's answer pays, or nothing if it took no code. The kind of the first entry tells the second's. */
function readGift(answer: unknown): Gift | undefined {
  if (!isRecord(answer) || !isOne(answer.code)) return undefined;
  const entries = Array.isArray(answer.data) ? answer.data : [];
  const [first, second] = entries.map((entry) => Math.max(0, Number(entry?.count) || 0));
  const isGoldFirst = Number(entries[0]?.goodsid) === GOLD_ID;
  const [gold, diamonds] = isGoldFirst ? [first, second] : [second, first];
  return { gold: gold ?? 0, diamonds: diamonds ?? 0 };
}
