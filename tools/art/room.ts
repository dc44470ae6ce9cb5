// npm run art:room: puts the room together from its layout and its pictures, as the game shows it: before the
// makeover, in each style and in a wild mix. To look at, under sheets.
import { mkdirSync } from 'node:fs';
import sharp, { type OverlayOptions } from 'sharp';
import { roomPictures } from '../../art/story1/room';
import { ROOM, type RoomSprite } from '../../art/story1/roomLayout';
import { type Drawing, drawPicture } from './drawBundle';
import { frameOf, pictureFile, renderPictures } from './renderPictures';

/** Pixels per unit of the sheet, and the canvas round the room's middle; it must hold every sprite whole. */
const ZOOM = 0.8;
const CANVAS = { width: 3600, height: 3400 };
/** The middle and the size of what a phone shows: zoomed out, at rest, and panned to both ends by the tasks. */
const SIGHTS = {
  whole: [0, 0, 1180, 1900],
  phone: [0, 0, 750, 1334],
  left: [-320, -60, 750, 1334],
  right: [330, -60, 750, 1334],
};

/** The option in every piece: one number for all, or numbers by the piece's name. */
type Choice = Record<string, number> & { all: number };
const ROOMS: Record<string, Choice | undefined> = {
  before: undefined,
  style1: { all: 1 },
  style2: { all: 2 },
  style3: { all: 3 },
  mix1: {
    all: 1,
    wall: 3,
    window: 2,
    curtain: 1,
    duvet: 2,
    pillow: 3,
    bed: 3,
    armchair: 2,
    desk: 2,
    lamp: 3,
    cabinet: 3,
  },
  mix2: {
    all: 2,
    floor: 1,
    window: 3,
    curtain: 3,
    bed: 1,
    duvet: 3,
    carpet: 1,
    armchair: 3,
    chair: 1,
    computer: 3,
    ornament: 1,
  },
};
const LEAVES_WITH_THE_MAKEOVER = ['oldFloor', 'oldWall', 'oldBed', 'oldTable', 'boxes', 'junk'];

interface Placed {
  picture: string;
  x: number;
  y: number;
  scale: number;
  angle: number;
}

function* sprites(
  nodes: RoomSprite[],
  choice?: Choice,
  parent = { x: 0, y: 0, scale: 1, piece: '' },
): Generator<Placed> {
  for (const node of nodes) {
    if (node.opacity === 0 || (choice && LEAVES_WITH_THE_MAKEOVER.includes(node.name))) continue;
    const piece = parent.piece || node.name;
    const option = (name: string) => `${choice?.[name] ?? choice?.all}`;
    let picture =
      choice && node.options ? node.options.replace('#', option(piece)).replace('@', option('wall')) : node.picture;
    if (piece === 'bedTail' && choice && option('bed') === '3') picture = 'room1_fur5_3_2';
    const scale = parent.scale * (node.scale ?? 1);
    const [x, y] = [parent.x + node.x * parent.scale, parent.y + node.y * parent.scale];
    if (picture) yield { picture, x, y, scale, angle: node.angle ?? 0 };
    yield* sprites(node.children ?? [], choice, { x, y, scale, piece });
  }
}

async function overlay({ x, y, scale, angle }: Placed, drawing: Drawing): Promise<OverlayOptions> {
  const [left, top, width, height] = frameOf(drawing);
  const size = (scale * ZOOM) / drawing.density;
  const image = sharp(pictureFile(drawing)).resize(Math.ceil(width * size), Math.ceil(height * size), { fit: 'fill' });
  const turned = angle === 180 ? image.rotate(180) : image;
  const sign = angle === 180 ? -1 : 1;
  const middleX = (drawing.view[0] + (left + width / 2) / drawing.density) * scale * sign;
  const middleY = (drawing.view[1] + (top + height / 2) / drawing.density) * scale * sign;
  return {
    input: await turned.png({ compressionLevel: 0 }).toBuffer(),
    left: Math.round((CANVAS.width / 2 + x + middleX) * ZOOM - (width * size) / 2),
    top: Math.round((CANVAS.height / 2 - y + middleY) * ZOOM - (height * size) / 2),
  };
}

async function compose(name: string, drawings: Map<string, Drawing>): Promise<void> {
  const parts: OverlayOptions[] = [];
  for (const sprite of sprites(ROOM, ROOMS[name])) {
    const drawing = drawings.get(sprite.picture);
    if (drawing) parts.push(await overlay(sprite, drawing));
    else console.warn(`${name}: there is no picture "${sprite.picture}"`);
  }
  const [width, height] = [CANVAS.width * ZOOM, CANVAS.height * ZOOM];
  const room = await sharp({ create: { width, height, channels: 4, background: '#FF00FF' } })
    .composite(parts)
    .png()
    .toBuffer();
  for (const [sight, [x, y, w, h]] of Object.entries(SIGHTS)) {
    const size = { width: Math.round(w * ZOOM), height: Math.round(h * ZOOM) };
    const left = Math.round(width / 2 + x * ZOOM - size.width / 2);
    const top = Math.round(height / 2 - y * ZOOM - size.height / 2);
    await sharp(room)
      .extract({ left, top, ...size })
      .toFile(`sheets/room-${name}-${sight}.png`);
  }
}

mkdirSync('sheets', { recursive: true });
const drawings = new Map(roomPictures.map((picture) => [picture.name, drawPicture(picture)]));
await renderPictures([...drawings.values()]);
const wanted = process.argv.slice(2);
for (const name of wanted.length > 0 ? wanted : Object.keys(ROOMS)) await compose(name, drawings);
