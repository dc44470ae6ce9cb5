import type { Plan } from '../../../art/room/layout';
import { AudioManager } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { ResourceManager } from '../../common/ResourceManager';
import {
  assign,
  Component,
  clamp,
  component,
  director,
  events,
  findFrame,
  instantiate,
  type Label,
  type Node,
  node,
  type ScrollView,
  type Size,
  Sprite,
  Stretch,
} from '../../engine';
import { ChapterDress } from '../chapter/ChapterDress';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import type { HandbookEntry } from './HandbookEntry';
import type { HandbookPreview } from './HandbookPreview';
import { type HandbookChapter, handbookChapters, type Place } from './handbookChapters';
import { PageMgr } from './PageMgr';

const PAGE_ID = '2003';
const BANNER_SLOT = 4;

/** The four rewards of a chapter. */
const OLD_PERSON = 1;
const OLD_ROOM = 2;
const PERSON = 3;
const ROOM = 4;
const REWARDS = [OLD_PERSON, OLD_ROOM, PERSON, ROOM];
/** Which of the chapter's reward tasks unlocks each. */
const TASK_INDEX: Record<number, number> = { [OLD_PERSON]: 0, [OLD_ROOM]: 1, [PERSON]: 3, [ROOM]: 2 };
/** Reported when a picture is enlarged. */
const ENLARGE_EVENT: Record<number, string> = {
  [OLD_PERSON]: '43027',
  [OLD_ROOM]: '43028',
  [PERSON]: '43029',
  [ROOM]: '43030',
};

/** How people stand in their previews. The old picture is drawn smaller, and from the hips on, not from the chest. */
const SMALL_PEOPLE: [reward: number, place: Place][] = [
  [OLD_PERSON, { x: 0, y: -183, scale: 0.667 }],
  [PERSON, { x: 0, y: -45, scale: 0.6 }],
];
/** Above the highest hair or hat. */
const AIR = 16;
/** How people stand when they are enlarged; the old picture ends at the hips. */
const LARGE_PERSON: Place = { x: 0, y: 150, scale: 0.65 };
const LARGE_OLD_PERSON: Place = { x: 0, y: -325, scale: 1.2 };
/** How the enlarged view shows everything, and a whole person from the hair piece to the shoes. */
const NEAR = { y: 0, scale: 1.3 };
const WHOLE_PERSON = { y: -68, scale: 1.24 };
/** The last heroine poses for her picture. */
const POSES: Record<number, string> = { 7: 't_4huan' };

const oldPerson = (chapter: number) => `person${chapter}_before`;
const oldRoom = (chapter: number) => `room${chapter}_before`;

const press = (eventId: number | string) => {
  AudioManager.Instance.playSound('button');
  BIManager.Instance.BICommonEvent(eventId);
};

/**
 * The album of all chapters. The current one opens on a page that compares person and room before and after the
 * makeover and pays four rewards; finished ones can be chosen anew.
 */
export class HandbookPageUI extends Component {
  /** The list, with the chapters from the first to the last. */
  Rect!: ScrollView;
  entries: HandbookEntry[] = [];
  /** The list's box. What is hidden behind another one isn't drawn, and needs no memory. */
  album!: Node;
  changePage!: Node;
  /** The box with the four pictures. */
  comparison!: Node;
  changeTitle!: Label;
  changeClose!: Node;
  /** By reward, beginning with 1. */
  previews: HandbookPreview[] = [];
  /** Shows one picture large, as a photo with the picture in `main`. */
  showPage!: Node;
  photo!: Node;
  previewSize!: Size;
  largeSize!: Record<'person' | 'room', Size>;
  main!: Node;
  /** Holds what is behind a large picture. */
  set!: Node;
  /** Reminds of the old look beside the new one. */
  oldPhoto!: Node;
  oldFace!: Node;
  /** Makes the set in front of which a chapter's person stands, before or after the makeover. */
  setOf!: (chapter: number, isOld: boolean) => Node;
  private chooseStory = 1;
  /** The chapter has opened the comparison: nobody has asked for the list under it. */
  private isListWanted = true;
  private enlarged?: HandbookPreview;

  start() {
    BIManager.Instance.BILeveldata(PointType.levelStart, PAGE_ID, false);
    GameData.Instance.ShowBanner(BANNER_SLOT);
  }

  onDestroy() {
    drawChapter(true);
  }

