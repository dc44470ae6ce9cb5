/** What every home needs while it is made over, and the stage of the final show. */
import { DENSITY, type Picture, THEMES } from '../kit';
import { alone, around, picture } from '../room/pictures';
import { broom, dirt, dustpan, hammer, smoke } from '../room/rubbish';
import { showBeam, showStage } from '../room/stage';

const STAGE = { width: 1060, height: 1660 };

export const homePictures: Picture[] = [
  picture('broom', [-70, -60, 140, 270], () => broom(THEMES[1])),
  picture('dustpan', around(280, 140), () => dustpan(THEMES[1])),
  picture('dirt1', around(120, 100), () => dirt(1)),
  picture('dirt2', around(120, 100), () => dirt(2)),
  picture('hammer', [-170, -80, 200, 160], () => hammer(THEMES[1])),
  picture('smoke', around(340, 280), smoke, DENSITY.rubbish),
  alone('show_stage', around(STAGE.width, STAGE.height), () => showStage(STAGE.width, STAGE.height), DENSITY.backdrop),
  picture('show_beam', [-170, -70, 340, 1000], showBeam, DENSITY.light),
];
