import type { Tone } from './colour';

export const WHITE = '#FFFFFF';
/** Texts. */
export const INK = '#5A3A5E';

/** The interface's colours, tuned by hand. Coral begins, mint collects, gold rewards, lavender informs, cream goes back. */
export const TONES = {
  coral: { hi: '#FFD0DA', light: '#FF9FB6', base: '#FF7597', dark: '#F7688F', deep: '#E14B78', ink: '#A92A58' },
  mint: { hi: '#C4F7EC', light: '#6FE2D2', base: '#36C4B4', dark: '#2DB7AA', deep: '#1C9A92', ink: '#0D6B69' },
  gold: { hi: '#FFF3BD', light: '#FFDC66', base: '#FFC02F', dark: '#FAB329', deep: '#EE951A', ink: '#9A4E0C' },
  lavender: { hi: '#EBE0FF', light: '#CDB7FB', base: '#AC8EEA', dark: '#A182E1', deep: '#8766CB', ink: '#55398F' },
  sky: { hi: '#D5F3FF', light: '#7FD4FF', base: '#3DB2F5', dark: '#34A4EB', deep: '#1E84D2', ink: '#145796' },
  cream: { hi: '#FFFFFF', light: '#FFFDF9', base: '#FFF1E4', dark: '#F9E4D6', deep: '#EBC7B4', ink: '#B98A84' },
  grey: { hi: '#F4EFF2', light: '#DED5DB', base: '#C9BEC6', dark: '#BFB3BC', deep: '#A698A4', ink: '#7C6D7B' },
} satisfies Record<string, Tone>;
export type ToneName = keyof typeof TONES;

/** Plain colours for clothes and things; `clay` and `ramp` make the other steps. */
export const C = {
  coral: '#FF7A9C',
  cream: '#FFF6EC',
  mint: '#3CC7B8',
  gold: '#FFC53D',
  lavender: '#B79CED',
  plum: INK,
  white: '#FFFDFB',
  denim: '#6E9BE0',
  rose: '#FFB3C4',
  dustyGrey: '#A9A29E',
  dustyBrown: '#A08E7C',
  dustyGreen: '#98A08A',
  dustyBlue: '#8E97A5',
};

export interface Skin extends Tone {
  /** Cheeks. */
  blush: string;
}
export const SKIN = {
  peach: {
    hi: '#FFF6EC',
    light: '#FFEBDC',
    base: '#FFD6BE',
    dark: '#F8B59B',
    deep: '#E07F6F',
    ink: '#A9544E',
    blush: '#FF7F8C',
  },
  honey: {
    hi: '#FFE0BF',
    light: '#F2BE92',
    base: '#DE9D68',
    dark: '#C37C49',
    deep: '#98502F',
    ink: '#6B2F1E',
    blush: '#EC6450',
  },
  warm: {
    hi: '#FFF1DE',
    light: '#FFE2C8',
    base: '#F9C9A2',
    dark: '#E9A277',
    deep: '#C96F50',
    ink: '#8F4636',
    blush: '#F9806E',
  },
  porcelain: {
    hi: '#FFFBF8',
    light: '#FFF3EE',
    base: '#FFE4DC',
    dark: '#F8C4B8',
    deep: '#E18F8B',
    ink: '#A4595F',
    blush: '#FF8798',
  },
  tan: {
    hi: '#FFEBD6',
    light: '#FCD4B2',
    base: '#F0B68E',
    dark: '#DD946C',
    deep: '#BC684C',
    ink: '#843F31',
    blush: '#F2705E',
  },
  bronze: {
    hi: '#FFEBD2',
    light: '#F5CBA0',
    base: '#E3AC7E',
    dark: '#CC8B5E',
    deep: '#A65F40',
    ink: '#75402E',
    blush: '#E9735C',
  },
} satisfies Record<string, Skin>;

export const HAIR = {
  dull: '#8A7568',
  chestnut: '#A94F31',
  caramel: '#DB8340',
  berry: '#7A2F5C',
  rose: '#F08FA6',
  ink: '#4A3C58',
  cocoa: '#653A2C',
};
export const IRIS = { hazel: '#B0682C', teal: '#2FA59B', violet: '#8C68D8', cocoa: '#7B4526' };
export const LIPS = ['#E59A8E', '#FF6F8B', '#F4705A', '#D63A68'];

/** The colours of a room by role. Furniture names no colour of its own where a role fits. */
export interface Theme {
  wall: string;
  wall2: string;
  trim: string;
  floor: string;
  wood: string;
  wood2: string;
  cloth: string;
  cloth2: string;
  /** The one spark of colour, and its partner. */
  pop: string;
  pop2: string;
  metal: string;
  linen: string;
  leaf: string;
  glow: string;
}
/** 0 worn out, 1 fresh mint, 2 romantic pink, 3 warm and woven. */
export const THEMES: Theme[] = [
  {
    wall: '#C9BD9F',
    wall2: '#A79C88',
    trim: '#CFC3AC',
    floor: '#A58F78',
    wood: '#8E6A4E',
    wood2: '#A98E72',
    cloth: '#8DA39A',
    cloth2: '#C6B79C',
    pop: '#B99860',
    pop2: '#A7848A',
    metal: '#857462',
    linen: '#D9CDB6',
    leaf: '#8B9158',
    glow: '#D8C9A0',
  },
  {
    wall: '#BDE9DE',
    wall2: '#FFF8EC',
    trim: '#FFFBF4',
    floor: '#F0CB9C',
    wood: '#EBBD85',
    wood2: '#FFFAF1',
    cloth: '#4FCBBB',
    cloth2: '#FFF3DF',
    pop: '#FFC53D',
    pop2: '#FF8FA6',
    metal: '#F3B94A',
    linen: '#FFFDF8',
    leaf: '#4DBE83',
    glow: '#FFE9A8',
  },
  {
    wall: '#FFD0DA',
    wall2: '#FFE6EA',
    trim: '#FFF9F7',
    floor: '#FBE3D6',
    wood: '#FFEDEA',
    wood2: '#FFF6F4',
    cloth: '#FF86A5',
    cloth2: '#FFE0E8',
    pop: '#B79CED',
    pop2: '#FF7A9C',
    metal: '#F6C158',
    linen: '#FFFAFA',
    leaf: '#6CC79A',
    glow: '#FFE3B8',
  },
  {
    wall: '#FFE3B8',
    wall2: '#EFA072',
    trim: '#FFF2DC',
    floor: '#F2C596',
    wood: '#CB8551',
    wood2: '#E2A873',
    cloth: '#F6A93B',
    cloth2: '#FFEFD3',
    pop: '#2FAFA2',
    pop2: '#F07F63',
    metal: '#E0A045',
    linen: '#FFF8EA',
    leaf: '#5BAF6A',
    glow: '#FFDB8F',
  },
];
