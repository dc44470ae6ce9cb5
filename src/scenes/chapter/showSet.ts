import { component, Mask, type Node, type NodeProps, node, Particles, Shape, Sprite, type Values } from '../../engine';
import { STAGE_SCALE, WIPE_WIDTH } from '../../game/chapter/finalShow';
import { ShowProp } from '../../game/chapter/ShowProp';
import { picture } from '../kit';
import { type Prop, SHOWS } from './showSets';

const HEIGHT = 1900;

/** Its origin is where it is drawn around. */
const drawn = (name: string, file: string, props: NodeProps) =>
  node(name, props, component(Sprite, { picture: file, pinned: true }));

function thing({
  picture: file,
  from = {},
  after = 0,
  seconds = 0.5,
  ease = 'linear',
  becomes,
  sways,
  isFront: _,
  ...place
}: Prop): Node {
  const made = drawn('prop', file, { ...place, ...from });
  const to: Values<Node> = {};
  // What it has in the end, of all that differs before.
  const final: Values<Node> = { scale: 1, angle: 0, opacity: 255, ...place };
  for (const key of ['x', 'y', 'angle', 'scale', 'opacity'] as const) if (from[key] !== undefined) to[key] = final[key];
  const { scale = 1, scaleX = scale } = place;
  if (from.scale !== undefined && scaleX !== scale) {
    // A mirrored thing stays mirrored while it grows.
    delete to.scale;
    Object.assign(made, { scaleX: -from.scale, scaleY: from.scale });
    Object.assign(to, { scaleX, scaleY: scale });
  }
  made.attach(component(ShowProp, { to, after, seconds, ease, becomes, sways }));
  return made;
}

/** What stands behind her on a chapter's last stage before that comes alive, as the ground of a picture. */
export function stillSet(chapter: number): Node {
  const { ground, props } = SHOWS[chapter];
  const standing = props.filter(({ from, isFront }) => !from && !isFront);
  return node('stillSet', {}, picture('ground', ground), ...standing.map(thing));
}

/** A chapter's last stage, behind her and before her. Light can wipe both away. */
export function showSet(chapter: number): { back: Node; front: Node } {
  const { ground, dusk, lights, props, air } = SHOWS[chapter];
  const layer = (name: string, ...content: Node[]) =>
    node(
      name,
      { scale: 1 / STAGE_SCALE, opacity: 0, width: WIPE_WIDTH * STAGE_SCALE, height: HEIGHT },
      component(Mask),
      ...content,
    );
  const things = (isFront: boolean) => props.filter((prop) => !!prop.isFront === isFront).map(thing);
  const streams = (isFront: boolean) =>
    air
      .filter((each) => !!each.isFront === isFront)
      .map(({ effect, x, y }) =>
        node('air', { x, y, active: false }, component(Particles, { effect }), component(ShowProp)),
      );
  const { picture: file, colour = 0xffffff, opacity = 255, sways } = lights;
  const light = ([x, y, angle]: [number, number, number], i: number) => {
    const shine = drawn('light', file, { colour, opacity, angle: angle + 20 });
    shine.attach(component(ShowProp, { after: i * 0.17, sways }));
    return node(`${i + 1}`, { x, y, angle: 20, opacity: 0 }, shine);
  };
  return {
    back: layer(
      'showBG',
      picture('ground', ground),
      ...lights.places.map(light),
      ...things(false),
      node(
        'dusk',
        { colour: dusk.colour, opacity: dusk.opacity, width: 1100, height: HEIGHT },
        component(Shape),
        component(ShowProp, { to: { opacity: 0 } }),
      ),
      ...streams(false),
    ),
    front: layer('showFront', ...things(true), ...streams(true)),
  };
}
