import { KXConst } from '../const';
import type { Sdk } from '../sdk';

/** Tells the SDK when the game is shown and hidden. */
export function watchLifeCycle({ world, bus, log }: Sdk) {
  const tell = (isHidden: boolean) => {
    log.log(`KXSdkManager on ${isHidden ? 'EVENT_HIDE' : 'EVENT_SHOW'}`);
    bus.dispatch(isHidden ? KXConst.CMD_SDK_ON_GAME_PAUSE : KXConst.CMD_SDK_ON_GAME_RESUME, {});
  };
  if (world.engine) {
    world.engine.on('show', () => tell(false));
    world.engine.on('hide', () => tell(true));
  } else if (world.secondEngine) {
    // Several sources report the same change.
    let wasHidden = false;
    world.watchPage?.((isHidden) => {
      if (isHidden === wasHidden) return;
      wasHidden = isHidden;
      tell(isHidden);
    });
  }
}
