import type { Page } from 'playwright-core';

/** Somebody who has seen the title's first pictures and has a name. */
export const PLAYER = { data_showOpen: '1', PersonName: '小满', GameInit: '1', Story1Init: '1' };

interface Part {
  chapter: number;
  /** Its first task. */
  from?: number;
  option?: number;
  /** The chapter at whose door the film ends. */
  until?: number;
}

/** Plays chapters in the running game, which has been entered, and stops at each moment that is worth a picture. */
export async function* filmStory(page: Page, { chapter, from = 1, option = 1, until }: Part): AsyncGenerator<string> {
  const run = <T>(call: string) =>
    page.evaluate(`import('/tests/browser/story.ts').then((story) => story.${call})`) as Promise<T>;
  await run(`begin(${chapter}, ${from - 1}, ${option}, ${until})`);
  // Where the player gets stuck, the last moment tells why.
  const next = () => run<string | undefined>('next()').catch((error) => `${error}`.split('\n')[0]);
  for (let name = await next(); name; name = await next()) {
    yield name;
    if (name.includes('Error')) return;
  }
}
