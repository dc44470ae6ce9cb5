import { type Node, templates } from '../engine';
import { combieExBox } from './boxes/combieExBox';
import { combieBoxInfoBox, combieInfoBox } from './boxes/combieInfoBox';
import { combieStoreBox } from './boxes/combieStoreBox';
import { phototipPage, quitPage, tipBox, videoTip } from './boxes/notices';
import { settingBox } from './boxes/settingBox';
import { shareBox } from './boxes/shareBox';
import { dailyPages } from './daily';
import { gridItems } from './gridGame/items';
import { ADGoldPage } from './pages/ADGoldPage';
import { ChallengePage } from './pages/ChallengePage';
import { diamondTip } from './pages/diamondTip';
import { energyBox } from './pages/energyBox';
import { getenergy } from './pages/getenergy';
import { giftPage } from './pages/giftPage';
import { handbookPage } from './pages/handbookPage';
import { heartPage } from './pages/heartPage';
import { housetalkPage, housetaskPage } from './pages/housePages';
import { InputPage } from './pages/InputPage';
import { lastpersontipPage } from './pages/lastpersontipPage';
import { message } from './pages/message';
import { advertButton } from './pages/nativeAdverts';
import { openPage } from './pages/openPage';
import { privacyPage } from './pages/privacyPage';
import { rankPage } from './pages/rankPage';
import { getBox, getTaskReward } from './pages/rewardBoxes';
import { talkPage } from './pages/talkPage';
import { taskPage } from './pages/taskPage';
import { videoPage } from './pages/videoPage';
import { waitingPage } from './pages/waitingPage';
import { bursts } from './parts/bursts';
import { dailyMissionBtn } from './parts/dailyMissionBtn';

type Makers = Record<string, () => Node>;

/** The pages, boxes and effects of each bundle, by the names under which the game opens them. */
const makers: Record<string, Makers> = {
  common: {
    ...bursts,
    ...dailyPages,
    'prefab/common/message': message,
    energyBox,
    OppoADBtn: advertButton,
    privacyPage,
    taskPage,
    getBox,
    getTaskReward,
    getenergy,
    diamondTip,
    talkPage,
    housetalkPage,
    housetaskPage,
    InputPage,
    giftPage,
    handbookPage,
    heartPage,
    rankPage,
    lastpersontipPage,
    ADGoldPage,
    ChallengePage,
    combieBoxInfoBox,
    combieExBox,
    combieInfoBox,
    combieStoreBox,
    dailyMissionBtn,
    phototipPage,
    quitPage,
    settingBox,
    shareBox,
    tipBox,
    videoPage,
    videoTip,
    waitingPage,
  },
  openPage: { openPage },
  gridGame: { ...gridItems },
};

export function registerTemplates() {
  for (const [bundle, list] of Object.entries(makers))
    for (const [name, make] of Object.entries(list)) templates.register(bundle, name, make);
}
