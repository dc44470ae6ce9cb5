import type { Sdk } from '../sdk';
import { KXTimer } from './timer';

export interface HttpOptions {
  /** The whole address, its query included. */
  url: string;
  /** Seconds to wait, in place of those of the settings. */
  timeout?: number;
  success?(text: string): void;
  /** Takes "timeout", the status, or "on error :" and the error. */
  fail?(reason: string): void;
}

/** HTTP requests that each end with exactly one call of `success` or `fail`, after this function has returned. */
export class KXHttp {
  constructor(private readonly sdk: Pick<Sdk, 'world' | 'log' | 'config'>) {}

  httpGet(options: HttpOptions) {
    this.send(options, { method: 'GET' });
  }

  /** An object goes out as JSON. A text goes out as it is, and not as a form: a server would cut it at each "&". */
  httpPost(options: HttpOptions & { postData: string | object }) {
    const { postData } = options;
    const isText = typeof postData === 'string';
    const headers = { 'Content-Type': isText ? 'text/plain;charset=UTF-8' : 'application/json' };
    this.send(options, { method: 'POST', headers, body: isText ? postData : JSON.stringify(postData) });
  }

  /** Posts a text as the deployment enciphers it. */
  httpPostEncryption(options: HttpOptions & { postString: string }) {
    const { encipher } = this.sdk.world;
    const body = () => {
      if (!encipher) throw new Error('no cipher is set');
      return encipher(options.postString);
    };
    this.send(options, { method: 'POST' }, body);
  }

  private send({ url, timeout, success, fail }: HttpOptions, init: RequestInit, body?: () => string) {
    const abort = new AbortController();
    let isPending = true;
    const end = (tell: () => void) => {
      if (!isPending) return;
      isPending = false;
      timer.stop();
      try {
        tell();
      } catch (error) {
        this.sdk.log.error('KXHttp callback has exception!', error);
      }
    };
    const timer = new KXTimer(this.sdk, timeout ?? this.sdk.config.seconds('i_net_timeout'), 1, () => {
      end(() => fail?.('timeout'));
      abort.abort();
    }).start();

    const exchange = async () => {
      // A relative address would reach the game's own page, which answers anything with success.
      if (!/^https?:\/\//i.test(url)) throw new Error(`no address of a service: "${url}"`);
      const response = await this.sdk.world.fetch(url, {
        ...init,
        ...(body && { body: body() }),
        signal: abort.signal,
      });
      if (response.status === 200) {
        const text = await response.text();
        return end(() => success?.(text));
      }
      this.sdk.log.warn('KXTools.httpGet on error:', response.status);
      end(() => fail?.(String(response.status)));
    };
    // The pause keeps an early failure from coming before the caller has noted that it asked.
    Promise.resolve()
      .then(exchange)
      .catch((error: unknown) => end(() => fail?.(`on error :${error}`)));
  }
}
