import { Loading } from '../common/Loading';
import { LoadingStar } from '../common/LoadingStar';
import { assign, component, type Node, node, Sprite, Still } from '../engine';
import { canvasScene } from './canvas';
import { Bar, FULL, hold, picture, surface, text } from './kit';
import { breathe, clearLine, footPaper, logo, startBar, sunnyRoom } from './launchParts';

const stars = [
  { x: -290, y: 560, scale: 0.9, blingTime: 0.5 },
  { x: 285, y: 270, scale: 0.7, blingTime: 0.7 },
  { x: -250, y: 215, scale: 0.6, blingTime: 0.9 },
];

/** Lies behind the bar: the scene before may have texts there. */
const paper = (height: number) => surface('paper', 'start_panel', { width: 640, height, y: 87 - height / 2 });

/** The scene between two others. */
export function loading(): Node {
  const script = new Loading();
  const marker = picture('moveNode', 'start_marker', { x: -260, y: 34 });
  const bar = startBar('fillNode', marker);
  const tip = node(
    'tip',
    { active: false },
    paper(200),
    text('words', '游戏过关即可获得金币和宝石', { y: -64, size: 30, weight: 900 }),
  );
  const before = Still.isPossible ? node('before', {}, component(Still)) : undefined;
  const room = node(
    'room',
    {},
    ...sunnyRoom(),
    breathe(logo('logo'), 1.03),
    ...stars.map(({ blingTime, ...place }) =>
      node('star', place, component(Sprite, { picture: 'start_star' }), component(LoadingStar, { blingTime })),
    ),
  );
  const progress = node('progress', { height: 100 }, paper(150), tip, bar);
  const veil = node('veil', {}, hold(room, FULL), ...(before ? [before] : []), hold(progress, { bottom: 280 }));
  const foot = footPaper(
    96,
    clearLine({}, () => script.ClearBtnClick()),
  );
  foot.active = false;
  const scene = canvasScene('loading', [foot], []);
  scene.add(hold(veil, FULL), 0);
  assign(script, { veil, before, room, progress, foot, fillNode: bar.getComponent(Bar)!, moveNode: marker, tip });
  scene.find('Canvas')!.attach(script);
  return scene;
}
