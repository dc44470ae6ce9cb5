import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import { TaskData } from '../DataMgr/TaskData';
import * as care from './careTools';
import { makeUpTools } from './makeUpTools';
import { wetColour } from './person';

/** Hair behind the body and between body and head, by the chosen hairstyle. */
const HAIR_LAYERS: Record<number, [back: string, middle: string]> = {
  1: ['s1_hair1_b', 's1_hair1_z'],
  2: ['', 's1_hair2_z'],
  3: ['s1_hair3_b', ''],
};
const WASH = 12;
const DRY = 13;
const HAIRSTYLE = 39;

/** Chapter 1's close-up: its tools, and the hair that goes with its hairstyles. */
export class Story1Make extends ChapterMake {
  protected get tools(): Record<number, Tool> {
    return {
      11: ['hairlotion', this.PlayHairLotion],
      12: ['hairshampoo', this.ShowHairBubble],
      13: ['dryer', this.PlayDryer],
      19: ['blinder', this.ShowBlinder],
      20: ['facial', this.ShowFacial],
      21: ['cleanhelt', this.ClearHeit],
      22: ['needle', this.ShowNeedle],
      23: ['facialb', this.ShowFacialb],
      24: ['foundation', this.ShowFoundation],
      25: ['concealer', this.ShowConcealer],
      26: ['eyebrowk', this.ShowEyebrowK],
    };
  }

  protected get makeUpTools() {
    return makeUpTools;
  }

  // Hair

  RefreshHair() {
    const finished = TaskData.Instance.GetFinishTaskArray(1);
    if (finished.includes(HAIRSTYLE)) this.ChangeHair(HAIRSTYLE, this.personNode.GetChooseDict(HAIRSTYLE));
    else if (finished.includes(DRY)) this.setHair('', '');
    else if (finished.includes(WASH)) this.setHair('s1_hairx_b', '');
    this.backHair.colour = wetColour(finished.includes(WASH) && !finished.includes(DRY) ? 1 : 0);
  }

  ChangeHair(task: number, option: number) {
    if (task === HAIRSTYLE && HAIR_LAYERS[option]) this.setHair(...HAIR_LAYERS[option]);
  }

  // Care tools

  PlayHairLotion() {
    this.work(care.hairLotion);
  }

  ShowHairBubble() {
    this.work(care.shampoo);
  }

  PlayDryer() {
    this.work(care.dryer);
  }

  ShowBlinder() {
    this.work(care.eyePatches);
  }

  ShowFacial() {
    this.work(care.cleanser);
  }

  ClearHeit() {
    this.work(care.noseStrip);
  }

  ShowNeedle() {
    this.work(care.needle);
  }

  ShowFacialb() {
    this.work(care.faceMask);
  }

  ShowFoundation() {
    this.work(care.foundation);
  }

  ShowConcealer() {
    this.work(care.concealer);
  }

  ShowEyebrowK() {
    this.work(care.browRazor);
  }

  // Make-up

  ShowTask32() {
    this.ShowTaskAnim(32);
  }

  ShowTask34() {
    this.ShowTaskAnim(34);
  }

  ShowTask35() {
    this.ShowTaskAnim(35);
  }

  ShowTask36() {
    this.ShowTaskAnim(36);
  }

  ShowTask37() {
    this.ShowTaskAnim(37);
  }

  ShowTask38() {
    this.ShowTaskAnim(38);
  }

  ShowTask39() {
    this.ShowTaskAnim(39);
  }
}
