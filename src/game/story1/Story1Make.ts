import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import * as care from '../chapter/care/careTools';
import * as makeUp from '../chapter/care/makeUpTools';
import { noseStrip } from './noseStrip';
import { soak } from './person';

const BLEMISHES: care.Blemish[] = [
  [4, [-50, 8], [-63, 50]],
  [3, [-29, -4], [-37, 41]],
  [1, [56, -22], [44, 20]],
  [2, [90, 20], [81, 57]],
  [6, [41, 176], [31, 218]],
  [5, [5, 163], [0, 205]],
];

/** Chapter 1's close-up: its tools and their places. */
export class Story1Make extends ChapterMake {
  PlayHairLotion = this.does(care.hairLotion([90, 426], 'hairf1', ['s1_hairq_f2', 's1_hairq_f3', 's1_hairq_f4']));
  ShowHairBubble = this.does(care.shampoo());
  PlayDryer = this.does(care.dryer({ soak, loose: ['hairf2_1'] }));
  ShowBlinder = this.does(care.eyePatches([5, 165], 'change'));
  ShowFacial = this.does(care.cleanser('change'));
  ClearHeit = this.does(noseStrip);
  ShowNeedle = this.does(care.needle(BLEMISHES, 'change'));
  ShowFacialb = this.does(care.faceMask('success1'));
  ShowFoundation = this.does(care.foundation({ dabs: '-38,45 -21,-5 60,-13 72,40', sponge: '-66,101 76,82' }));
  ShowConcealer = this.does(care.concealer('-68,82 -22,82', '61,82 111,82'));
  ShowEyebrowK = this.does(care.browRazor('-58,185 120,185', { eyebrow: 's1_eyebrowq_1', eyebrow_za: '' }));

  readonly tools: Record<number, Tool> = {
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

  readonly makeUpTools = {
    32: makeUp.browPencil('-50,150 22,153', '90,153 150,150'),
    34: makeUp.shadowBrush('-45,135 -3,153 34,129 85,130 130,153 160,135'),
    35: makeUp.linerPen('-53,70 -8,44 34,68 84,68 126,44 171,70'),
    36: makeUp.mascara('-54,125 -54,98', '130,125 130,98'),
    37: makeUp.blushBrush('-82,48 -115,88', '92,37 137,84'),
    38: makeUp.lipstick('-20,26 24,26'),
    39: makeUp.scissors('184,319 195,-25 184,319 -72,378 -93,-30', {
      head: { hairf1: 's1_hairx_f1', hairf2_1: 's1_hairx_f2' },
      body: { hairb: 's1_hairx_b', hairz: '' },
    }),
  };
}