  /** At the end of a chapter it opens on the comparison, which then stays until its rewards are taken. */
  ShowPage(opensComparison = false) {
    const tasks = TaskData.Instance;
    const current = tasks.cStoryID;
    this.entries.forEach((entry, i) => {
      const chapter = i + 1;
      const total = tasks.TotalTask[chapter];
      if (chapter < current) {
        entry.show(total, total, false);
        entry.after.show(chapter);
      }
      if (chapter === current && current <= tasks.MaxLevel)
        entry.show(tasks.GetFinishTaskArray(chapter).length, total, true);
      entry.tip.active = chapter === current && tasks.CheckShowHandTip(chapter);
    });
    this.showEntry(Math.min(current, tasks.MaxLevel));
    if (!opensComparison || current > tasks.MaxLevel) return;
    this.isListWanted = false;
    this.RefreshChangePage(current);
    this.letClose();
  }

  /** Shows a chapter's entry whole, and over it as many finished ones as have room, none cut unless the list ends. */
  private showEntry(chapter: number) {
    const { content, node } = this.Rect;
    const [first, second] = this.entries.map((entry) => entry.node.y);
    const step = first - second;
    const above = Math.max(0, chapter - Math.floor(node.height / step));
    this.Rect.scrollTo({ y: Math.min(1, (above * step) / (content.height - node.height)) });
  }

  // The comparison

  ChangeBtnClick(chapter: number) {
    press(43016 + chapter);
    this.RefreshChangePage(chapter);
  }

  ChangeCloseBtn() {
    this.changePage.active = false;
    drawChapter(true);
    this.album.active = true;
    if (this.isListWanted) AudioManager.Instance.playSound('button');
    else this.CloseBtnClick();
  }

  /** Takes a reward. */
  GetBtnClick(reward: number) {
    const chapter = this.chooseStory;
    if (!this.isEarned(reward) || this.GetRewardArray(chapter).includes(reward)) return;
    press(43022 + reward);
    this.SetRewardArray(chapter, reward);
    this.RefreshGetBtn();
    PageMgr.Instance.ShowGetEnergy();
    this.entries[chapter - 1].tip.active = TaskData.Instance.CheckShowHandTip(chapter);
    events.emit('onRefreshHandTip');
    this.previews[reward - 1].flyPower();
    if (this.isEarned(PERSON)) this.letClose();
    BIManager.Instance.BICommonEvent(21000 + chapter, [String(reward), '0', '0']);
  }

  /** Shows a picture large. */
  ShowBtnClick(reward: number) {
    const preview = this.previews[reward - 1];
    const { largeRoom } = handbookChapters[this.chooseStory];
    const isRoom = reward === OLD_ROOM || reward === ROOM;
    const size = this.largeSize[isRoom ? 'room' : 'person'];
    const shown = { width: size.width / NEAR.scale, height: size.height / NEAR.scale };
    const places: Record<number, Place> = {
      [OLD_PERSON]: LARGE_OLD_PERSON,
      [OLD_ROOM]: this.roomPlace(shown, largeRoom),
      [PERSON]: LARGE_PERSON,
      [ROOM]: this.roomPlace(shown, largeRoom),
    };
    if (!preview.lend(this.main, places[reward], this.set)) return;
    assign(this.main, reward === PERSON ? WHOLE_PERSON : NEAR);
    this.oldPhoto.active = reward === PERSON;
    this.oldFace.getComponent(Sprite)!.picture = oldPerson(this.chooseStory);
    press(ENLARGE_EVENT[reward]);
    this.enlarged = preview;
    this.showPage.active = true;
    this.comparison.active = false;
    this.photo.setSize(size.width, size.height);
    for (const part of this.photo.children) part.getComponent(Stretch)?.apply();
  }

  ShowPageCloseBtnClick() {
    AudioManager.Instance.playSound('button');
    this.showPage.active = false;
    this.comparison.active = true;
    this.enlarged?.putBack();
  }

  GetRewardArray(chapter: number) {
    return LocalStorgeManager.Instance.GetIntArray(`StoryReward${chapter}`);
  }

  private SetRewardArray(chapter: number, reward: number) {
    LocalStorgeManager.Instance.SaveIntArray(`StoryReward${chapter}`, [...this.GetRewardArray(chapter), reward]);
  }

  private RefreshChangePage(chapter: number) {
    this.chooseStory = chapter;
    const about = handbookChapters[chapter];
    this.changeTitle.text = about.title;
    this.changePage.active = true;
    drawChapter(false);
    this.album.active = false;
    for (const reward of REWARDS) {
      const preview = this.previews[reward - 1];
      preview.lock.active = !this.isEarned(reward);
      preview.hang(this.pictureOf(reward));
    }
    for (const reward of [OLD_PERSON, PERSON])
      this.previews[reward - 1].putBehind(this.setOf(chapter, reward === OLD_PERSON));
    this.placePeople();
    this.placeRooms(about);
    this.RefreshGetBtn();
  }

