import { isRecord } from './StoredRecord';

/** What the host has to say: the name of a command, and the members that belong to it. */
export interface HostMessage {
  cmd: string;
  data: Record<string, unknown>;
  /** The text as it was understood. */
  text: string;
}

const CLOUD_COPY = '/c/getUserCloudStorageResult';

/**
 * Reads a message. Hosts write objects inside a message as texts; these become objects, but for the cloud copy, which
 * goes to the store as it is. Some don't mark quotation marks within such texts: the message is then unpacked as a whole.
 */
export function readMessage(text: string): HostMessage | undefined {
  const plain = parse(text);
  const unpacked = unpack(text);
  const message = plain ?? parse(unpacked);
  if (!isRecord(message) || typeof message.cmd !== 'string') return undefined;
  const { cmd } = message;
  const data = recordIn(message.data);
  if (!isRecord(data)) return { cmd, data: {}, text: unpacked };
  if (cmd === CLOUD_COPY) return { cmd, data, text: plain ? text : unpacked };
  const members = Object.entries(data).map(([name, value]) => [name, recordIn(value)]);
  return { cmd, data: Object.fromEntries(members), text: unpacked };
}

/** The object that a text holds; any other value as it is. */
function recordIn(value: unknown) {
  const held = typeof value === 'string' ? parse(value) : undefined;
  return isRecord(held) ? held : value;
}

/** Turns the objects that a message holds as texts into objects, which spoils quotation marks and backslashes. */
export const unpack = (text: string) => text.replaceAll('"{', '{').replaceAll('}"', '}').replaceAll('\\', '');

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Some hosts write the number 1 as a text, others send true. */
export const isOne = (value: unknown) => !isRecord(value) && !Array.isArray(value) && Number(value) === 1;
