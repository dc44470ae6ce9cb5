import { director, events } from '../src/engine';
import { SettingBox } from '../src/game/common/SettingBox';
import { GamePersonData } from '../src/game/DataMgr/GamePersonData';
import { TalkScale, TaskData } from '../src/game/DataMgr/TaskData';
import { GameData } from '../src/game/GameData';
import { HouseTaskTalk } from '../src/game/House/HouseData';
import { PageMgr } from '../src/game/UI/PageMgr';
import { TopBtnMgr } from '../src/game/UI/TopBtnMgr';

const pages = PageMgr.Instance;

/** Opens a layer of the settings, which are there a moment after they were asked for. */
function inSettings(open: (box: SettingBox) => void) {
  pages
    .ShowSetting()
    ?.getComponent(SettingBox)
    ?.scheduleOnce(function (this: SettingBox) {
      open(this);
    });
}

function takePhoto() {
  director.scene!.findComponent(TopBtnMgr)?.shotCon.GetShotSprite();
  return GamePersonData.Instance.tempHeartSprite;
}

const talk = (layout: TalkScale) => () => pages.ShowTalkPage(TaskData.Instance.GetTalkArray(1)!, layout);

/** Every page and box that can lie over a chapter's scene, as the game itself opens it. */
export const openers: Record<string, () => void> = {
  taskPage: () => pages.ShowTaskPage(),
  payment: () => events.emit('onTaskPageBeginTask', TaskData.Instance.GetTaskID()),
  housetalkPage: () =>
    pages.ShowHouseTalkPage([new HouseTaskTalk('x，欢迎回家！', 'npc1_emo1', 'npc2_emo1', '米雅', 1)]),
  talkNormal: talk(TalkScale.Normal),
  talkHouse: talk(TalkScale.House),
  InputPage: () => pages.ShowInputPage(),
  getTaskReward: () => pages.ShowTaskReward('diamand', '9', '12'),
  getBox: () => pages.ShowGetBox('drop9', 25),
  getenergy: () => pages.ShowGetEnergy(),
  giftSmall: () => pages.ShowGiftPage(1),
  giftGrand: () => pages.ShowGiftPage(2),
  heartPage: () => {
    takePhoto();
    pages.ShowHeartPage();
  },
  rankPage: () => pages.ShowRankPage(),
  lastpersontipPage: () => pages.ShowLastTipPage(),
  letterPage: () => {
    for (const person of [1, 2, 3]) GamePersonData.Instance.AddLetterPerson(person);
    pages.ShowLetterPage();
  },
  firstletter: () => pages.ShowFirstLetter(4),
  choosefriend: () => pages.ShowChooseFriend(),
  handbook: () => pages.ShowHandBookPage(false),
  comparison: () => pages.ShowHandBookPage(true),
  settingBox: () => pages.ShowSetting(),
  notice: () => inSettings((box) => box.onClick_notice()),
  giftCode: () => inSettings((box) => box.onClick_cdKey()),
  giftPaid: () =>
    inSettings((box) => {
      box.onClick_cdConfirm();
      GameData.Instance.ExcuteconfirmCB({ code: 1, data: [{ goodsid: 1001, count: 200 }, { count: 20 }] });
    }),
  privacyPage: () => pages.ShowPrivacyPage(),
  photoPage: () => director.scene!.findComponent(TopBtnMgr)?.PhotoBtnClick(),
  shareBox: () => pages.ShowShareBox(undefined, true),
  ChallengePage: () => pages.ShowChallengePage(),
  ADGoldPage: () => pages.ShowADGoldPage(),
  energyBox: () => pages.ShowEnergyBox(),
  combieStoreBox: () => pages.ShowCombieStoreBox(),
  combieExBox: () => pages.ShowCombieExBox(),
  combieInfoBox: () => pages.ShowCombieInfoBox('drop1_lv4', true),
  combieBoxInfoBox: () => pages.ShowCombieInfoBox('boxdrop1_lv1'),
  dailyAwardBox: () => pages.ShowDailyAwardBox(),
  Lottery: () => pages.showLotteryBox(),
  videoPage: () => pages.ShowVideoPage(takePhoto()),
  videoTip: () => pages.ShowVideoTip(),
  phototipPage: () => pages.ShowPhotoTipPage(),
  tipBox: () => pages.ShowTipBox(1),
  changePage: () => pages.ShowChangePage(1),
  dailyPage: () => pages.ShowDailyPage(),
  signBox: () => pages.ShowSignBox(),
  turntable: () => pages.ShowActivity2(),
  dailyMissionBox: () => pages.ShowDailyMission(),
  quitPage: () => pages.ShowExitPage(),
};
