import { TalkScale } from '../DataMgr/TaskData';
import { TalkPage } from '../UI/TalkPageUI';
import { type HouseTaskTalk, playPersons } from './HouseData';

/** A dialogue during which the persons in the house act. */
export class HouseTalkPage extends TalkPage {
  ShowPage(lines: HouseTaskTalk[], onEnd?: () => void) {
    this.begin(lines, TalkScale.House, onEnd);
  }

  protected override onLine(line: HouseTaskTalk) {
    playPersons(line);
  }
}
