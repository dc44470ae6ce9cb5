import { CHAPTERS, type ChapterNumber } from '../../../tables/chapterNumbers';
import type { Rows, SecondReward, TalkRow, TaskRow } from '../../../tables/types';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { ResourceManager } from '../../common/ResourceManager';
import { assign, clamp } from '../../engine';
import { pictureOf } from '../chapter/chapterTasks';
import { CombieGameData } from '../combieGame/CombieGameData';

/** The view that a task plays in; also how the dialogue page places its figures. */
export enum TalkScale {
  Normal = 0,
  MakeUp = 1,
  DressUp = 2,
  House = 3,
}

/** A task as the pages show it. */
export class TaskInfo {
  infoStr = '';
  picName = '';
  price = 0;
  /** When the dialogue plays: "0" never, "1" before the step, "2" after it. */
  talkTime = '';
  rewardType1 = '';
  rewardType2 = '';
  orderID = 0;
}

/** The stars that a task takes now: none while a video that ended too late for its own task still counts. */
export const priceOf = ({ price }: TaskInfo) => (CombieGameData.Instance.getFreeTasks() ? 0 : price);

/** The merge experience that a task pays. */
export const experienceOf = ({ price }: TaskInfo) => 3 * price;

/** A line of dialogue. */
export class TalkInfo {
  constructor(
    /** The first "x" stands for the heroine's name. */
    readonly txtStr: string,
    readonly showPerson: string,
    /** The figure that listens on the other side. */
    readonly hidePerson: string | undefined,
    readonly talkName: string,
    /** 1 the speaker stands on the left, otherwise on the right. */
    readonly nameBox: number,
    /** The task whose place at home is shown meanwhile; the person is, if there is none. */
    readonly about?: number,
  ) {}
}

/** What the pages ask of any campaign of tasks. */
export type TaskList = Pick<
  TaskData,
  | 'cTaskID'
  | 'GetTaskID'
  | 'GetTaskShowNum'
  | 'GetTaskInfo'
  | 'GetTalkArray'
  | 'GetStoryFinishValue'
  | 'CheckTaskFinish'
  | 'SetTaskFinish'
>;

const ROW_VIEWS = [TalkScale.DressUp, TalkScale.House, TalkScale.MakeUp];

/** A stored chapter, or the nearest that there is; one more than the last stands for the story's end. */
const chapterFrom = (stored = 1) => clamp(stored, 1, CHAPTERS.length + 1);

/** The second reward pays the task's price so many times. */
const REWARD_TIMES: Record<string, number> = {
  diamand: 3,
  gold: 5,
  heart: 1,
  power: 4,
} satisfies Record<SecondReward, number>;

/** The story's progress: the chapter, its finished tasks, and the tables that describe them. */
export class TaskData {
  private static instance?: TaskData;

  /** The last chapter. */
  readonly MaxLevel = CHAPTERS.length;
  readonly TotalTask: Record<number, number> = { 1: 55, 2: 63, 3: 76, 4: 59, 5: 60, 6: 69, 7: 110 } satisfies Record<
    ChapterNumber,
    number
  >;
  /** The tasks that make a chapter's four handbook rewards claimable. */
  readonly HandBookRewardTask: Record<number, number[]> = {
    1: [1, 6, 46, 54],
    2: [1, 7, 56, 62],
    3: [1, 5, 69, 75],
    4: [1, 10, 52, 58],
    5: [1, 5, 55, 59],
    6: [1, 4, 64, 68],
    7: [1, 7, 102, 109],
  } satisfies Record<ChapterNumber, number[]>;

  /** The task after which each chapter gives its first gift. It is offered alone. */
  readonly HalfGiftTask: Record<number, number> = { 1: 23, 2: 32, 3: 38, 4: 30, 5: 30, 6: 35, 7: 59 } satisfies Record<
    ChapterNumber,
    number
  >;

  /** The current chapter; one more than the last when the story is finished. */
  cStoryID: number;
  /** The task being played. */
  cTaskID = 1;
  LastStoryID: number;
  /** The last chapter whose opening the player has seen to its end. */
  private openingSeen = LocalStorgeManager.Instance.GetInt('OpeningSeen') ?? 0;
  /** The last chapter whose final show was earned, but not seen up to its ranking; 0 for none. */
  private showOwed = LocalStorgeManager.Instance.GetInt('ShowOwed') ?? 0;
  /** Chapter and number of a task that was paid but not played; empty for none. Once only choices were noted. */
  private stepPaid = LocalStorgeManager.Instance.GetIntArray('ChoiceOwed');
  /** Finished tasks of the current chapter in the order in which they were paid. */
  TaskFinishArray: number[];
  /** The tasks of the chapter on show; a re-choose scene shows another one than the current. */
  taskJson: Rows<TaskRow> = {};
  storyJson: Rows<TalkRow> = {};
  private chapterOnShow = 0;
  /** The chapter that `TaskFinishArray` belongs to: during the final show still the finished one. */
  private chapterPlayed: number;

