import type { Rows, SecondReward } from '../../../tables/types';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { ResourceManager } from '../../common/ResourceManager';
import { assign, events } from '../../engine';
import { TalkInfo, TaskInfo, type TaskList } from '../DataMgr/TaskData';

/** Numbers of the clips that the three persons play, joined by ",". */
interface PersonRow {
  npc?: string;
  npc1?: string;
  npc2?: string;
}

interface HouseTaskRow extends PersonRow {
  info: string;
  picname: string;
  price: number | string;
  /** 1 the dialogue plays right after the payment. */
  talkTime: number | string;
  rewards1: string;
  rewards2: SecondReward;
  /** How many tasks are offered together when this one is the lowest unfinished; four at most. */
  showNum: number | string;
  talkNum: number | string;
}

interface HouseTalkRow extends PersonRow {
  txt: string;
  show: string;
  hide: string;
  name: string;
  /** 1 the speaker stands on the left, otherwise on the right. */
  namebox: string;
}

/** What the three persons play. */
interface PersonClips {
  npcAnim: number[];
  npc1Anim: number[];
  npc2Anim: number[];
}

export class HouseTaskInfo extends TaskInfo implements PersonClips {
  npcAnim: number[] = [];
  npc1Anim: number[] = [];
  npc2Anim: number[] = [];
}

export class HouseTaskTalk extends TalkInfo implements PersonClips {
  constructor(
    txtStr = '',
    showPerson = '',
    hidePerson = '',
    talkName = '',
    nameBox = 0,
    readonly npcAnim: number[] = [],
    readonly npc1Anim: number[] = [],
    readonly npc2Anim: number[] = [],
  ) {
    super(txtStr, showPerson, hidePerson, talkName, nameBox);
  }
}

/** Lets the persons of the scene play their clips. */
export function playPersons({ npcAnim, npc1Anim, npc2Anim }: PersonClips) {
  events.emit('onPlayNpcAnim', 'npc', npcAnim);
  events.emit('onPlayNpcAnim', 'npc1', npc1Anim);
  events.emit('onPlayNpcAnim', 'npc2', npc2Anim);
}

/** The tasks of a house or of its garden, which stand beside the story. What has no row is empty. */
export class HouseData implements TaskList {
  private static instance?: HouseData;

  readonly HouseTotalTask = 100;
  readonly GardenTotalTask = 150;
  isHouse = true;
  /** The task being played. */
  cTaskID = 0;
  /** In the order in which they were paid. */
  TaskFinishArray: number[] = [];
  taskJson: Rows<HouseTaskRow> = {};
  talkJson: Rows<HouseTalkRow> = {};

  static get Instance() {
    this.instance ??= new HouseData();
    return this.instance;
  }

  constructor() {
    this.ResetTask();
  }

  /** Changes to the house or the garden. */
  ResetTask(isHouse = true) {
    this.isHouse = isHouse;
    this.TaskFinishArray = this.GetFinishTaskArray();
    this.taskJson = {};
    this.talkJson = {};
    const place = isHouse ? 'House' : 'Garden';
    const load = <Row>(file: string, keep: (table: Rows<Row>) => void) =>
      ResourceManager.Instance.loadJson<Rows<Row>>(`Json/${file}.json`, (table) => {
        if (this.isHouse === isHouse) keep(table);
      });
    load<HouseTaskRow>(place, (table) => {
      this.taskJson = table;
    });
    load<HouseTalkRow>(`${place}Txt`, (table) => {
      this.talkJson = table;
    });
  }

  // Progress

  /** The lowest unfinished task, or 0. */
  GetTaskID() {
    for (let task = 1; task <= this.total; task++) if (!this.CheckTaskFinish(task)) return task;
    return 0;
  }

  CheckTaskFinish(task: number) {
    return this.TaskFinishArray.includes(task);
  }

  CheckIsEnd() {
    return this.TaskFinishArray.length === this.total;
  }

  /** In whole percent. */
  GetStoryFinishValue() {
    return Math.floor((this.TaskFinishArray.length * 100) / this.total);
  }

  /** Records a paid task. */
  SetTaskFinish(task: number) {
    if (this.CheckTaskFinish(task)) return;
    this.TaskFinishArray.push(task);
    LocalStorgeManager.Instance.SaveIntArray(this.storeKey, this.TaskFinishArray);
  }

  GetFinishTaskArray() {
    return LocalStorgeManager.Instance.GetIntArray(this.storeKey);
  }

  // Tables

  /** The tasks that are offered together when this one is the lowest unfinished. */
  GetTaskShowNum(task: number) {
    return Array.from({ length: Number(this.taskJson[task]?.showNum ?? 0) }, (_, i) => task + i);
  }

  GetTaskInfo(task: number) {
    const info = new HouseTaskInfo();
    const row = this.taskJson[task];
    if (!row) return info;
    return assign(info, {
      infoStr: row.info,
      picName: row.picname,
      price: Number(row.price),
      talkTime: String(row.talkTime),
      rewardType1: row.rewards1,
      rewardType2: row.rewards2,
      orderID: task,
      npcAnim: this.TurnStrToIntArray(row.npc),
      npc1Anim: this.TurnStrToIntArray(row.npc1),
      npc2Anim: this.TurnStrToIntArray(row.npc2),
    });
  }

  /** The task's dialogue, or nothing if it has none. */
  GetTalkArray(task: number) {
    const count = Number(this.taskJson[task]?.talkNum ?? 0);
    const rows = Array.from({ length: count }, (_, i) => this.talkJson[`${task}_${i + 1}`]).filter(Boolean);
    const clips = (text?: string) => this.TurnStrToIntArray(text);
    const lines = rows.map(
      ({ txt, show, hide, name, namebox, npc, npc1, npc2 }) =>
        new HouseTaskTalk(txt, show, hide, name, Number(namebox), clips(npc), clips(npc1), clips(npc2)),
    );
    return lines.length ? lines : undefined;
  }

  TurnStrToIntArray(text = '') {
    return text ? text.split(',').map(Number) : [];
  }

  private get total() {
    return this.isHouse ? this.HouseTotalTask : this.GardenTotalTask;
  }

  private get storeKey() {
    return this.isHouse ? 'FinishHouseTask' : 'FinishGardenTask';
  }
}
