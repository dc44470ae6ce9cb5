// Everything that can be pressed, on one page. `log` tells what has happened, `sounds` which sounds have ended.
import {
  audio,
  BoxCollider,
  Button,
  bundles,
  capture,
  component,
  DimHoles,
  director,
  EditBox,
  Label,
  Layout,
  loadFonts,
  Mask,
  type Node,
  type NodeProps,
  node,
  playSoundsFromFirstTouch,
  readPixels,
  ScrollView,
  Shape,
  Sprite,
  Still,
  Stretch,
  screen,
  Toggle,
  ToggleGroup,
  webLoader,
} from '../../src/engine';
import { renderedClips } from '../../src/soundClips';
import { DragItem } from '../../src/tools/DragItem';

const log: string[] = [];
const note = (text: string) => log.push(text);
const sounds: string[] = [];

const label = (text: string, props: NodeProps = {}, more: Partial<Label> = {}) =>
  node('label', { colour: 0x7a4a5a, ...props }, component(Label, { text, ...more }));

function click({ node, data }: Button) {
  note(`click ${data || node.name}`);
  audio.getClip('button', (clip) => clip && audio.playEffect(clip, { onEnd: () => sounds.push('button') }));
}

function button(name: string, tone: string, props: NodeProps, settings: Partial<Button> = {}) {
  return node(
    name,
    { width: 200, height: 110, ...props },
    component(Sprite, { picture: `button_${tone}`, kind: 'sliced' }),
    component(Button, { pressedPicture: `button_${tone}_pressed`, onClick: click, ...settings }),
    label(name, { y: 6, colour: 0xffffff }, { size: 36, weight: 900 }),
  );
}

function tab(name: string) {
  const mark = node('mark', { x: 60, y: 30 }, component(Sprite, { picture: 'stamp_done' }));
  return node(
    name,
    { width: 150, height: 90, colour: 0xffe6c9 },
    component(Shape, { radius: 20 }),
    component(Toggle, { mark }),
    label(name),
    mark,
  );
}

function list() {
  const items = Array.from({ length: 12 }, (_, i) =>
    node(
      `item ${i}`,
      { width: 300, height: 80, colour: i % 2 ? 0xffd9e2 : 0xfff2dc },
      component(Shape, { radius: 18 }),
      component(Button, { onClick: click }),
      label(`第 ${i} 行`),
    ),
  );
  const content = node(
    'content',
    { width: 320, anchorY: 1, y: 180 },
    component(Layout, { kind: 'column', spacingY: 10, top: 10, bottom: 10, fits: true }),
    ...items,
  );
  return node(
    'list',
    { x: -180, y: -60, width: 320, height: 360, colour: 0xffffff },
    component(Shape, { radius: 24 }),
    component(Mask, { radius: 24 }),
    component(ScrollView, { content }),
    content,
  );
}

function field() {
  const text = component(Label, { text: '奥莉', size: 40 });
  return node(
    'field',
    { x: 170, y: 60, width: 300, height: 80, colour: 0xffffff },
    component(Shape, { radius: 30 }),
    component(EditBox, { label: text, maxLength: 6, onEnd: (typed) => note(`typed ${typed}`) }),
    node('text', { colour: 0x7a4a5a }, text),
  );
}

function tool() {
  const drag = component(DragItem, { canDrag: true });
  drag.setTouchEndCb(() => note('tool released'));
  const made = node('tool', { x: 60, y: -120 }, component(Sprite, { picture: 'ui_hair' }), drag);
  made.attach(component(BoxCollider, { group: 'tool' }));
  made.events.on('contact', () => note('tool contact'));
  return made;
}

function build(): Node {
  const holes = [
    node('hole', { x: -240, y: 400, width: 220, height: 130 }),
    node('second', { x: 170, y: 60, width: 320, height: 100 }),
  ];
  holes[0].active = false;
  const dim = node(
    'dim',
    { colour: 0x3a2030, opacity: 170 },
    component(Stretch, { left: 0, right: 0, top: 0, bottom: 0 }),
  );
  dim.attach(component(DimHoles, { holes }));
  return node(
    'scene',
    {},
    node(
      'ground',
      { colour: 0xf3e3ea },
      component(Shape),
      component(Stretch, { left: 0, right: 0, top: 0, bottom: 0 }),
    ),
    node(
      'Canvas',
      {},
      component(Stretch, { left: 0, right: 0, top: 0, bottom: 0 }),
      button('one', 'coral', { x: -240, y: 400 }),
      button('dim', 'mint', { y: 400 }, { onClick: () => Object.assign(holes[0], { active: true }) }),
      button('off', 'gold', { x: 240, y: 400 }, { interactable: false }),
      node(
        'tabs',
        { y: 260, width: 500, height: 100 },
        component(ToggleGroup, { onChange: ({ node }) => note(`tab ${node.name}`) }),
        component(Layout, { spacingX: 20 }),
        ...['a', 'b', 'c'].map(tab),
      ),
      list(),
      field(),
      node(
        'target',
        { x: 250, y: -120, width: 100, height: 100, colour: 0x88ccbb },
        component(Shape),
        component(BoxCollider),
      ),
      tool(),
      dim,
      ...holes,
    ),
  );
}

/** More pictures than one draw call takes, and a photo of them. */
function showNumbers() {
  const scene = node('scene', {}, node('ground', { width: 750, height: 1334, colour: 0x335577 }, component(Shape)));
  for (let i = 0; i < 40; i++) {
    const place = { x: (i % 5) * 130 - 260, y: Math.floor(i / 5) * 70 };
    scene.add(label(String(i), place, { size: 20 + i, outline: 2 }));
  }
  director.run(scene);
  const frame = capture({ x: 0, y: 250, width: 700, height: 600 });
  scene.add(node('photo', { y: -300, scale: 0.8 }, component(Sprite, { frame })));
}

/** What is seen of a green scene when another one comes, while something red that stays lies over it. */
function lastSight() {
  const ground = (colour: number) => node('ground', { width: 750, height: 1334, colour }, component(Shape));
  const page = ground(0xff0000);
  director.run(node('scene', {}, ground(0x00ff00), page));
  director.keep(page);
  const still = node('still', {}, component(Still));
  return [...readPixels(capture({ x: 0, y: 0, width: 1, height: 1 }, still, 1)).pixels];
}

playSoundsFromFirstTouch();
audio.getClip = renderedClips();
await loadFonts('/fonts');
await screen.open();
bundles.useLoader(webLoader('/art'));
bundles.load('common', (error) => {
  if (error) throw error;
  director.run(build());
  Object.assign(globalThis, { lastSight, log, showNumbers, sounds });
  document.body.setAttribute('data-ready', '');
});
