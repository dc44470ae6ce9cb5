export type Style = 1 | 2 | 3;
/** The home's three directions: sea foam, lemon, dragon king. */
export const HOME_THEMES = {
  1: {
    wall: '#FFF8EC',
    trim: '#FFFFFF',
    stone: '#EBCDAE',
    spark: '#4DA6C9',
    partner: '#FF9B6A',
    wood: '#E3B585',
    cloth: '#FFFDF6',
    leaf: '#6BB85A',
    metal: '#E9BE6A',
    floor: '#F0C9A0',
  },
  2: {
    wall: '#FFDDB5',
    trim: '#FFF3DF',
    stone: '#E9A377',
    spark: '#F08A3C',
    partner: '#F7C93E',
    wood: '#B98A58',
    cloth: '#FFF6E2',
    leaf: '#7FB04A',
    metal: '#C98B4A',
    floor: '#E8A67C',
  },
  3: {
    wall: '#DCF0D2',
    trim: '#F6FBEA',
    stone: '#C9D3BE',
    spark: '#3E9C74',
    partner: '#F2B544',
    wood: '#D9B36A',
    cloth: '#F7F6E2',
    leaf: '#4FA56A',
    metal: '#D9A94A',
    floor: '#C7CDBB',
  },
} as const;
export type HomeTheme = (typeof HOME_THEMES)[Style];
