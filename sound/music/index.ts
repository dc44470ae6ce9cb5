import { board } from './board';
import { home } from './home';
import { puzzle } from './puzzle';
import type { Tune } from './render';
import { story } from './story';

/** The tunes by the names of their clips. */
export const tunes = {
  bgm_main: home,
  bgm_game: board,
  bgm_game1: puzzle,
  bgm_story: story,
} satisfies Record<string, Tune>;
