import { gameClock } from '../../common/gameClock';
import { DateFormat, Tools } from '../../tools/Tools';
import { GamePersonData } from '../DataMgr/GamePersonData';

/** Letter friends are numbered from 1 on. */
export const FRIENDS = 8;
const DAY = 24 * 60 * 60;

export const hasAllFriends = () => GamePersonData.Instance.GetFriendArray().length >= FRIENDS;

/** A new letter friend can be chosen a day after the last one. */
export function secondsToNextFriend() {
  const last = GamePersonData.Instance.GetFriendTime();
  return last ? Math.max(0, DAY - (gameClock.getDate().getTime() - last) / 1000) : 0;
}

/** Hours and minutes that are left; the last minute counts as one. */
export function waitingTime(seconds: number) {
  const minutes = Math.floor(seconds / 60) % 60 || 1;
  return Tools.toDateFormat(Math.floor(seconds / 3600) * 3600 + minutes * 60, DateFormat.HM);
}
