import { giftCodes } from '../../tables/giftCodes';
import { remoteConfig } from '../../tables/remoteConfig';
import { system, tween } from '../engine';
import type { PlayAdvert } from './AdvertPage';
import { type Host, tell } from './Host';
import type { HostSettings, Treatment } from './hostSettings';
import { download, leavePage } from './page';

type Data = Record<string, unknown>;

const CLOUD_COPY = 'host_cloudCopy';
const USED_CODES = 'host_usedCodes';
const PLAYER_ID = 'host_playerId';

/** What gift codes pay, as the game knows it. */
const GOLD = 1001;
const DIAMONDS = 1002;

/** Hosts the game where there is no native app: on a page of its own. Answers come in a later frame, in order. */
export class BrowserHost implements Host {
  private readonly requests = new Map<string, number>();

  /** What the host does on a command: some answer later than others, and those that are not listed are only heard. */
  private readonly commands: Record<string, (data: Data) => void> = {
    setVersion: () => {
      this.answer('setVersion', 'channelInfoResult', {
        uuid: playerId(),
        copChannelId: 'web',
        isSupportUserCloudStorage: !!this.settings.hasCloud,
        isSupportRecordShare: false,
      });
      this.answer('setVersion', 'copInfoResult', { copInfo: { ...remoteConfig, ...this.settings.config } });
    },
    checkTimeChange: () => this.answer('checkTimeChange', 'checkTimeChangeResult', { serverTime: system.now() }),
    getUserCloudStorage: () => {
      // Without the member there is no copy yet; an empty one would mean that the progress has been cleared.
      const copy = system.store.getItem(CLOUD_COPY) ?? undefined;
      this.answer('getUserCloudStorage', 'getUserCloudStorageResult', { data: copy });
    },
    setUserCloudStorage: ({ data }) => {
      if (this.settings.hasCloud && this.treatmentOf('setUserCloudStorage') !== 'refuse')
        system.store.setItem(CLOUD_COPY, String(data));
      this.answer('setUserCloudStorage', 'setUserCloudStorageResult', {});
    },
    useCdkey: ({ cdkStr }) => this.answer('useCdkey', 'useCdkey', () => redeem(String(cdkStr))),
    getShortcutState: () => this.answer('getShortcutState', 'getShortcutStateResult', { state: 0 }),
    installShortcut: () => this.answer('installShortcut', 'installShortcutResult', { code: 0 }),
    openAdv: ({ tag }) => {
      // There are no banners to show.
      if (tag === 'banner' || tag === 'inter') return;
      const end = (isSeen: boolean) => this.answer('openAdv', 'rewardAdvResult', { code: isSeen ? 1 : 0, type: tag });
      if (this.treatmentOf('openAdv') === 'refuse') end(false);
      else this.playAdvert(end);
    },
    exitGame: () => this.answer('exitGame', 'exitGame', {}),
  };

  constructor(
    private readonly playAdvert: PlayAdvert,
    private readonly settings: HostSettings = {},
  ) {}

  send(text: string) {
    const { cmd, data } = JSON.parse(text) as { cmd: string; data: Data };
    const name = cmd.replace('/c/', '');
    this.requests.set(name, (this.requests.get(name) ?? 0) + 1);
    this.commands[name]?.(data);
  }

  savePicture(canvas: HTMLCanvasElement) {
    download(canvas);
    return true;
  }

  close() {
    leavePage();
  }

  /** Sends a message that nobody asked for, such as the back key. */
  tell(name: string, data: Data) {
    tell(name, data);
  }

  /** An answer that uses something up is made only when it goes out: the game takes it in the same moment. */
  private answer(request: string, name: string, data: Data | (() => Data)) {
    const treatment = this.treatmentOf(request);
    if (treatment === 'silent') return;
    const make = () =>
      treatment === 'refuse' ? { code: 0 } : { code: 1, ...(data instanceof Function ? data() : data) };
    tween<BrowserHost>(this)
      .wait(typeof treatment === 'number' ? treatment : 0)
      .call(() => this.tell(name, make()))
      .start();
  }

  private treatmentOf(request: string): Treatment {
    const treatments = this.settings.treatments?.[request] ?? ['ok'];
    const count = this.requests.get(request)!;
    return treatments[Math.min(count, treatments.length) - 1];
  }
}

/** Made up at the first start. */
function playerId() {
  const id = system.store.getItem(PLAYER_ID) ?? String(Math.floor((1 + 9 * system.random()) * 1e7));
  system.store.setItem(PLAYER_ID, id);
  return id;
}

/** Each code counts once. */
function redeem(typed: string): Data {
  const code = typed.trim().toUpperCase();
  const used = system.store.getItem(USED_CODES)?.split(',') ?? [];
  if (!Object.hasOwn(giftCodes, code) || used.includes(code)) return { code: 0 };
  system.store.setItem(USED_CODES, [...used, code].join());
  const { gold, diamonds } = giftCodes[code];
  return {
    data: [
      { goodsid: GOLD, count: gold },
      { goodsid: DIAMONDS, count: diamonds },
    ],
  };
}
