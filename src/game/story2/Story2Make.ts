import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import * as care from '../chapter/care/careTools';
import * as makeUp from '../chapter/care/makeUpTools';
import { ice } from './ice';

/** Chapter 2's close-up: its tools and their places. */
export class Story2Make extends ChapterMake {
  ShowHairBubble = this.does(care.shampoo('change'));
  PlayDryer = this.does(care.dryer({ heard: 'change' }));
  PlayIce = this.does(ice);
  ShowBlinder = this.does(care.eyePatches([21, 130], 'success1'));
  ShowFacial = this.does(care.cleanser('change'));
  ShowFacialb = this.does(care.faceMask('success1', { facez: '' }));
  ShowFoundation = this.does(
    care.foundation({ dabs: '-20,10 -10,-40 90,-30 90,5', sponge: '-30,70 80,70', heard: 'change' }),
  );
  ShowConcealer = this.does(care.concealer('-50,36 -5,36', '80,35 120,35', 'change'));

  readonly tools: Record<number, Tool> = {
    14: ['hairshampoo', this.ShowHairBubble],
    15: ['dryer', this.PlayDryer],
    20: ['ice', this.PlayIce],
    21: ['blinder', this.ShowBlinder],
    22: ['facial', this.ShowFacial],
    23: ['facialb', this.ShowFacialb],
    24: ['foundation', this.ShowFoundation],
    25: ['concealer', this.ShowConcealer],
  };

  readonly makeUpTools = {
    35: makeUp.browPencil('-30,95 30,88', '92,88 160,95', 0.3),
    37: makeUp.shadowBrush('-30,77 10,102 50,77 100,83 140,105 180,83'),
    38: makeUp.linerPen('-40,25 5,-1 47,23 97,23 139,-1 184,25'),
    39: makeUp.mascara('-41,80 -41,53', '143,80 143,53'),
    40: makeUp.blushBrush('-60,10 -100,45', '110,0 140,45'),
    41: makeUp.lipstick('-7,-19 37,-19'),
    42: makeUp.scissors('185,306 178,65 175,300 -30,300 -40,50', {
      head: { hairf1: 's2_hairx_f1', hairf1_1: '', hairf1_y: '' },
      body: { hairb: 's2_hairx_b', hairz: '' },
    }),
    43: makeUp.dyeBrush,
  };
}
