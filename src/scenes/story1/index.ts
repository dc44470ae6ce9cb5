import { component, type Node, node, Particles, tween } from '../../engine';
import { NodeTouch } from '../../game/common/NodeTouch';
import { IconMgr } from '../../game/story1/IconMgr';
import { Story1Game } from '../../game/story1/Story1Game';
import { Story1UI } from '../../game/UI/Story1UI';
import { canvasScene } from '../canvas';
import { choiceBar } from '../chapter/choiceBar';
import { figure } from '../chapter/figure';
import { optionPanel } from '../chapter/optionPanel';
import { blocker, Cover, picture } from '../kit';
import { currencyBar } from '../parts/currencyBar';
import { hud } from '../parts/hud';
import { iconBar } from '../parts/iconBar';
import { closeUp } from './closeUp';
import { her } from './her';
import { IN_ROOM, ON_FACE, ON_PERSON } from './places';
import { tips } from './tips';
import { roomView, wholePerson } from './views';

/** Chapter 1. */
export function story1(): Node {
  const game = new Story1Game();
  const ui = new Story1UI();
  const room = roomView();
  const whole = wholePerson();
  const near = closeUp();
  ui.gameCon = game;
  Object.assign(game, {
    gameUI: ui,
    houseNode: room.root,
    houseDress: room.house,
    dressNode: whole.root,
    dressPerson: whole.person,
    makeNode: near.make,
    makePerson: near.person,
    dressBGNode: ground('dressBG', 'studio_wardrobe'),
    makeBGNode: ground('makeBG', 'studio_mirror'),
    firstPerson: node('firstPerson', { y: 196, scale: 0.9, opacity: 0 }, figure('figure', her.bones, 'None')),
    houseChoose: choiceBar('houseChoose', choices(IN_ROOM, game.def.houseChoices), (task) => game.HouseBtnClick(task)),
    makeChoose: choiceBar('makeChoose', choices(ON_FACE, game.def.makeChoices), (task) => game.MakeChooseClick(task)),
    dressChoose: choiceBar('dressChoose', choices(ON_PERSON, game.def.dressChoices), (task) =>
      game.DressChooseClick(task),
    ),
    taskClickNode: tapTarget(() => game.OnTaskBtnCLick()),
    clickPosNodes: node('clickPos', {}, ...[2, 3, 4, 5, 10, 18].map((task) => node(`${task}`, spotOf(task)))),
  });
  room.root.add(node('allchoose', {}, game.houseChoose));

  const scene = canvasScene(
    'story1',
    [
      game.dressBGNode,
      game.makeBGNode,
      room.root,
      whole.root,
      near.make.node,
      game.firstPerson,
      game.makeChoose,
      game.dressChoose,
      game.clickPosNodes,
      game.taskClickNode,
    ],
    [],
  );
  const gameNode = scene.find('Canvas/Game')!;
  const icons = iconBar({ places: { ...ON_FACE, ...ON_PERSON, ...IN_ROOM }, gameNode, houseNode: room.root });
  gameNode.add(icons);
  gameNode.attach(game);

  ui.icons = icons.getComponent(IconMgr)!;
  ui.tipNode = tips();
  ui.lockNode = Object.assign(blocker('lock'), { active: false });
  const { buttons, photos } = hud(ui, gameNode);
  const layer = scene.find('Canvas/UI')!;
  const panels = [
    optionPanel('chooseDressNode', ui, 15, () => ui.DressCloseBtnClick()),
    optionPanel('chooseHouseNode', ui, 3, () => ui.HouseClosebtnClick()),
  ];
  [ui.chooseDressNode, ui.chooseHouseNode] = panels;
  for (const part of [buttons, ...panels.map(({ node }) => node), currencyBar(), photos, ui.tipNode.node, ui.lockNode])
    layer.add(part);
  layer.attach(ui);
  return scene;
}

const choices = <T>(places: Record<number, T>, tasks: readonly number[]) =>
  Object.fromEntries(tasks.map((task) => [task, places[task]]));

const spotOf = (task: number) => ON_PERSON[task] ?? ON_FACE[task];

const ground = (name: string, file: string): Node => {
  const made = picture(name, file, { active: false });
  made.attach(component(Cover));
  return made;
};

/** Shows where to tap: a ring that opens again and again, and a finger. */
function tapTarget(onTap: () => void): Node {
  const touch = component(NodeTouch);
  touch.event = onTap;
  const rings = component(Particles, {
    effect: { pictures: ['bit_ring'], rate: 1.6, life: 1.1, size: 0.8, endSize: 3.6, fadeOut: 0.7 },
  });
  const finger = picture('finger', 'finger1');
  tween(finger)
    .forever(tween(finger).to(0.35, { squeeze: 0.86 }, 'sineInOut').to(0.35, { squeeze: 1 }, 'sineInOut'))
    .start();
  return node('taskClick', { width: 190, height: 190, active: false }, touch, node('rings', {}, rings), finger);
}
