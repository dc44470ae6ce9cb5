/*
 * Gathers the builders of the scenes under their names and hands them to the ResourceManager. The
 * tables hold functions, so registering builds no scene yet.
 */
import type { ChapterNumber } from '../../tables/chapterNumbers';
import { ResourceManager } from '../common/ResourceManager';
import type { Node } from '../engine';
import { blockGame } from './blockGame';
import { combieGame } from './combieGame';
import { gridGame } from './gridGame';
import { loading } from './loading';
import { loading2 } from './loading2';
import { start } from './start';
import { story1, story1choose } from './story1';
import { story2, story2choose } from './story2';
import { story3, story3choose } from './story3';
import { story4, story4choose } from './story4';
import { story5, story5choose } from './story5';
import { story6, story6choose } from './story6';
import { story7, story7choose } from './story7';

type ChapterScene = `story${ChapterNumber}`;

/**
 * The key type pairs every chapter number with a plain name and one ending in "choose". A chapter
 * added to ChapterNumber therefore fails to compile until both of its builders are listed here.
 */
const chapterScenes: Record<ChapterScene | `${ChapterScene}choose`, () => Node> = {
  story1,
  story1choose,
  story2,
  story2choose,
  story3,
  story3choose,
  story4,
  story4choose,
  story5,
  story5choose,
  story6,
  story6choose,
  story7,
  story7choose,
};

/** Every scene of the game, by the name under which it is asked for. */
const scenes: Record<string, () => Node> = {
  start,
  loading,
  loading2,
  ...chapterScenes,
  combieGame,
  gridGame,
  blockGame,
};

/**
 * Has to be called before a scene is asked for by name, as importing this module registers
 * nothing.
 */
export const registerScenes = () => ResourceManager.Instance.registerScenes(scenes);
