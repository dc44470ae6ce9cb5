/** What every home needs while it is made over, and the light of the final shows. */
import { DENSITY, type Picture, THEMES } from '../kit';
import { around, picture } from '../room/pictures';
import { broom, dirt, dustpan, hammer, smoke } from '../room/rubbish';
import { showBeam } from '../room/stage';

export const homePictures: Picture[] = [
  picture('broom', [-70, -60, 140, 270], () => broom(THEMES[1])),
  picture('dustpan', around(280, 140), () => dustpan(THEMES[1])),
  picture('dirt1', around(120, 100), () => dirt(1)),
  picture('dirt2', around(120, 100), () => dirt(2)),
  picture('hammer', [-170, -80, 200, 160], () => hammer(THEMES[1])),
  picture('smoke', around(340, 280), smoke, DENSITY.rubbish),
  picture('show_beam', [-170, -70, 340, 1000], showBeam, DENSITY.light),
];
