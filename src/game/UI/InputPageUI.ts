import { susan } from '../../../tables/talk';
import { AudioManager } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { Component, events, type Label } from '../../engine';
import { said } from '../chapter/said';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TalkScale, TaskData } from '../DataMgr/TaskData';
import { PageMgr } from './PageMgr';

const PRESETS = '奥莉 小棠 夏夏 星遥 可可 暖暖 糖糖 诗雨 朵朵 若溪 妮妮 晴天 果果 知意 米朵 云舒'.split(' ');

/** The team, who look over the page's edge. */
export const HOSTS = ['npc2_emo1', 'npc1_emo2'];

/** A step of the first run, whose reports go out although its opening is not over. */
const report = (type: PointType, step: string) => BIManager.Instance.BILeveldata(type, step, true);

/** Asks for the heroine's name at the beginning of the story. */
export class InputPageUI extends Component {
  /** The text of the field that the player types in. */
  nameLabel!: Label;
  private nameNum = 0;

  start() {
    this.nameLabel.text = PRESETS[0];
    report(PointType.levelStart, '1003');
  }

  /** Proposes the next name. */
  RandomBtnClick() {
    AudioManager.Instance.playSound('button');
    this.nameNum = (this.nameNum + 1) % PRESETS.length;
    this.nameLabel.text = PRESETS[this.nameNum];
  }

  /** Keeps the name and lets the rival greet its owner. */
  ConfirmBtnClick() {
    AudioManager.Instance.playSound('button');
    const typed = this.nameLabel.text;
    GamePersonData.Instance.SavePersonName(typed.trim() ? typed : PRESETS[0]);
    this.node.destroy();
    events.emit('ShowPerson', true);
    report(PointType.levelComplete, '1003');
    report(PointType.levelStart, '1004');
    const greeting = said(susan(1, 'x，这就是你们的改造对象吗？啧啧啧，我只能祝你好运了。'));
    PageMgr.Instance.ShowTalkPage(greeting, TalkScale.DressUp, beginStory);
  }
}

function beginStory() {
  TaskData.Instance.SetOpeningSeen();
  events.emit('onRefreshIcon');
  events.emit('onShowTaskBtn', true);
  if (!GamePersonData.Instance.isInit) events.emit('onShowTip', 1);
  report(PointType.levelComplete, '1004');
  report(PointType.levelStart, '1005');
}
