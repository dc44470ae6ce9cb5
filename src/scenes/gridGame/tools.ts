/*
 * Builds what the puzzle needs for its props and tools: the effects they play over the board, the
 * row of tool buttons with its dimming mask, and the box that sells more pieces. Effects are
 * passed on as functions, so that the components can make a new node whenever one is needed.
 * propsAndTools must run before toolBar, because it stores on the game the Props through which
 * toolBar finds ToolWork. toolBar in turn stores itself as game.tools. The buttons only report
 * clicks to ToolBar and BuyBox, which receive their nodes and labels as fields.
 */
import {
  assign,
  type Button,
  component,
  DimHoles,
  Label,
  MotionStreak,
  type Node,
  node,
  type ParticleEffect,
  Particles,
  Sprite,
} from '../../engine';
import { FlashGrid } from '../../game/gridGame/board/FlashGrid';
import { Props } from '../../game/gridGame/board/Props';
import { ToolWork } from '../../game/gridGame/board/ToolWork';
import type { GridGame } from '../../game/gridGame/GridGame';
import type { GridUI } from '../../game/gridGame/GridUI';
import { BuyBox, PIECES } from '../../game/gridGame/ui/BuyBox';
import { ToolBar, type ToolButton } from '../../game/gridGame/ui/ToolBar';
import { BoxModel } from '../../tools/BoxModel';
import {
  amountOn,
  closeButton,
  FULL,
  hold,
  panel,
  picture,
  pictureButton,
  priceTag,
  surface,
  TONE_INK,
  text,
  textButton,
} from '../kit';
import { sceneBox } from '../parts/sceneBox';

/**
 * The scene's layout reserves this height for the row, so changing it moves the board and the tray
 * too.
 */
export const TOOLS_HEIGHT = 124;
const APART = 168;

/** Light versions of the colours of blocks 1 to 5, for what glows. */
const LIGHTS = [0xffffff, 0xff8fab, 0xffd45e, 0x6fe3d2, 0x7cc4ff, 0xc09bff];

const particles = (name: string, effect: ParticleEffect, props = {}) =>
  node(name, props, component(Particles, { effect }));

// Props and tools at work

/** The layer over the board on which props and tools work. */
export function propsAndTools(game: GridGame): Node {
  // The effects are handed over uncalled. They are constants defined further down, which works
  // because this function runs only after the whole module has been evaluated.
  game.props = component(Props, { gridGame: game, propPlaceEff, prop1Eff, prop3Eff, prop3Eff_2, prop3Eff_3 });
  const work = component(ToolWork, { gridGame: game, toolPref1, toolPref2, effectPref });
  return node('propEffects', {}, game.props, work);
}

const propPlaceEff = () =>
  node(
    'propPlaceEff',
    {},
    picture('1', 'bit_sparkle', { scale: 3.2 }),
    node('2', {}, picture('ring', 'bit_ring', { scale: 3.4 })),
  );

/**
 * Directions of 172 to 188 degrees spread around 180, so the sparks stream to the left, behind a
 * rocket that points right. The jet sits inside the rocket's body and is turned along with it.
 */
const jet: ParticleEffect = {
  pictures: ['bit_glow', 'bit_dot'],
  colours: [0xffe27a, 0xff9d4d, 0xff6f91],
  rate: 70,
  life: [0.15, 0.35],
  area: [4, 22],
  speed: [160, 380],
  direction: [172, 188],
  size: [0.4, 0.9],
  endSize: 0.1,
};

/** It flies to the right; turned, to the left. */
const rocket = (name: string, x: number, angle: number) =>
  node(
    name,
    { x, colour: 0xffa94d },
    component(MotionStreak, { picture: 'fx_trail', width: 54, life: 0.22 }),
    node('body', { angle }, particles('jet', jet, { x: -40 }), picture('rocket', 'fx_rocket')),
  );

const prop1Eff = () =>
  node(
    'prop1Eff',
    {},
    picture('beam', 'light', { scaleX: 3.6, scaleY: 0.26, colour: 0xffe9a0 }),
    rocket('1', -26, 180),
    rocket('2', 26, 0),
  );

const prop3Eff = () =>
  node(
    'prop3Eff',
    {},
    picture('light', 'light', { scale: 0.6 }),
    particles('sparks', {
      pictures: ['bit_sparkle'],
      colours: LIGHTS,
      rate: 26,
      life: [0.4, 0.8],
      speed: [60, 170],
      size: [0.3, 0.7],
      endSize: 0.2,
      spin: [-90, 90],
    }),
    picture('icon', 'qtool3'),
  );

