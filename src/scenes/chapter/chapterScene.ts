import { assign, component, type Node, node, Particles, Shape, Sprite, screen, WholeFade } from '../../engine';
import { choicesAnew, FARTHEST } from '../../game/chapter/ChapterDef';
import type { ChapterGame } from '../../game/chapter/ChapterGame';
import type { ChapterUI } from '../../game/chapter/ChapterUI';
import type { ChapterViews } from '../../game/chapter/ChapterViews';
import type { ChoosePanel } from '../../game/chapter/ChoosePanel';
import { type Thing, type ThingPlace, WORLD_BEHIND_CLOTHES } from '../../game/chapter/Entrance';
import { RemouldType } from '../../game/chapter/RemouldType';
import { canvasScene } from '../canvas';
import { blocker, Cover, picture } from '../kit';
import { currencyBar } from '../parts/currencyBar';
import { hud } from '../parts/hud';
import { iconBar } from '../parts/iconBar';
import { besidePerson, underHome } from './choiceBar';
import { Leaning } from './closeUp';
import { figure, overlay, type Person } from './figure';
import { optionPanel } from './optionPanel';
import { tapTarget } from './tapTarget';
import { type Places, placesOnPerson } from './taskPlaces';
import { ground } from './views';

/** The colour of a room whose lamps are out. */
const NIGHT = 0x2e2460;

/**
 * Puts a chapter's scene together. The controller's views and persons are set already; this adds grounds, bars, icons,
 * buttons and panels. `inRoom` tells where the tasks' things are in the room.
 */
export function chapterScene(name: string, game: ChapterGame, ui: ChapterUI, person: Person, inRoom: Places): Node {
  const { chapter, jewelleryCount } = game.def;
  const onPerson = placesOnPerson(chapter);
  ui.gameCon = game;
  game.gameUI = ui;
  addBars(game);
  game.makeBGNode = ground('makeBG', 'studio_mirror');
  game.makeChoose = besidePerson('makeChoose', chapter, choicesAnew(game.def, RemouldType.MakeUP), (task) =>
    game.MakeChooseClick(task),
  );
  game.taskClickNode = tapTarget(() => game.OnTaskBtnCLick());
  const spots = Object.entries(onPerson).map(([task, { thing, x, y }]) => node(task, thing ?? { x, y }));
  game.clickPosNodes = node('clickPos', {}, ...spots);
  addEntrance(game, person);
  game.noise = picture('noise', game.def.opening?.seen ?? '', { y: 330, active: false });
  const scene = canvasScene(
    name,
    [
      game.makeBGNode,
      game.houseNode,
      game.dressNode,
      game.makeNode.node,
      game.noise,
      game.makeChoose,
      game.dressChoose,
      game.clickPosNodes,
      game.taskClickNode,
    ],
    [],
  );
  const [gameNode, layer] = [scene.find('Canvas/Game')!, scene.find('Canvas/UI')!];
  const icons = gameNode.add(iconBar({ places: { ...onPerson, ...inRoom }, gameNode, houseNode: game.houseNode }));
  game.makeNode.node.findComponent(Leaning)!.things = Object.entries(onPerson).flatMap(([task, { onHead }]) =>
    onHead ? { icon: icons.find(`iconNode/${task}`)!, spot: game.clickPosNodes.find(task)!, thing: onHead } : [],
  );
  gameNode.attach(game);

  ui.lockNode = assign(blocker('lock'), { active: false });
  const { buttons, photos } = hud(ui, gameNode);
  for (const part of [game.houseChoose, buttons, ...panels(ui, jewelleryCount), currencyBar(), photos, ui.lockNode])
    layer.add(part);
  layer.attach(ui);
  return scene;
}

/** Light runs towards the arch: who is drawn smaller around this height stands nearer to it. */
const VANISHING = -27;
/** Where a figure stands in the outfit's view. */
const STANDING = { y: 196, scale: 0.9 };

/** The person who comes in first and walks off, the things around her, and the dark before her world. */
function addEntrance(game: ChapterGame, person: Person) {
  const { dressNode, dressBGNode } = game;
  const { things = {} } = game.def.entrance;
  const edge = screen.size.width / 2;
  const holder = (place: ThingPlace, x = 0) =>
    node(place, { x }, ...Object.entries(things[place] ?? {}).map(([name, each]) => thing(name, each)));
  game.firstPerson = node('firstPerson', { ...STANDING, opacity: 0 }, figure('figure', person.bones, 'None'));
  game.firstPerson.y -= VANISHING;
  const way = node('way', { y: VANISHING }, component(WholeFade), game.firstPerson);
  for (const part of [way, holder('before'), holder('left', -edge), holder('right', edge)]) dressNode.add(part);
  dressNode.find('view')!.add(holder('behind'), 1);
  game.dark = node(
    'dark',
    { width: dressBGNode.width, height: dressBGNode.height, colour: NIGHT, opacity: 0 },
    component(Shape),
  );
  dressBGNode.add(game.dark, dressBGNode.find('world')!.siblingIndex);
  dressBGNode.add(holder('far'));
}

const thing = (name: string, { picture, effect, ...props }: Thing): Node =>
  node(
    name,
    { active: false, ...props },
    picture ? component(Sprite, { picture, pinned: true }) : component(Particles, { effect }),
  );

/** The bars for choosing anew, and the ground on which an outfit is chosen. That of the room belongs among the buttons. */
export function addBars(game: ChapterViews) {
  const { chapter } = game.def;
  game.dressBGNode = ground('dressBG', 'studio_wardrobe', 'studio_rack', 'studio_shelves');
  game.dressBGNode.getComponent(Cover)!.smallest = FARTHEST;
  game.dressBGNode.add(overlay('world', `s${chapter}_world`, { opacity: WORLD_BEHIND_CLOTHES }));
  game.dressNode.find('view')!.add(game.dressBGNode, 0);
  game.houseChoose = underHome('houseChoose', chapter, choicesAnew(game.def, RemouldType.House), (task) =>
    game.HouseBtnClick(task),
  );
  game.dressChoose = besidePerson('dressChoose', chapter, choicesAnew(game.def, RemouldType.DressUP), (task) =>
    game.DressChooseClick(task),
  );
}

/** How many options most choices have. */
const THREE = 3;

/** The two option panels. */
export function panels(ui: ChoosePanel, longest: number): Node[] {
  ui.chooseDressNode = optionPanel('chooseDressNode', ui, Math.max(longest, THREE), () => ui.DressCloseBtnClick());
  ui.chooseHouseNode = optionPanel('chooseHouseNode', ui, THREE, () => ui.HouseClosebtnClick());
  return [ui.chooseDressNode.node, ui.chooseHouseNode.node];
}
