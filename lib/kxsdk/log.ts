import { mask } from './tools/mask';
import type { PageConsole, World } from './world';

/** Writes the SDK's lines to the page's console, without the values of credentials. */
export class KXLog implements PageConsole {
  /** The developer panel's switch for all lines of the SDK. */
  allowConsole = true;
  /** Whether the detailed lines for the SDK's own developers are written. Follows the setting `i_sdk_debug_mode`. */
  B_INNER_DEBUG = false;

  constructor(private readonly world: Pick<World, 'console'>) {}

  info(...values: unknown[]) {
    this.write('info', values);
  }

  log(...values: unknown[]) {
    this.write('log', values);
  }

  warn(...values: unknown[]) {
    this.write('warn', values);
  }

  error(...values: unknown[]) {
    this.write('error', values);
  }

  debug(...values: unknown[]) {
    if (this.B_INNER_DEBUG) this.write('log', values);
  }

  private write(output: keyof PageConsole, values: unknown[]) {
    if (this.allowConsole) this.world.console[output](...values.map((value) => mask(value)));
  }
}
