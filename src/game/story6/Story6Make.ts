import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import * as care from '../chapter/care/careTools';
import * as makeUp from '../chapter/care/makeUpTools';
import { person } from './person';

/** Chapter 6's close-up: its tools and their places. */
export class Story6Make extends ChapterMake {
  ShowHairBubble = this.does(care.shampoo('change', { hairless: [1, 5] }));
  PlayDryer = this.does(care.dryer({ heard: 'change' }));
  PlayBiore = this.does(care.remover('76,72 72,107', '-36,75 -35,107', person.changes[31].head ?? {}));
  ShowFacial = this.does(care.cleanser('change'));
  ShowFacialb = this.does(care.faceMask('success1'));
  ShowFoundation = this.does(
    care.foundation({ dabs: '-14,24 -20,-20 94,-13 109,29', sponge: '-35,88 77,88', heard: 'change' }),
  );
  ShowConcealer = this.does(care.concealer('-47,62 3,62', '66,66 119,66', 'change'));

  readonly tools: Record<number, Tool> = {
    14: ['hairshampoo', this.ShowHairBubble],
    15: ['dryer', this.PlayDryer],
    31: ['biore', this.PlayBiore],
    32: ['facial', this.ShowFacial],
    33: ['facialb', this.ShowFacialb],
    34: ['foundation', this.ShowFoundation],
    35: ['concealer', this.ShowConcealer],
  };

  readonly makeUpTools = {
    42: makeUp.browPencil('-33,118 37,99', '88,101 158,106', 0.3),
    44: makeUp.shadowBrush('-15,115 11,130 53,103 93,103 138,129 172,109'),
    45: makeUp.linerPen('-20,69 11,82 44,61 87,58 129,83 159,69'),
    46: makeUp.mascara('16,113 16,157', '146,113 146,157'),
    47: makeUp.blushBrush('-63,32 -95,74', '115,32 142,74'),
    48: makeUp.lipstick('26,21 85,21'),
    49: makeUp.scissors('185,306 222,65 175,300 -30,300 -62,50', {
      head: { hair1: 's6_hairx_f1' },
      body: { hairb: 's6_hairx_b', hairz: '' },
    }),
  };
}
