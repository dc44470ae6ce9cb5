import { type Eye, eye, type Theme, VANISH, WALL } from '../../kit';
import { FLOOR_LINE, GALLERY, PLACES, type PlaceName, UNIT } from '../roomLayout';

/** 0 worn out, 1 paper and wood, 2 a ship's cabin, 3 an old café. */
export const HOME_THEMES: Theme[] = [
  {
    wall: '#C6C4B2',
    wall2: '#A9A293',
    trim: '#CBC2AE',
    floor: '#A08B78',
    wood: '#8C6B54',
    wood2: '#A88F78',
    cloth: '#8FA3A6',
    cloth2: '#C9BCA4',
    pop: '#B98F6A',
    pop2: '#A57F80',
    metal: '#8A8078',
    linen: '#D9CFBC',
    leaf: '#8E9158',
    glow: '#D8C9A0',
  },
  {
    wall: '#F2F2DC',
    wall2: '#FBF5E4',
    trim: '#B57B50',
    floor: '#EBC596',
    wood: '#B0744A',
    wood2: '#D9A474',
    cloth: '#9CB870',
    cloth2: '#FBF2DD',
    pop: '#F08A55',
    pop2: '#6FA08A',
    metal: '#DCA24A',
    linen: '#FFF8E8',
    leaf: '#6FAE62',
    glow: '#FFE3A6',
  },
  {
    wall: '#E3EEF5',
    wall2: '#FFFFFF',
    trim: '#D9A871',
    floor: '#E7BE8B',
    wood: '#D9A871',
    wood2: '#F1D3A6',
    cloth: '#3B719F',
    cloth2: '#FFFDF6',
    pop: '#E8604F',
    pop2: '#8CC7DC',
    metal: '#E9B54D',
    linen: '#FFFDF6',
    leaf: '#5BB08A',
    glow: '#FFE9B0',
  },
  {
    wall: '#F8DFCB',
    wall2: '#FFF1E2',
    trim: '#8A5138',
    floor: '#F3D6B8',
    wood: '#9C5F40',
    wood2: '#C98A5E',
    cloth: '#C9694A',
    cloth2: '#FFEBD6',
    pop: '#4E8C7C',
    pop2: '#E9A24A',
    metal: '#D98A55',
    linen: '#FFF4E4',
    leaf: '#6A9E5A',
    glow: '#FFD79A',
  },
];

/** The eye for a piece at its place, on the floor or on the gallery. */
export function eyeOf(place: PlaceName): Eye {
  const { x, foot } = PLACES[place];
  const line = foot > GALLERY.top ? GALLERY.line : FLOOR_LINE;
  return eye(VANISH[0] + x / UNIT, WALL - (foot - line) / UNIT);
}
