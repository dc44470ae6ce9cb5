import { ChapterMake, type Tool } from '../chapter/ChapterMake';
import * as care from '../chapter/care/careTools';
import * as makeUp from '../chapter/care/makeUpTools';
import { lipCream } from './ownTools';

const BLEMISHES: care.Blemish[] = [
  [4, [-38, -3], [-49, 33]],
  [3, [-12, -18], [-19, 20]],
  [1, [92, -42], [82, 2]],
  [2, [38, 35], [28, 97]],
];

/** Her hair as it is before the haircut. */
const LONG: makeUp.Uncut = {
  head: { hair1: 's4_hairj_f' },
  body: { hairb: 's4_hairj_b', hairb_1: '', hairz: '' },
  shorter: { hairb: 's4_hairq_b' },
};

/** Chapter 4's close-up: its tools and their places. */
export class Story4Make extends ChapterMake {
  ShowHairBubble = this.does(care.shampoo('change', { way: '156,0 166,153 6,286 -127,197 -131,15' }));
  PlayDryer = this.does(care.dryer({ heard: 'change' }));
  PlayHairj = this.does(care.hairExtension('-86,90 118,90', LONG));
  PlayRazorn = this.does(lipCream);
  ShowBlinder = this.does(care.eyePatches([22, 139], 'success1'));
  ShowFacial = this.does(care.cleanser());
  ShowNeedle = this.does(care.needle(BLEMISHES, 'change'));
  ShowFacialb = this.does(care.faceMask('success1', { red: '' }));
  ShowFoundation = this.does(
    care.foundation({ dabs: '-21,1 -10,-40 90,-30 90,5', sponge: '-30,70 80,70', heard: 'change' }),
  );
  ShowConcealer = this.does(care.concealer('-50,46 -5,46', '80,45 120,45', 'change'));
  ShowEyebrowK = this.does(care.browRazor('-58,140 120,140', { eyebrow: 's4_eyebrowrq_1' }));

  readonly tools: Record<number, Tool> = {
    7: ['hairshampoo', this.ShowHairBubble],
    8: ['dryer', this.PlayDryer],
    9: ['hairj', this.PlayHairj],
    18: ['razorn', this.PlayRazorn],
    19: ['blinder', this.ShowBlinder],
    20: ['facial', this.ShowFacial],
    21: ['needle', this.ShowNeedle],
    22: ['facialb', this.ShowFacialb],
    23: ['foundation', this.ShowFoundation],
    24: ['concealer', this.ShowConcealer],
    35: ['eyebrowk', this.ShowEyebrowK],
  };

  readonly makeUpTools = {
    36: makeUp.browPencil('-30,101 30,98', '92,94 160,98', 0.3),
    38: makeUp.shadowBrush('-30,99 10,120 50,94 100,94 140,114 180,94'),
    39: makeUp.linerPen('-44,32 1,6 43,30 93,30 135,6 180,32'),
    40: makeUp.mascara('-45,87 -45,60', '139,87 139,60'),
    41: makeUp.blushBrush('-77,32 -96,61', '110,13 150,58'),
    42: makeUp.lipstick('20,13 90,13'),
    43: makeUp.scissors('185,306 178,65 175,300 -30,300 -40,50', LONG),
  };
}
