import { findFrame, Sprite } from '../../src/engine';
import type { ChapterDress, Look } from '../../src/game/chapter/ChapterDress';
import type { ChapterGame } from '../../src/game/chapter/ChapterGame';
import type { ChapterHouse } from '../../src/game/chapter/ChapterHouse';
import { choiceTasks, type Owner, storedChoices } from '../../src/game/chapter/choices';
import { OptionPicture } from '../../src/game/chapter/OptionPicture';
import { RemouldType } from '../../src/game/chapter/RemouldType';
import { TaskData } from '../../src/game/DataMgr/TaskData';

/** What the visible view shows otherwise than it is stored, while nothing is being tried on. */
export function wrongLook(game: ChapterGame): string | undefined {
  if (game.cmouldType === RemouldType.House) return wrongPiece(game.houseDress);
  return wrongSlot(game.cmouldType === RemouldType.MakeUP ? game.makePerson : game.dressPerson);
}

function wrongPiece(house: ChapterHouse) {
  const { def } = house;
  const stored = storedChoices(def.chapter, 'House');
  for (const task of finished(def.chapter, 'House')) {
    for (const node of house.piecesOf(task).flatMap((piece) => [...piece.walk()])) {
      const pattern = node.getComponent(OptionPicture)?.pattern;
      const shown = node.getComponent(Sprite)?.picture;
      const wanted = pattern?.replace('#', `${stored[task]}`).replace('@', `${stored[def.walls] || 1}`);
      if (pattern && shown !== wanted) return `task ${task} shows ${shown} instead of ${wanted}`;
    }
  }
  return undefined;
}

function wrongSlot({ def, bodySK, headSK, isGlad }: ChapterDress) {
  // A laughing face has lips and lids of its own; it is looked at when she is at ease again.
  if (isGlad) return undefined;
  const stored = storedChoices(def.chapter, 'Dress');
  for (const task of finished(def.chapter, 'Dress')) {
    const { body = {}, head = {} } = def.changes[task];
    for (const [skeleton, look] of [
      [bodySK, body],
      [headSK, head],
    ] as [typeof bodySK, Look][]) {
      for (const [slot, picture] of Object.entries(look)) {
        if (typeof picture !== 'string') continue;
        const wanted = findFrame(picture.replace('#', `${stored[task]}`))?.name;
        const shown = skeleton.getPicture(slot)?.name;
        if (shown !== wanted) return `task ${task} puts ${shown} into ${slot} instead of ${wanted}`;
      }
    }
  }
  return undefined;
}

function finished(chapter: number, owner: Owner) {
  const choices = choiceTasks(chapter, owner);
  return TaskData.Instance.GetFinishTaskArray(chapter).filter((task) => choices.includes(task));
}