/**
 * The colour is an index into LIGHTS: 0 gives white and 1 to 5 the light tones of the blocks, so 2
 * gives 0xffd45e. A number beyond 5 would find no colour.
 */
const prop3Eff_2 = (colour: number) =>
  node(
    'prop3Eff_2',
    { colour: LIGHTS[colour] },
    component(MotionStreak, { picture: 'fx_trail', width: 40, life: 0.25 }),
    picture('star', 'bit_sparkle', { scale: 0.9 }),
  );

const prop3Eff_3 = (colour: number) => picture('prop3Eff_3', 'fx_whirl', { colour: LIGHTS[colour] });

/**
 * A function rather than one shared node, since the hammer's effect needs four separate trails,
 * each with its own streak.
 */
const trail = () =>
  node(
    'trail',
    { colour: 0xffb63d },
    component(MotionStreak, { picture: 'fx_trail', width: 46, life: 0.25 }),
    picture('star', 'bit_star', { scale: 0.8 }),
  );

/** The hammer turns around the end of its handle. */
const toolPref1 = () =>
  node(
    'toolPref1',
    {},
    node('blow', { active: false }, picture('impact', 'fx_impact')),
    node('trails', { active: false }, trail(), trail(), trail(), trail()),
    node('hammer', { x: 120 }, picture('look', 'fx_hammer', { x: -120 })),
  );

const fuse: ParticleEffect = {
  pictures: ['bit_sparkle'],
  colours: [0xffe27a, 0xffffff, 0xff9d4d],
  rate: 45,
  life: [0.2, 0.45],
  speed: [50, 190],
  size: [0.25, 0.6],
  endSize: 0.2,
  spin: [-200, 200],
};

/**
 * The bow and its explosion are separate children, so one can be shown without the other. The fuse
 * burns at a steady rate, while the parts of anim go off in single bursts with lives of at most
 * 0.7. Both fire and anim start inactive and have to be switched on by whoever plays the effect.
 */
const toolPref2 = () =>
  node(
    'toolPref2',
    {},
    node(
      'bow',
      {},
      component(Sprite, { picture: 'tool2' }),
      component(FlashGrid),
      particles('fire', fuse, { x: 36, y: 40, active: false }),
    ),
    node(
      'anim',
      { active: false },
      particles('flash', {
        pictures: ['light'],
        colours: [0xfff3c4],
        burst: 1,
        life: 0.4,
        size: 0.7,
        endSize: 1.6,
        fadeOut: 0.8,
      }),
      particles('ring', { pictures: ['bit_ring'], burst: 2, life: [0.35, 0.5], size: 1.4, endSize: 4.4, fadeOut: 0.7 }),
      particles('smoke', {
        pictures: ['bit_puff'],
        burst: 14,
        life: [0.4, 0.7],
        area: [90, 90],
        speed: [140, 320],
        drag: 0.9,
        size: [0.8, 1.4],
        endSize: 1.5,
        fadeOut: 0.8,
      }),
      particles('bits', {
        pictures: ['bit_heart', 'bit_star'],
        burst: 12,
        life: [0.4, 0.7],
        speed: [260, 560],
        gravity: 700,
        size: [0.4, 0.8],
        spin: [-300, 300],
      }),
    ),
  );

const effectPref = () => picture('effectPref', 'bit_glow', { scale: 2.6 });

// The tools' buttons