  static get Instance() {
    this.instance ??= new TaskData();
    return this.instance;
  }

  constructor() {
    const store = LocalStorgeManager.Instance;
    this.cStoryID = chapterFrom(store.GetInt('StoryID'));
    // Earlier versions could be closed between a chapter's last task and the next chapter.
    while (this.isFinished(this.cStoryID)) this.cStoryID++;
    this.LastStoryID = chapterFrom(store.GetInt('LastStoryID'));
    // Only a finished chapter has a show. Of one whose tasks can't be read any more the story goes on without it.
    if (!this.isFinished(this.showOwed)) this.showOwed = 0;
    this.chapterPlayed = this.showOwed === this.cStoryID - 1 && this.showOwed ? this.showOwed : this.cStoryID;
    this.TaskFinishArray = this.GetFinishTaskArray(this.chapterPlayed);
    this.loadTables(Math.min(this.chapterPlayed, this.MaxLevel));
    store.SaveInt('StoryID', this.cStoryID);
  }

  /** Creates the instance, which loads the tables. */
  Init() {}

  // Progress

  GetSceneName() {
    return `story${Math.min(this.isShowOwed ? this.chapterPlayed : this.cStoryID, this.MaxLevel)}`;
  }

  /** The lowest unfinished task, or 0. */
  GetTaskID() {
    for (let task = 1; task <= (this.GetTotalTask() ?? 0); task++) if (!this.CheckTaskFinish(task)) return task;
    return 0;
  }

  /** The chapter begins with its opening. Who has seen that finds the person standing there. */
  get isOpening() {
    return this.GetTaskID() === 1 && this.openingSeen !== this.cStoryID;
  }

  SetOpeningSeen() {
    this.openingSeen = this.cStoryID;
    LocalStorgeManager.Instance.SaveInt('OpeningSeen', this.openingSeen);
  }

  /** Somebody who closes the game during a chapter's final show, or before its ranking, finds it again. */
  get isShowOwed() {
    return this.showOwed === this.chapterPlayed;
  }

  OweShow() {
    this.showOwed = this.chapterPlayed;
    LocalStorgeManager.Instance.SaveInt('ShowOwed', this.showOwed);
  }

  /** The next chapter may begin. After a reload the show would still come again, for what follows it. */
  SetShowSeen() {
    this.showOwed = 0;
  }

  SetRankingSeen() {
    LocalStorgeManager.Instance.SaveInt('ShowOwed', 0);
  }

  /** Somebody who closes the game before a paid task is over finds it begun again. Its number; 0 for none. */
  stepOwed(chapter = this.chapterPlayed) {
    const [ofChapter, task] = this.stepPaid;
    return ofChapter === chapter && this.GetFinishTaskArray(chapter).at(-1) === task ? task : 0;
  }

  OweStep(task: number) {
    this.saveStepPaid([this.chapterPlayed, task]);
  }

  /** What the task asks for is done, and shows. After a reload it would still come again, for what people say then. */
  SetStepPlayed() {
    this.stepPaid = [];
  }

  SetStepOver() {
    this.saveStepPaid([]);
  }

  private saveStepPaid(step: number[]) {
    this.stepPaid = step;
    LocalStorgeManager.Instance.SaveIntArray('ChoiceOwed', step);
  }

  /** The chapter goes on by itself with what the player has left: no button may lead away from it. */
  get isInterrupted() {
    return this.isShowOwed || this.stepOwed() > 0;
  }

  GetTotalTask(): number | undefined {
    return this.cStoryID > this.MaxLevel ? undefined : this.TotalTask[this.cStoryID];
  }

  CheckTaskFinish(task: number) {
    return this.TaskFinishArray.includes(task);
  }

  /** What the task asks for is done. One that begins again is only paid. */
  isPlayed(task: number) {
    return this.CheckTaskFinish(task) && this.stepOwed() !== task;
  }

  /** Records a paid task. */
  SetTaskFinish(task: number) {
    if (this.CheckTaskFinish(task)) return;
    this.TaskFinishArray.push(task);
    LocalStorgeManager.Instance.SaveIntArray(`FinishStoryTask${this.chapterPlayed}`, this.TaskFinishArray);
  }

  GetFinishTaskArray(chapter: number) {
    return LocalStorgeManager.Instance.GetIntArray(`FinishStoryTask${chapter}`);
  }

