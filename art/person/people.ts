/** Everybody's measures. */
import { SKIN } from '../kit/palette';
import { heroine, MAN, type Measures } from './measures';

/** The people whom the chapters make over, in their order. */
export const people = {
  qinghe: heroine,
  wanqing: {
    ...heroine,
    height: 1.02,
    width: 1.08,
    face: { cheek: 87, lower: 79, jaw: 54, chin: 21, foot: 242 },
    eyes: { size: 1, opening: 1, corner: 3 },
    skin: SKIN.honey,
  },
  anan: {
    ...heroine,
    height: 0.9,
    width: 0.92,
    face: { cheek: 84, lower: 69, jaw: 40, chin: 12, foot: 243 },
    eyes: { size: 1.1, opening: 0.95, corner: -2 },
    skin: SKIN.porcelain,
  },
  zhixia: {
    ...heroine,
    height: 0.98,
    face: { cheek: 85, lower: 81, jaw: 62, chin: 32, foot: 238 },
    eyes: { size: 0.92, opening: 1.1, corner: 0 },
    skin: SKIN.warm,
  },
  jingming: {
    ...heroine,
    height: 1.06,
    width: 1.21,
    frame: MAN,
    neck: { longer: 0, width: 1.2 },
    face: { cheek: 84, lower: 79, jaw: 61, chin: 30, foot: 255 },
    eyes: { size: 0.86, opening: 0.92, corner: 2 },
    skin: SKIN.bronze,
    lips: 0.6,
    strongNose: true,
  },
  ruohan: {
    ...heroine,
    height: 1.08,
    width: 0.92,
    neck: { longer: 13, width: 1 },
    face: { cheek: 81, lower: 66, jaw: 44, chin: 17, foot: 250 },
    eyes: { size: 1, opening: 0.92, corner: 5 },
  },
  nanzhi: {
    ...heroine,
    height: 0.95,
    width: 1.14,
    face: { cheek: 87, lower: 86, jaw: 67, chin: 30, foot: 242 },
    eyes: { size: 0.9, opening: 0.98, corner: -4 },
    skin: SKIN.tan,
  },
} satisfies Record<string, Measures>;

/** A slender young man, who wears what women's frames wear. */
export const youngMan: Measures = {
  ...heroine,
  face: { cheek: 85.4, lower: 80.6, jaw: 64, chin: 32.6, foot: 253.6 },
  lips: 0.6,
};
/** The same with broader shoulders. */
export const broadMan: Measures = { ...youngMan, width: 1.12, neck: { longer: 0, width: 1.12 } };