  private RefreshGetBtn() {
    const taken = this.GetRewardArray(this.chooseStory);
    for (const reward of REWARDS)
      this.previews[reward - 1].getBtn.active = this.isEarned(reward) && !taken.includes(reward);
  }

  private isEarned(reward: number) {
    const task = TaskData.Instance.HandBookRewardTask[this.chooseStory][TASK_INDEX[reward]];
    return TaskData.Instance.GetFinishTaskArray(this.chooseStory).includes(task);
  }

  /** The comparison can be left when no reward is left lying there. */
  private letClose() {
    this.changeClose.active = !TaskData.Instance.CheckShowHandTip(this.chooseStory);
  }

  private pictureOf(reward: number) {
    const chapter = this.chooseStory;
    const old = (picture: string) => node('before', {}, component(Sprite, { picture, pinned: true }));
    if (reward === OLD_PERSON) return old(oldPerson(chapter));
    if (reward === OLD_ROOM) return old(oldRoom(chapter));
    // What the player has made of them stands in the chapter's own scene only.
    const isThere = ResourceManager.Instance.CurrScene === TaskData.Instance.GetSceneName();
    if (!isThere || !this.isEarned(reward)) return undefined;
    if (reward === PERSON) return this.portrait();
    const room = copyOf('house/house');
    // She stands in it as she was when the player was there last.
    room?.getComponent(ChapterHouse)?.RefreshPerson();
    return room;
  }

  /** Both faces lie on one height, so low that neither hair nor hat is cut off. */
  private placePeople() {
    const highest = this.previewSize.height / 2 - AIR;
    const tops = SMALL_PEOPLE.map(([reward, { y, scale }]) => y + this.previews[reward - 1].top * scale);
    const drop = Math.max(0, ...tops.map((top) => top - highest));
    for (const [reward, place] of SMALL_PEOPLE) this.previews[reward - 1].place({ ...place, y: place.y - drop });
  }

  private placeRooms({ room }: HandbookChapter) {
    for (const reward of [OLD_ROOM, ROOM]) this.previews[reward - 1].place(this.roomPlace(this.previewSize, room));
  }

  /** Shows the same part of the old room and of the new one: the old picture is smaller than the room itself. */
  private roomPlace(view: Size, wanted: Place): Place {
    const picture = findFrame(oldRoom(this.chooseStory));
    const house = director.find('Canvas/Game/house/house')?.getComponent(ChapterHouse);
    const reaches = house ? [house.def.plan.reach] : [];
    if (picture) {
      const { width, height, origin } = picture;
      reaches.push({ left: origin.x, right: width - origin.x, above: origin.y, below: height - origin.y });
    }
    return reaches.length ? filling(view, wanted, common(reaches)) : wanted;
  }

  private portrait() {
    const person = copyOf('dressup/view/person');
    const model = person?.getComponent(ChapterDress);
    const pose = POSES[this.chooseStory];
    model?.StopEye();
    if (pose) this.scheduleOnce(() => model?.PlayAnim(pose));
    return person;
  }

  // The list

  /** Opens a finished chapter to choose anew. Its scene leads back. */
  RechooseBtnClick(chapter: number) {
    AudioManager.Instance.playSound('button');
    GameData.Instance.HideBanner();
    TaskData.Instance.ResetTaskJson(chapter);
    ResourceManager.Instance.loadScene(`story${chapter}choose`);
  }

  CloseBtnClick() {
    press('43016');
    this.node.destroy();
    GameData.Instance.HideBanner();
    BIManager.Instance.BILeveldata(PointType.levelComplete, PAGE_ID, false);
  }
}

/** Behind the comparison nobody sees the chapter, whose pictures would take room beside those of the comparison. */
function drawChapter(isDrawn: boolean) {
  const game = director.find('Canvas/Game');
  if (game) game.isDrawn = isDrawn;
}

/** How far all of them reach. */
const common = (reaches: Plan['reach'][]): Plan['reach'] => {
  const least = (side: keyof Plan['reach']) => Math.min(...reaches.map((reach) => reach[side]));
  return { left: least('left'), right: least('right'), above: least('above'), below: least('below') };
};

/** A picture that reaches so far from its origin moves and grows until it fills the view. */
function filling(view: Size, wanted: Place, { left, right, above, below }: Plan['reach']): Place {
  const scale = Math.max(wanted.scale, view.width / (left + right), view.height / (above + below));
  return {
    x: clamp(wanted.x, view.width / 2 - right * scale, left * scale - view.width / 2),
    y: clamp(wanted.y, view.height / 2 - above * scale, below * scale - view.height / 2),
    scale,
  };
}

/** What a view of the running chapter shows at this moment. */
function copyOf(path: string) {
  const original = director.find(`Canvas/Game/${path}`);
  return original && assign(instantiate(original), { active: true, opacity: 255 });
}
