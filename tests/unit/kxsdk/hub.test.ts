import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { answers, testSdk } from './sdk';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const ask = (cmd: unknown, data?: unknown) => JSON.stringify({ cmd, data });

describe('the answers', () => {
  it('wait for the channel information, except forced ones', () => {
    const sdk = testSdk();
    const { received, callback } = answers();
    sdk.initKxsdk(callback);
    sdk.response('/c/first', { n: 1 });
    sdk.response('/c/second', { n: 2 });
    sdk.onRequest(ask('/c/getBaseChannelInfo'));
    sdk.onRequest(ask('/c/setVersion'));
    sdk.onRequest(ask('/c/setVersion'));
    expect(received.map(({ cmd }) => cmd)).toEqual([
      '/c/getBaseChannelInfoResult',
      '/c/channelInfoResult',
      '/c/first',
      '/c/second',
      '/c/channelInfoResult',
    ]);
  });
});
