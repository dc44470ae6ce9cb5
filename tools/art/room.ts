// npm run art:room [bundle]: puts a room together from its layout and pictures, as the game will show it,
// before the makeover, in each style and in a wild mix. To look at, under generated/sheets.
import { mkdirSync } from 'node:fs';
import sharp, { type OverlayOptions } from 'sharp';
import type { Picture } from '../../art/kit';
import { roomPictures } from '../../art/story1/room';
import { ROOM, type RoomSprite } from '../../art/story1/roomLayout';
import { type Drawing, drawPicture } from './drawBundle';
import { frameOf, pictureFile, renderPictures } from './renderPictures';

const HALF = { x: 700, y: 900 };
const ZOOM = 0.75;

/** What a node shows after the given choices: task pieces by the number in their picture names. */
export type Choice = (furniture: number) => number;

const drawings = new Map<string, Drawing>(roomPictures.map((picture: Picture) => [picture.name, drawPicture(picture)]));
void [drawings, frameOf, pictureFile, renderPictures, ROOM, sharp, mkdirSync, HALF, ZOOM];

export type { OverlayOptions, RoomSprite };