  private isFinished(chapter: number) {
    return this.GetFinishTaskArray(chapter).length >= this.TotalTask[chapter];
  }

  /** Goes on to the next chapter. Its tasks come with `RefreshTaskData`, after the final show. */
  SetStory() {
    this.cStoryID = Math.min(this.cStoryID + 1, CHAPTERS.length + 1);
    LocalStorgeManager.Instance.SaveInt('StoryID', this.cStoryID);
  }

  /** Begins the current chapter. */
  RefreshTaskData() {
    if (this.cStoryID > this.MaxLevel) return;
    this.loadTables(this.cStoryID);
    this.chapterPlayed = this.cStoryID;
    this.TaskFinishArray = this.GetFinishTaskArray(this.chapterPlayed);
    this.cTaskID = 1;
  }

  /** How much of the current chapter is finished, in whole percent. */
  GetStoryFinishValue() {
    const total = this.GetTotalTask();
    return total ? Math.floor((this.GetFinishTaskArray(this.cStoryID).length * 100) / total) : 100;
  }

  /** Whether the handbook holds a reward of the chapter that can be claimed. */
  CheckShowHandTip(chapter: number) {
    if (chapter > this.MaxLevel) return false;
    const finished = this.GetFinishTaskArray(chapter);
    const earned = this.HandBookRewardTask[chapter].filter((task) => finished.includes(task));
    return LocalStorgeManager.Instance.GetIntArray(`StoryReward${chapter}`).length < earned.length;
  }

  CheckClearCache() {
    if (this.cStoryID === this.LastStoryID || this.cStoryID === this.MaxLevel) return false;
    this.LastStoryID = this.cStoryID;
    LocalStorgeManager.Instance.SaveInt('LastStoryID', this.LastStoryID);
    return true;
  }

  // Tables. Around a chapter's end the task numbers of one chapter meet the table of another: what has no row is empty.

  /** Shows the tasks of another chapter; the progress stays that of the current one. */
  ResetTaskJson(chapter: number) {
    if (chapter > this.MaxLevel) return;
    this.chapterOnShow = chapter;
    ResourceManager.Instance.loadJson<Rows<TaskRow>>(`Json/Story${chapter}.json`, (table) => {
      if (this.chapterOnShow === chapter) this.taskJson = table;
    });
  }

  GetTaskInfo(task: number) {
    const info = new TaskInfo();
    const row = this.row(task);
    if (!row) return info;
    return assign(info, {
      infoStr: row.info,
      picName: pictureOf(this.chapterOnShow, task),
      price: row.price,
      talkTime: String(row.talkTime),
      rewardType1: row.rewards1,
      rewardType2: row.rewards2,
      orderID: task,
    });
  }

  /** The tasks that are offered together when this one is the lowest unfinished. */
  GetTaskShowNum(task: number) {
    return Array.from({ length: this.row(task)?.showNum ?? 0 }, (_, index) => task + index);
  }

  GetTaskSceneType(task: number): TalkScale | undefined {
    return ROW_VIEWS[this.row(task)?.changeType ?? -1];
  }

  /** The task's dialogue, or nothing if it has none. */
  GetTalkArray(task: number) {
    const lines: TalkInfo[] = [];
    for (let line = 1; line <= (this.row(task)?.talkNum ?? 0); line++) {
      const row = this.storyJson[`${task}_${line}`];
      if (row) lines.push(new TalkInfo(row.txt, row.show, row.hide, row.name, row.namebox, row.about ?? task));
    }
    return lines.length ? lines : undefined;
  }

  /** The prices of the tasks on offer. */
  GetNowTaskPrice() {
    const offered = this.GetTaskShowNum(this.GetTaskID());
    return offered.filter((task) => !this.CheckTaskFinish(task)).map((task) => priceOf(this.GetTaskInfo(task)));
  }

  /** Whether the player has the stars for some task on offer. */
  get canPayTask() {
    const stars = CombieGameData.Instance.getStarCount();
    return this.GetNowTaskPrice().some((price) => stars >= price);
  }

  /** Whether a task on offer is free, or the player has more stars than it costs. */
  CheckHaveFullStar() {
    const stars = CombieGameData.Instance.getStarCount();
    return this.GetNowTaskPrice().some((price) => !price || stars > price);
  }

  GetRewardTimes(kind: string): number | undefined {
    return REWARD_TIMES[kind];
  }

  private row(task: number): TaskRow | undefined {
    return this.taskJson[task];
  }

  private loadTables(chapter: number) {
    this.ResetTaskJson(chapter);
    ResourceManager.Instance.loadJson<Rows<TalkRow>>(`Json/Story${chapter}Txt.json`, (table) => {
      this.storyJson = table;
    });
  }
}
