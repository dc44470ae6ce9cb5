import { type Node, templates } from '../engine';
import { phototipPage, quitPage, tipBox, videoTip } from './boxes/notices';
import { settingBox } from './boxes/settingBox';
import { shareBox } from './boxes/shareBox';
import { ADGoldPage } from './pages/ADGoldPage';
import { ChallengePage } from './pages/ChallengePage';
import { energyBox } from './pages/energyBox';
import { giftPage } from './pages/giftPage';
import { handbookPage } from './pages/handbookPage';
import { heartPage } from './pages/heartPage';
import { InputPage } from './pages/InputPage';
import { lastpersontipPage } from './pages/lastpersontipPage';
import { message } from './pages/message';
import { advertButton } from './pages/nativeAdverts';
import { openPage } from './pages/openPage';
import { privacyPage } from './pages/privacyPage';
import { rankPage } from './pages/rankPage';
import { talkPage } from './pages/talkPage';
import { videoPage } from './pages/videoPage';

type Makers = Record<string, () => Node>;

/** The pages, boxes and effects of each bundle, by the names under which the game opens them. */
const makers: Record<string, Makers> = {
  common: {
    'prefab/common/message': message,
    energyBox,
    OppoADBtn: advertButton,
    privacyPage,
    giftPage,
    handbookPage,
    heartPage,
    InputPage,
    lastpersontipPage,
    rankPage,
    talkPage,
    ADGoldPage,
    ChallengePage,
    phototipPage,
    quitPage,
    settingBox,
    shareBox,
    tipBox,
    videoPage,
    videoTip,
  },
  openPage: { openPage },
};

export function registerTemplates() {
  for (const [bundle, list] of Object.entries(makers))
    for (const [name, make] of Object.entries(list)) templates.register(bundle, name, make);
}
