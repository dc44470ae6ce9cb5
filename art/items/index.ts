/** The drawings of the merge items: by chain, from the first level to the top. */
import * as awards from './awards';
import * as beauty from './beauty';
import * as birds from './birds';
import * as chests from './chests';
import * as cleaning from './cleaning';
import * as coffee from './coffee';
import { drop6, sdrop12, sdrop13, sdrop15, tdrop4 } from './fair';
import * as garden from './garden';
import * as gifts from './gifts';
import * as home from './home';
import * as kitchen from './kitchen';
import type { Drawing } from './parts';
import { drop11, sdrop16, tdrop6 } from './sewing';
import * as tools from './tools';

export const itemDrawings: Record<string, Drawing[]> = {
  ...home,
  ...tools,
  ...cleaning,
  drop11,
  sdrop16,
  tdrop6,
  ...garden,
  ...coffee,
  ...kitchen,
  ...beauty,
  drop6,
  sdrop12,
  tdrop4,
  sdrop13,
  sdrop15,
  ...birds,
  ...chests,
  ...awards,
  ...gifts,
};
