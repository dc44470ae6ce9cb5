import { assign, component, type Node, type NodeProps, node, Skeleton, type SkeletonData, Sprite } from '../../engine';
import type { ChapterDress } from '../../game/chapter/ChapterDress';

/** A person's skeletons. */
export interface Bones {
  body: SkeletonData;
  head: SkeletonData;
}

/** A figure's node lies at its chest, so far below the top of the drawing. */
export const CHEST = 350;

/** A picture that is drawn on the same canvas as the figure. */
export const overlay = (name: string, picture: string, props: NodeProps = {}): Node =>
  node(name, props, component(Sprite, { picture, pinned: true }));

/** Pictures of hair behind the body and between body and head. */
export interface HairLayers {
  back: Node;
  middle: Node;
}

/** Body and head, joined in every movement. */
export function figure(name: string, { body, head }: Bones, idle: string, hair?: HairLayers): Node {
  const headNode = node('head', {}, component(Skeleton, { data: head }));
  const skeleton = component(Skeleton, { data: body, idle, followers: { head: headNode } });
  if (hair) assign(skeleton.followers, { hairBack: hair.back, hairMiddle: hair.middle });
  const parts = [hair?.back, node('body', {}, skeleton), hair?.middle, headNode].filter((part) => !!part);
  return node(name, { y: CHEST }, ...parts);
}

/** Where a blemish lies on the drawing. */
export type Spot = readonly [x: number, y: number];

export interface Person {
  bones: Bones;
  blemishes: readonly Spot[];
  /** Names of the pictures that lie over the head, wet hair and a hat, begin with this. Guests have none. */
  pictures?: string;
}

/** Puts a person who can be made over into a node. */
export function embody(place: Node, dress: ChapterDress, { bones, blemishes, pictures }: Person, hair?: HairLayers) {
  const her = place.add(figure('figure', bones, dress.idle, hair));
  const head = her.find('head')!;
  dress.headSK = head.getComponent(Skeleton)!;
  dress.bodySK = her.find('body')!.getComponent(Skeleton)!;
  dress.cleanNode = node('clean', {}, ...blemishes.map((spot, i) => blemish(`${i + 1}`, spot)));
  const over = (name: string) => overlay(name, pictures ? pictures + name : '', { opacity: 0 });
  dress.waterhair = over('waterhair');
  dress.hatNode = over('hat');
  for (const part of [dress.cleanNode, dress.waterhair, dress.hatNode]) head.add(part);
  place.attach(dress);
  return dress;
}

/** Ripe, opened, healing; what comes out of it is only there for a moment. */
const blemish = (name: string, [x, y]: Spot): Node =>
  node(
    name,
    { x, y: -y },
    overlay('step1', 'pimple_1'),
    overlay('step2', 'pimple_2', { active: false }),
    overlay('step3', 'pimple_3', { active: false }),
    overlay('macne', 'bit_ring', { scale: 0.22, active: false }),
  );
