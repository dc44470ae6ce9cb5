import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import type { ConsoleOutput } from '../world';
import { mask } from './mask';

type Output = (...values: unknown[]) => void;
type Outputs = Record<ConsoleOutput, Output>;

const outputs = {
  log: { type: 1, level: KXConst.CONSOLE_OUTPUT_LEVEL_LOG },
  warn: { type: 2, level: KXConst.CONSOLE_OUTPUT_LEVEL_WARN },
  error: { type: 3, level: KXConst.CONSOLE_OUTPUT_LEVEL_ERROR },
};
const names = Object.keys(outputs) as ConsoleOutput[];

const HOST_KEY = 'console_lan_id';

/** Silences the page's console as far as the debug mode says, and can mirror it to a host in the local network. */
export class KXConsoleFilter {
  private socketingWS: WebSocket | null = null;
  /** What was written while the socket was opening. */
  private waiting: string[] = [];
  private isSending = false;
  /** The consoles of the page and of the engine, each with its own functions wrapped. */
  private wrapped?: { target: Outputs; wrappers: Outputs }[];

  constructor(private readonly sdk: Sdk) {}

  /** Shows what the debug mode of this moment lets through. */
  _hack_console_print_method() {
    const { world, config } = this.sdk;
    const consoles = [world.console, world.engine?.console].filter((target) => target !== undefined);
    this.wrapped ??= consoles.map((target) => ({ target, wrappers: this.wrap(target) }));
    const mode = config.number('i_sdk_debug_mode');
    for (const { target, wrappers } of this.wrapped)
      for (const name of names) target[name] = mode >= outputs[name].level ? wrappers[name] : () => {};
  }

  _start_console_print_LAN() {
    const { world, storage, config, log } = this.sdk;
    if (this.socketingWS) return;
    const address = config.text('s_sdk_lan_debug_address');
    try {
      const host =
        world.storage?.getItem(HOST_KEY) || storage.getStorage(HOST_KEY) || (address.length > 10 ? address : '');
      log.log('console_lan_id:', host);
      if (!host || !world.openSocket) {
        log.log('不支持WebSocket局域网调试');
        return;
      }
      log.log('支持WebSocket局域网调试');
      this.socketingWS = this.connect(world.openSocket(`ws://${host}:3002/websocket/test`));
    } catch (error) {
      // Also a store that may not be read.
      log.log('局域网调试错误:', error);
    }
  }

  _close_console_print_LAN() {
    const socket = this.socketingWS;
    if (socket) this.forget(socket);
    socket?.close();
  }

  private connect(socket: WebSocket) {
    const { log, moduleCheckerManager } = this.sdk;
    socket.onopen = () => {
      log.log('Connection open ...');
      moduleCheckerManager.addDebugInfo(HOST_KEY, '已开启局域网调试');
      this.guard(() => {
        for (const record of this.waiting.splice(0)) socket.send(record);
      });
    };
    socket.onmessage = ({ data }) => log.log('Received Message:', data);
    socket.onclose = () => {
      log.log('Connection closed');
      this.forget(socket);
    };
    socket.onerror = (error) => {
      log.error('Connection onerror:', error);
      this.forget(socket);
    };
    return socket;
  }

  /** An old socket may report its end when a new one is already there. */
  private forget(socket: WebSocket) {
    if (this.socketingWS !== socket) return;
    this.socketingWS = null;
    this.waiting = [];
    this.sdk.moduleCheckerManager.removeDebugInfo(HOST_KEY);
  }

  private wrap(target: Outputs): Outputs {
    const wrapper = (name: ConsoleOutput) => {
      const write = target[name].bind(target);
      return (...values: unknown[]) => {
        write(...values);
        this.mirror(outputs[name].type, values);
      };
    };
    return { log: wrapper('log'), warn: wrapper('warn'), error: wrapper('error') };
  }

  private mirror(type: number, values: unknown[]) {
    const socket = this.socketingWS;
    if (!socket) return;
    this.guard(() => {
      const record = JSON.stringify({ type, data: values.map(sendable) });
      if (socket.readyState === socket.OPEN) socket.send(record);
      else this.waiting.push(record);
    });
  }

  /** A socket that fails costs nobody a console line, and one that itself writes to the console doesn't call itself. */
  private guard(send: () => void) {
    if (this.isSending) return;
    this.isSending = true;
    try {
      send();
    } catch {
      // Reporting it would write to the console again; a socket that is gone tells so itself.
    } finally {
      this.isSending = false;
    }
  }
}

/** Nodes and other objects that hold each other in a circle go as their names. */
function sendable(value: unknown) {
  if (value instanceof Error) return String(value);
  try {
    const shown = mask(value);
    JSON.stringify(shown);
    return shown;
  } catch {
    return String(value);
  }
}
