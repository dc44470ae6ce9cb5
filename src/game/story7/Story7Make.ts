import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import * as care from '../chapter/care/careTools';
import * as makeUp from '../chapter/care/makeUpTools';
import { TaskData } from '../DataMgr/TaskData';
import * as own from './ownTools';
import { person } from './person';

const PIMPLES: care.Blemish[] = [
  [4, [44, 96], [33, 142]],
  [3, [30, 56], [22, 105]],
  [1, [102, -28], [95, 13]],
  [2, [11, -70], [-2, -24]],
];

/** Her hair as it is before the haircut. */
const LONG: makeUp.Uncut = {
  head: { s7_hairq_f1: 's7_hairj_1', s7_hairq_f2: 's7_hairj_2', s7_hair1_fy: '' },
  body: { s7_hair_b: 's7_hairj_b', s7_hair_z1: '', s7_hair2_z2: '' },
};

const lookAfter = (task: number) => person.changes[task].head ?? {};

/** Chapter 7's close-up: its tools and their places. */
export class Story7Make extends ChapterMake {
  PlayHairLotion = this.does(
    care.hairLotion([70, 360], 's7_hairq_f1', ['s7_hairq_f1_2', 's7_hairq_f1_3', 's7_hairq_f1_4']),
  );
  ShowHairBubble = this.does(care.shampoo('change', { hairless: [1] }));
  PlayDryer = this.does(care.dryer({ heard: 'change', tint: 0xb4b4c0 }));
  PlayHairj = this.does(care.hairExtension('-98,90 130,90', LONG));
  PlayQxj = this.does(own.breathSpray);
  Playby = this.does(own.filling);
  PlayMb = this.does(own.whitening);
  PlayGy = this.does(own.braces);
  ShowBlinder = this.does(care.eyePatches([20, 145], 'success1', lookAfter(25)));
  ShowMry = this.does(own.roller);
  ShowYtm = this.does(care.eyePatches([20, 120], 'success1', lookAfter(27), 'ytm'));
  ShowDz = this.does(own.molePen);
  ShowFacial = this.does(care.cleanser('change'));
  ShowNeedle = this.does(care.needle(PIMPLES, 'change'));
  ShowFacialb = this.does(care.faceMask('success1'));
  ShowFoundation = this.does(
    care.foundation({
      dabs: '-14,24 -20,-20 94,-13 109,29',
      sponge: '-35,88 77,88',
      evened: lookAfter(60),
      heard: 'change',
    }),
  );
  ShowConcealer = this.does(care.concealer('-54,68 -8,68', '72,68 118,68', 'change', ['s7_beyel', 's7_beyer']));
  ShowWm = this.does(own.browNeedle);

  readonly tools: Record<number, Tool> = {
    13: ['hairlotion', this.PlayHairLotion],
    14: ['hairshampoo', this.ShowHairBubble],
    15: ['dryer', this.PlayDryer],
    16: ['hairj', this.PlayHairj],
    21: ['qxj', this.PlayQxj],
    22: ['by', this.Playby],
    23: ['mb', this.PlayMb],
    24: ['gy', this.PlayGy],
    25: ['blinder', this.ShowBlinder],
    26: ['mry', this.ShowMry],
    27: ['ytm', this.ShowYtm],
    28: ['dz', this.ShowDz],
    29: ['facial', this.ShowFacial],
    30: ['needle', this.ShowNeedle],
    31: ['facialb', this.ShowFacialb],
    60: ['foundation', this.ShowFoundation],
    61: ['concealer', this.ShowConcealer],
    62: ['wm', this.ShowWm],
  };

  readonly makeUpTools = {
    63: makeUp.browPencil('-33,118 37,99', '88,101 158,106', 0.3),
    65: makeUp.shadowBrush('-15,115 11,130 53,103 93,103 138,129 172,109'),
    66: makeUp.linerPen('-20,69 11,82 44,61 87,58 129,83 159,69'),
    67: makeUp.mascara('16,113 16,157', '146,113 146,157'),
    68: makeUp.blushBrush('-63,32 -95,74', '115,32 142,74'),
    69: makeUp.lipstick('26,21 85,21'),
    70: makeUp.scissors('185,306 178,65 175,300 -30,300 -40,50', LONG),
    71: makeUp.dyeBrush,
  };

  /** What hangs before her shoulders lies in two layers over each other; her body keeps them in their order. */
  protected override readonly hairSlots = ['s7_hair_b'];

  /** Breath and teeth show what is wrong with them as soon as their tool lies there. */
  override ShowTool() {
    super.ShowTool();
    const sign = own.SIGNS[TaskData.Instance.cTaskID];
    if (sign) own.comeUp(this, sign);
  }
}
