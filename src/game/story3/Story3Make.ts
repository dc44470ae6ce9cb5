import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import * as care from '../chapter/care/careTools';
import * as makeUp from '../chapter/care/makeUpTools';
import { none } from '../chapter/looks';
import { person } from './person';

const PIMPLES: care.Blemish[] = [
  [4, [-25, -16], [-35, 25]],
  [3, [-4, -37], [-13, 4]],
  [1, [85, -55], [75, -10]],
  [2, [115, -20], [105, 22]],
];

/** Chapter 3's close-up: its tools and their places. */
export class Story3Make extends ChapterMake {
  ShowHairBubble = this.does(care.shampoo('change'));
  PlayDryer = this.does(care.dryer({ heard: 'change' }));
  PlayBiore = this.does(care.remover('75,30 105,80', '-30,30 -20,80', person.changes[24].head ?? {}));
  ShowFacial = this.does(care.cleanser('change'));
  ShowNeedle = this.does(care.needle(PIMPLES, 'change'));
  ShowFacialb = this.does(care.faceMask('success1', { facez: 's3_facez_1' }));
  ShowFoundation = this.does(
    care.foundation({
      dabs: '-33,55 -23,5 77,15 77,50',
      sponge: '-43,115 67,115',
      evened: none('facez'),
      heard: 'change',
    }),
  );

  readonly tools: Record<number, Tool> = {
    12: ['hairshampoo', this.ShowHairBubble],
    13: ['dryer', this.PlayDryer],
    24: ['biore', this.PlayBiore],
    25: ['facial', this.ShowFacial],
    26: ['needle', this.ShowNeedle],
    27: ['facialb', this.ShowFacialb],
    28: ['foundation', this.ShowFoundation],
  };

  readonly makeUpTools = {
    41: makeUp.browPencil('-43,140 17,133', '79,133 147,140', 0.3),
    43: makeUp.shadowBrush('-43,122 -3,147 37,122 87,128 127,150 167,128'),
    44: makeUp.linerPen('-53,70 -8,44 34,68 84,68 126,44 171,70'),
    45: makeUp.mascara('-54,125 -54,98', '130,125 130,98'),
    46: makeUp.blushBrush('-73,55 -113,90', '97,45 127,90'),
    47: makeUp.lipstick('-20,26 24,26'),
    48: makeUp.scissors('185,306 215,40 175,300 -30,300 -70,30', {
      head: { hair1: 's3_hairx_f1', hair1_0: 's3_hairx_f2', hair1_1: '', hair1_y: '' },
      body: { hairb: 's3_hairx_b', ...none('hairb_1', 'hairb_2', 'hairz', 'hairz_1', 'hairz_2') },
    }),
    49: makeUp.dyeBrush,
  };

  /** Pearls and flowers in her hair lie over what hangs before her shoulders. */
  protected override readonly hairSlots = ['hairb'];
}
