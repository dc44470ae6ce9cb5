import { remoteConfig } from '../../tables/remoteConfig';

/** How the host treats a request: as it should, with a failure, not at all, or after so many seconds. */
export type Treatment = 'ok' | 'refuse' | 'silent' | number;

/** For tests, and for trying things out. */
export interface HostSettings {
  /** By command without "/c/": for the first request, the second and so on; the last one stays in force. */
  treatments?: Record<string, Treatment[]>;
  /** Values of the remote configuration in the place of those that are served otherwise. */
  config?: Record<string, string>;
  /** Offers to keep a copy of the progress. */
  hasCloud?: boolean;
  /** Runs the game through the publisher's SDK. */
  usesSdk?: boolean;
  /** Where the SDK's services listen, on the machine that the page comes from. Without it the page answers for them. */
  servicePort?: number;
}

/**
 * Reads settings from the page's address: "cloud=1" for a cloud copy while developing, any value of the remote configuration such as
 * "StarTest=1", and a command with its treatments, such as "checkTimeChange=silent,ok" or "openAdv=refuse". "host=kxsdk" runs the
 * game through the publisher's SDK, and with "services=8123" that one asks the services at this port.
 */
export function readHostSettings(query: string): HostSettings {
  const treatments: Record<string, Treatment[]> = {};
  const config: Record<string, string> = {};
  const { cloud, host, services, ...others } = Object.fromEntries(new URLSearchParams(query));
  for (const [name, value] of Object.entries(others)) {
    if (Object.hasOwn(remoteConfig, name)) config[name] = value;
    else treatments[name] = value.split(',').map(toTreatment);
  }
  return {
    treatments,
    config,
    hasCloud: cloud === '1',
    usesSdk: host === 'kxsdk',
    servicePort: Number(services) || undefined,
  };
}

function toTreatment(text: string): Treatment {
  if (text === 'refuse' || text === 'silent') return text;
  return Number(text) || 'ok';
}
