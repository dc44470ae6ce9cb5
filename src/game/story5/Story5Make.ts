import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import * as care from '../chapter/care/careTools';
import { haircut, shaver } from './ownTools';
import { person } from './person';

const PIMPLES: care.Blemish[] = [
  [4, [-49, 67], [-62, 114]],
  [3, [-41, 47], [-54, 90]],
  [1, [79, 60], [66, 100]],
];

/** Chapter 5's close-up: its tools and their places. */
export class Story5Make extends ChapterMake {
  Showcuthair = this.does(haircut);
  ShowHairBubble = this.does(care.shampoo('change', { way: '160,265 88,310 13,323 -44,314 -118,272' }));
  PlayDryer = this.does(care.dryer({ heard: 'change' }));
  ShowBlinder = this.does(care.eyePatches([7, 210], 'success1'));
  ShowShaver = this.does(shaver);
  ShowFacial = this.does(care.cleanser('change', person.changes[31].head));
  ShowNeedle = this.does(care.needle(PIMPLES, 'change'));
  ShowFacialb = this.does(care.faceMask('success1', person.changes[33].head));
  ShowFoundation = this.does(
    care.foundation({ dabs: '-25,92 -36,52 78,36 81,80', sponge: '-43,149 62,149', heard: 'change' }),
  );
  ShowConcealer = this.does(care.concealer('-66,118 -13,118', '61,122 100,122', 'change'));
  ShowEyebrowK = this.does(care.browRazor('-58,199 114,199', person.changes[44].head ?? {}));

  readonly tools: Record<number, Tool> = {
    14: ['cuthair', this.Showcuthair],
    15: ['hairshampoo', this.ShowHairBubble],
    16: ['dryer', this.PlayDryer],
    29: ['blinder', this.ShowBlinder],
    30: ['shaver', this.ShowShaver],
    31: ['facial', this.ShowFacial],
    32: ['needle', this.ShowNeedle],
    33: ['facialb', this.ShowFacialb],
    34: ['foundation', this.ShowFoundation],
    35: ['concealer', this.ShowConcealer],
    44: ['eyebrowk', this.ShowEyebrowK],
  };

  /** He wears no make-up, and his hairstyle is on as soon as it is chosen. */
  readonly makeUpTools = {};

  protected override readonly hairSlots = ['hair_b'];
}
