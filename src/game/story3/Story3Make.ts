import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import * as care from '../chapter/care/careTools';
import * as makeUp from '../chapter/care/makeUpTools';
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
    care.foundation({ dabs: '-20,10 -10,-40 90,-30 90,5', sponge: '-30,70 80,70', evened: 'facez', heard: 'change' }),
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
    41: makeUp.browPencil('-30,95 30,88', '92,88 160,95', 0.3),
    43: makeUp.shadowBrush('-30,77 10,102 50,77 100,83 140,105 180,83'),
    44: makeUp.linerPen('-35,38 2,62 36,36 96,36 135,63 172,38'),
    45: makeUp.mascara('16,90 16,137', '152,90 152,137'),
    46: makeUp.blushBrush('-60,10 -100,45', '110,0 140,45'),
    47: makeUp.lipstick('20,3 90,3'),
    48: makeUp.scissors('185,306 178,65 175,300 -30,300 -40,50', {
      head: { hair1: 's3_hairx_f1', hair1_0: 's3_hairx_f2', hair1_1: '', hair1_y: '' },
      body: { hairb: 's3_hairx_b', hairz: '', hairb_1: '', hairz_1: '' },
    }),
    49: makeUp.dyeBrush,
  };

  /** Pearls and flowers in her hair lie over what hangs before her shoulders. */
  protected override readonly hairSlots = ['hairb'];
}
