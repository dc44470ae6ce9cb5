import type { LetterRow } from '../../../tables/types';
import { ResourceManager } from '../../common/ResourceManager';
import type { Label } from '../../engine';
import { GamePersonData } from '../DataMgr/GamePersonData';

/** One text of every letter person, from person 1 on. */
export const letterTexts = (part: keyof LetterRow) =>
  (ResourceManager.Instance.getTable<LetterRow[]>('Json/Letters') ?? []).map((row) => row[part]);

/** All letters begin with the name that the player has chosen. */
export function greet(...labels: Label[]) {
  for (const label of labels) label.text = `亲爱的${GamePersonData.Instance.PerosnName}`;
}
