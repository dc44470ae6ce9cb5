/**
 * The letter friends and everything that they can wear. All pictures of a friend lie on one canvas, so a swap never jumps:
 * `s<k>_model` is the body, `s<k>_change<step>_q` the start look and `s<k>_change<step>_<option>` an option, with steps
 * 1 hair, 2 clothes, 3 shoes, 4 accessory. `s<k>_change1_smile` is the old hair over a happy face. `_1` at the end is a second layer behind the person. Friends 7 and 8 count
 * their start look as picture 1. `ui_…` are the cards of the options, `s<k>_friend` the portraits, with `_happy` after
 * a makeover.
 *
 * From back to front a figure's slots are: hair behind, cape, model, shoes, clothes, skates, hair, accessory.
 */
import { at, type Box, card, DENSITY, extent, type Picture, type PictureBundle } from '../kit';
import { achao, achaoLooks } from './achao';
import { achen, achenLooks } from './achen';
import {
  accessory,
  accessoryAlone,
  type Character,
  clothes,
  clothesAlone,
  clothesBehind,
  dressed,
  type Expression,
  hairAlone,
  hairBehind,
  hairFront,
  type Look,
  model,
  shoes,
  shoesAlone,
} from './character';
import { luojie, luojieLooks } from './luojie';
import { mili, miliLooks } from './mili';
import { xiaokui, xiaokuiLooks } from './xiaokui';
import { xiaoman, xiaomanLooks } from './xiaoman';
import { xiaoyu, xiaoyuLooks } from './xiaoyu';
import { zhouyi, zhouyiLooks } from './zhouyi';

export interface Friend {
  who: Character;
  /** The start look, then the options in their order. Parts of different looks can be mixed. */
  looks: readonly Look[];
  /** The colour of the date that the friend is dressing for. */
  colour: string;
}
export const friends: readonly Friend[] = [
  { who: xiaoman, looks: Object.values(xiaomanLooks), colour: '#FFD9A8' },
  { who: mili, looks: Object.values(miliLooks), colour: '#D5D3FA' },
  { who: achao, looks: Object.values(achaoLooks), colour: '#BFE6F3' },
  { who: zhouyi, looks: Object.values(zhouyiLooks), colour: '#FFCFC0' },
  { who: achen, looks: Object.values(achenLooks), colour: '#CDEBDD' },
  { who: luojie, looks: Object.values(luojieLooks), colour: '#E9DDF2' },
  { who: xiaoyu, looks: Object.values(xiaoyuLooks), colour: '#FFD3DF' },
  { who: xiaokui, looks: Object.values(xiaokuiLooks), colour: '#C9F0EC' },
];

const CANVAS: Box = [-320, -150, 640, 1240];
/** The booth shows a friend at 0.76: on a good phone 1.15 pixels a unit. Faces come close to that, cloth needs less. */
const FACE = 1.05;
const CLOTH = 0.88;
const part = (name: string, draw: () => string, density = CLOTH): Picture => ({ name, view: CANVAS, density, draw });

/** The picture of an option, which fills its card whatever its size. */
const option = (name: string, draw: () => string, colour: string): Picture => {
  const make = (markup: string, area: Box) => card(name, area, () => markup, { colour, room: 7 });
  return {
    ...make('', [0, 0, 1, 1]),
    draw() {
      const markup = draw();
      return make(markup, extent(markup)).draw();
    },
  };
};

/** Of those who keep the hair that they have come with. */
const SMILE: Expression = { eyes: 'happy', mouth: 'laugh', blush: '#FF8A7C' };

function wardrobe({ who, looks, colour }: Friend, index: number): Picture[] {
  const k = index + 1;
  const late = k > 6;
  const layered = (i: number, step: number) => {
    const first = i === 0 && !late ? `s${k}_change${step}_q` : `s${k}_change${step}_${i + (late ? 1 : 0)}`;
    return late && (step === 1 || (k === 8 && step === 3)) && !(k === 8 && i === 0)
      ? [`${first}_1`, `${first}_2`]
      : [first, `${first}_1`];
  };
  // These friends start without a second layer.
  const whole = (i: number) => i === 0 && ![2, 4, 7].includes(k);
  // Others have no slot behind them.
  const hasCape = [3, 5].includes(k);
  const worn = looks.flatMap((look, i): Picture[] => {
    const [hair, hairBack] = layered(i, 1);
    const [outfit, cape] = layered(i, 2);
    return [
      part(hair, () => hairFront(who, look.hair, whole(i)), FACE),
      ...(look.hair.behind && !whole(i) ? [part(hairBack, () => hairBehind(who, look.hair))] : []),
      part(outfit, () => clothes(who, look.clothes, !hasCape)),
      ...(look.clothes.behind && hasCape ? [part(cape, () => clothesBehind(who, look.clothes))] : []),
      part(layered(i, 3)[0], () => shoes(who, look.shoes)),
      ...(look.skates ? [part(layered(i, 3)[1], () => shoes(who, look.skates!))] : []),
      ...(look.accessory ? [part(layered(i, 4)[0], () => accessory(who, look.accessory ?? {}))] : []),
    ];
  });
  const cards = looks
    .slice(1)
    .flatMap((look, i) =>
      [
        () => hairAlone(who, look.hair),
        () => clothesAlone(look.clothes),
        () => shoesAlone(who, look),
        () => accessoryAlone(look.accessory ?? {}),
      ].map((draw, step) => option(`ui_s${k}_change${step + 1}_${i + 1}`, draw, colour)),
    );
  return [
    part(`s${k}_model`, () => model(who)),
    ...worn,
    part(`s${k}_change1_smile`, () => hairFront(who, { ...looks[0].hair, face: SMILE }, whole(0)), FACE),
    ...cards,
    ...['', '_happy'].map(
      (state, look): Picture => ({
        name: `s${k}_friend${state}`,
        view: [-115, -115, 230, 230],
        density: DENSITY.portrait,
        draw: () => at(0, -4, at(0, -166 - (1 - who.height) * 900, dressed(who, looks[look])), 0.45),
      }),
    ),
  ];
}

export const bundle: PictureBundle = { name: 'letterDress', pictures: friends.flatMap(wardrobe) };
