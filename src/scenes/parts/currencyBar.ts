import { assign, Button, Component, component, Label, type Node, node, Shape, Sprite } from '../../engine';
import { TopInfo } from '../../game/UI/TopInfo';
import { hold, picture, surface, TONE_INK, text } from '../kit';

const PILL = 50;
const ICON = 0.56;
/** Where a slot's icon stands, counted from its left end. */
const ICON_PLACE = 30;
const GAP = 8;

interface Slot {
  name: string;
  icon: string;
  width: number;
}

/** Wide enough for five figures of gold and diamonds. */
const SLOTS: Slot[] = [
  { name: 'energyIcon', icon: 'energy', width: 138 },
  { name: 'goldIcon', icon: 'gold', width: 168 },
  { name: 'diamondIcon', icon: 'diamond', width: 168 },
  { name: 'heartIcon', icon: 'heart', width: 132 },
];
const BADGE = 92;
const WIDTH = SLOTS.reduce((sum, { width }) => sum + GAP + width, BADGE);

interface Options {
  /** Counts down unlimited hearts. */
  heartCounter?: boolean;
  /** Shows that the next level can be had. */
  finger?: boolean;
}

/** The currency bar "TopInfo" for the scene's UI layer. */
export function currencyBar({ heartCounter = false, finger = false }: Options = {}): Node {
  const top = component(TopInfo);
  const [energy, gold, diamond, heart] = SLOTS.map(slotNode);
  const badge = levelBadge(top);
  let x = -WIDTH / 2 + BADGE;
  for (const slot of [energy, gold, diamond, heart]) {
    slot.x = x + GAP + slot.width / 2;
    x += GAP + slot.width;
  }
  assign(top, { energyIcon: energy, goldIcon: gold, diamondIcon: diamond, heartIcon: heart, exNode: badge });
  assign(top, {
    energyCount: label(energy, 'count'),
    goldCount: label(gold, 'count'),
    diamondCount: label(diamond, 'count'),
    heartCount: label(heart, 'count'),
    energyCounter: counter(energy),
    heartCounter: heartCounter ? counter(heart) : undefined,
    infinityIcon: endless(energy),
    gridInfinityIcon: endless(heart),
  });
  // Flights end at scale 1, as large as the icons of the slots.
  const original = (icon: string) =>
    node(`${icon}Eff`, { active: false }, picture('icon', `icon_${icon}`, { scale: ICON }));
  const originals = ['energy', 'gold', 'diamond', 'star', 'heart', 'exp'].map(original);
  [top.energyEff, top.goldEff, top.diamondEff, top.starEff, top.heartEff, top.exEff] = originals;
  const bar = node('TopInfo', { width: WIDTH }, top, badge, energy, gold, diamond, heart, ...originals);
  if (finger) {
    top.finger = node('finger', { x: badge.x + 20, y: -50, active: false }, picture('icon', 'finger1', { scale: 0.6 }));
    bar.add(top.finger);
  }
  return hold(bar, { top: 50 });
}

function slotNode({ name, icon, width }: Slot): Node {
  const [left, right] = [ICON_PLACE + 28 - width / 2, width / 2 - 36];
  const count = { x: (left + right) / 2, width: right - left, height: 40, size: 27, weight: 900 as const };
  return node(
    name,
    { width, height: 88 },
    component(Button),
    surface('pill', 'pill', { width, height: PILL }),
    picture('icon', `icon_${icon}`, { x: ICON_PLACE - width / 2, scale: ICON }),
    text('count', '', count),
    picture('jia', 'round_plus', { x: width / 2 - 20, scale: 0.42 }),
  );
}

const label = (slot: Node, name: string) => slot.find(name)!.getComponent(Label)!;

/** Hangs out under a slot while there is a time to tell. */
class TimePlate extends Component {
  time!: Label;

  update() {
    this.node.opacity = this.time.text ? 255 : 0;
  }
}

/** The time under a slot. */
function counter(slot: Node): Label {
  const counted = text('counter', '', { y: -6, size: 24, weight: 900, colour: 0xffffff });
  const time = counted.getComponent(Label)!;
  const look = { y: -36, width: 90, height: 44, colour: TONE_INK.lavender, opacity: 0 };
  slot.add(node('plate', look, component(Shape, { radius: 14 }), component(TimePlate, { time }), counted), 0);
  return time;
}

/** Stands where the number would. */
const endless = (slot: Node) =>
  slot.add(text('infinity', '∞', { x: slot.find('count')!.x, size: 32, weight: 900, active: false }));

function levelBadge(top: TopInfo): Node {
  const ring = picture('ex', 'level_ring');
  top.exProgress = ring.getComponent(Sprite)!;
  assign(top.exProgress, { kind: 'radial', fillStart: 0.25, fillRange: 0 });
  const level = text('level', '1', { width: 58, height: 44, size: 34, weight: 900, outlined: TONE_INK.mint });
  top.level = level.getComponent(Label)!;
  return node(
    'exNode',
    { x: (BADGE - WIDTH) / 2, width: BADGE, height: 96 },
    component(Button),
    picture('disc', 'level_disc'),
    ring,
    level,
    picture('tip1', 'red_dot', { x: 32, y: 32, active: false }),
    surface(
      'tip2',
      'red_pill',
      { y: -40, width: 66, height: 34, active: false },
      text('label', '升级', { size: 24, weight: 900, colour: 0xffffff }),
    ),
  );
}
