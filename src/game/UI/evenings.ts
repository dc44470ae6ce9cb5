import type { PerChapter } from '../../../tables/chapterNumbers';
import { TaskData } from '../DataMgr/TaskData';

/** What the world says after a chapter's last show. */
export interface Evening {
  /** Over the ranking. */
  win: string;
  /** From the audience, while the likes run up. */
  comments: [string, string, string];
  /** Who comes next is heard before anybody sees them. */
  atTheDoor?: string;
}

const evenings: PerChapter<Evening> = [
  {
    win: '首战告捷！',
    comments: ['这是从画里走出来的吧！', '原来她的眼睛这么亮', '求她画一张今天的自己！'],
    atTheDoor: '门外有人边走边念稿子……',
  },
  {
    win: '两连胜！',
    comments: ['这期封面我买十本！', '衣柜：我服了', '主编快看，这才叫标题！'],
    atTheDoor: '门外探进来一只毛绒海豹……',
  },
  {
    win: '三连胜！',
    comments: ['声音好听，人更好看！', '她刚才鞠躬还偷看我们', '海豹也想要一束花'],
    atTheDoor: '门外的手机响个不停……',
  },
  {
    win: '四连胜！',
    comments: ['她关机了！全体起立！', '下班的人都会发光', '今晚的月亮是她的'],
    atTheDoor: '门外有人打了个好长的哈欠……',
  },
  {
    win: '五连胜！',
    comments: ['医生，您终于睡醒了！', '孩子们画的就是他！', '这个笑容能治病'],
    atTheDoor: '门外的拖鞋“吱”了一声……',
  },
  {
    win: '六连胜！',
    comments: ['摔倒都能变成谢幕！', '灯全是为她亮的', '这条路请一直走下去'],
    atTheDoor: '门外有人在给假花浇水……',
  },
  {
    win: '总决赛冠军！',
    comments: ['听见她笑，我也笑了', '整条街都开花了！', '谢谢你们让大家都变好'],
  },
];

/** The chapter whose show is over: the next one has already begun. */
export const shownChapter = () => Math.max(TaskData.Instance.cStoryID - 1, 1);

export const lastEvening = (): Evening => evenings[shownChapter() - 1];
