import type { World } from '../../../lib/kxsdk/world';
import { system } from '../../engine';

/** An address that no server has. */
export const PAGE_SERVICES = 'http://page.invalid';

/** By path, what the publisher's services say: the time, no settings of their own, and that they have taken the rows. */
const answers: Record<string, () => string> = {
  '/getservertime': () => String(system.now()),
  '/getdata/': () => '{}',
  '/megadatav7/batchuploaddata': () => 'ok',
};

/** Answers in the place of the publisher's services, so that the SDK can be tried without a server. */
export function servedByPage(world: World): World {
  const { drawing } = world.engine!;
  // Adverts show the game itself.
  drawing!.loadRemote = () => drawing!.loadSprite('openPage/open1_back');
  return {
    ...world,
    async fetch(address) {
      const { pathname } = new URL(address);
      const answer = Object.hasOwn(answers, pathname) ? answers[pathname]() : undefined;
      return new Response(answer, { status: answer === undefined ? 404 : 200 });
    },
  };
}