/** The tools' buttons, and what lies over the scene while one is armed. */
export function toolBar(game: GridGame): { bar: Node; mask: Node } {
  const bar = component(ToolBar, { gridGame: game });
  // Tool numbers start at 1 and also name the button's node and its pictures, tool1 to tool4.
  const buttons = [1, 2, 3, 4].map((tool) => toolButton(tool, (button) => bar.onClick_tool(button)));
  const toolTouch = node('toolTouch');
  const tipToolMask = node('tipToolMask');
  const finger = picture('finger', 'finger2', { active: false, scale: 0.62 });
  // The two hole nodes are made first because DimHoles takes them by reference. They then become
  // siblings of the dim layer, inside the same full-size mask.
  const dim = node(
    'mask',
    { colour: 0x3d2444, opacity: 150 },
    component(DimHoles, { holes: [toolTouch, tipToolMask] }),
  );
  const mask = hold(node('toolMask', { active: false }, hold(dim, FULL), toolTouch, tipToolMask, finger), FULL);
  // ToolWork is a neighbour of Props on one node, which is why it can be looked up through
  // game.props. The assertion fails to hold if the effects' layer has not been built yet.
  assign(bar, {
    work: game.props.getComponent(ToolWork)!,
    buttons,
    toolMask: mask,
    toolTouch,
    tipToolMask,
    finger,
    iconPref,
  });
  game.tools = bar;
  // Glow and lock are siblings of the button, not its children, so all three need the same x. With
  // 168 between them the four tools stand at -252, -84, 84 and 252. The order puts the glow behind
  // the button and the lock over it.
  const places = buttons.flatMap(({ node: button, lock, glow }, i) => {
    button.x = lock.x = glow.x = APART * (i - 1.5);
    return [glow, button, lock];
  });
  // The mask is returned apart from the row because it belongs higher up: the scene lists it after
  // the board's front layer.
  return { bar: node('tools', { height: TOOLS_HEIGHT }, bar, ...places), mask };
}

/**
 * Used for the button's own icon and also handed to ToolBar, so both show the same picture.
 */
const iconPref = (tool: number) => picture('icon', `tool${tool}`);

function toolButton(tool: number, onClick: (button: Button) => void): ToolButton {
  const icon = iconPref(tool);
  const countTxt = text('txt', '', { y: 1, size: 28, weight: 900, colour: 0xffffff });
  const count = surface('count', 'red_pill', { x: 42, y: -40, width: 50, height: 38 }, countTxt);
  const add = picture('add', 'round_plus', { x: 44, y: -38, scale: 0.62 });
  const button = pictureButton(String(tool), 'grid_tool', {}, onClick, icon, count, add);
  // The lock is drawn on the same picture as the button, so it covers it completely when it lies
  // on top.
  const lock = picture(`lock${tool}`, 'grid_tool', {}, picture('icon', 'lock', { scale: 0.6 }));
  const glow = picture('glow', 'light', { colour: 0xff9a2e, active: false });
  return { node: button, glow, icon, count, countTxt: countTxt.getComponent(Label)!, add, lock };
}

// More of them

/** Sells more pieces. */
export function buyBox(gridUI: GridUI): BuyBox {
  const model = component(BoxModel);
  // The pictures of one group share a single place and are named from 1, so that one can be picked
  // by its number. Only names that begin with "tool" get scale 1.5; qtool3 does not, so it is
  // drawn at 2 like the other props.
  const offers = (name: string, pictures: string[]) =>
    node(
      name,
      { y: 78 },
      ...pictures.map((file, i) => picture(String(i + 1), file, { scale: file.startsWith('tool') ? 1.5 : 2 })),
    );
  // The handler mentions buy, which is declared only below. That is fine because it runs on a
  // click, and the order cannot simply be turned round: BuyBox needs the price label, which is a
  // child of this button.
  const button = textButton('buyBtn', '', { tone: 'mint', width: 280, y: -176 }, () => buy.onClick_buyProp());
  const price = button.add(priceTag('price', 'gold', '', { y: 5, size: 42, outlined: TONE_INK.mint }));
  const intro = text('intro', '', { y: -72, width: 462, size: 26 });
  const buy = component(BuyBox, {
    gridUI,
    lackPropBox: model,
    props: offers('props', ['prop1', 'prop2', 'qtool3']),
    tools: offers('tools', ['tool1', 'tool2', 'tool3', 'tool4']),
    price: amountOn(price),
    intro: intro.getComponent(Label)!,
  });
  // The amount shown comes from the PIECES constant of BuyBox, so the text follows when that
  // number changes.
  const box = panel(
    'box',
    { width: 520, height: 560, tone: 'mint', title: '补充道具' },
    picture('light', 'light', { y: 86, scale: 0.9 }),
    buy.props,
    buy.tools,
    text('pieces', `x${PIECES}`, { x: 92, y: 24, size: 48, weight: 900, outlined: TONE_INK.coral }),
    intro,
    button,
    closeButton({ x: 246, y: 266 }, () => buy.onClick_closeLackProp()),
  );
  sceneBox('lackPropBox', model, box).attach(buy);
  return buy;
}
