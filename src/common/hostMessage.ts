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
 * Reads a message. Hosts write objects inside a message as texts; these are unpacked, which spoils quotation marks and
 * backslashes. The cloud copy consists of them, so its message is unpacked only if it cannot be read as it is.
 */
export function readMessage(text: string): HostMessage | undefined {
  const plain = parse(text);
  if (isRecord(plain) && plain.cmd === CLOUD_COPY) {
    const data = typeof plain.data === 'string' ? parse(plain.data) : plain.data;
    return { cmd: CLOUD_COPY, data: isRecord(data) ? data : {}, text };
  }
  const unpacked = unpack(text);
  const message = parse(unpacked);
  if (!isRecord(message) || typeof message.cmd !== 'string') return undefined;
  return { cmd: message.cmd, data: isRecord(message.data) ? message.data : {}, text: unpacked };
}

/** Turns the objects that a message holds as texts into objects. */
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
