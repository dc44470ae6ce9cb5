import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

/**
 * How the server treats a request: as it should; with an error; not at all; by hanging up before it has read anything, or
 * in the middle of its answer; with a page that is no answer; or rightly, but after so many milliseconds.
 */
export type Treatment = 'ok' | 'error' | 'silent' | 'hangUp' | 'half' | 'garbage' | number;

export type Service = 'config' | 'statistics' | 'gift' | 'time' | 'policy' | 'userData' | 'picture';

/** What the server has been told, and what it answers. It outlives a restart of the server. */
export interface SdkServerState {
  /** The statistics rows of normal and of test mode, in the order in which they came. */
  rows: { typeid: string; updata: unknown[] }[];
  testRows: { typeid: string; updata: unknown[] }[];
  config: Record<string, string>;
  /** The goods of each gift code. */
  gifts: Record<string, { goodsid: number; count: number }[]>;
  userData: Record<string, unknown>;
  /** By service, for the first request, the second and so on; the last one stays in force. */
  treatments: Partial<Record<Service, Treatment[]>>;
}

export const newState = (changes: Partial<SdkServerState> = {}): SdkServerState => ({
  rows: [],
  testRows: [],
  config: {},
  gifts: { GIFT: [{ goodsid: 2, count: 100 }] },
  userData: {},
  treatments: {},
  ...changes,
});

type Answer = (query: URLSearchParams, body: string) => string;

/** The services that the SDK asks, for tests: on this machine, and able to fail in every way. */
export async function startSdkServer(state = newState(), port = 0) {
  const takeRows = (rows: unknown[]) => (_: URLSearchParams, body: string) => {
    rows.push(...JSON.parse(body.replace(/^updata=/, '')));
    return 'ok';
  };
  const config: Answer = () => JSON.stringify(state.config);
  const services: [path: string, service: Service, answer: Answer][] = [
    ['/getdata/', 'config', config],
    ['/getdatadebug', 'config', config],
    ['/megadatav7/batchuploaddata', 'statistics', takeRows(state.rows)],
    ['/megadatav7/batchtestmodedataupload', 'statistics', takeRows(state.testRows)],
    ['/commoncdk/usecdk', 'gift', (query) => redeem(state, query.get('cdkStr') ?? '')],
    ['/getservertime', 'time', () => String(Date.now())],
    ['/notice/policy/', 'policy', () => JSON.stringify({ policyText: '我们只在这台设备上保存您的游戏进度。' })],
    ['/savealluserdata', 'userData', (_, body) => keep(state, JSON.parse(body))],
    ['/getuserdata', 'userData', (query) => JSON.stringify({ code: 0, data: state.userData[query.get('userId')!] })],
    ['/h5_games_res/', 'picture', () => PICTURE],
  ];

  const server = createServer(async (request, response) => {
    // The game's page has another address.
    response.setHeader('Access-Control-Allow-Origin', '*');
    response.setHeader('Access-Control-Allow-Headers', '*');
    if (request.method === 'OPTIONS') {
      response.end();
      return;
    }
    const { pathname, searchParams } = new URL(request.url!, 'http://server');
    const [, service, answer] = services.find(([path]) => pathname.startsWith(path)) ?? [];
    if (!service || !answer) {
      response.writeHead(404).end();
      return;
    }
    const treatments = state.treatments[service] ?? [];
    const treatment = (treatments.length > 1 ? treatments.shift() : treatments[0]) ?? 'ok';
    if (service === 'picture') response.setHeader('Content-Type', 'image/svg+xml');
    // A page that gives up in the middle of its request hears no more.
    await treat(treatment, request, response, (body) => answer(searchParams, body)).catch(() => response.destroy());
  });
  await new Promise<void>((resolve) => server.listen(port, '127.0.0.1', resolve));
  const address = server.address() as AddressInfo;

  return {
    state,
    port: address.port,
    /** For `install(world, { serviceAddress })`. */
    address: `http://127.0.0.1:${address.port}`,
    close() {
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      return closed;
    },
  };
}

async function treat(
  treatment: Treatment,
  request: IncomingMessage,
  response: ServerResponse,
  answer: (body: string) => string,
) {
  if (treatment === 'silent') return;
  if (treatment === 'hangUp') {
    request.destroy();
    return;
  }
  if (treatment === 'error') {
    response.writeHead(500).end();
    return;
  }
  if (treatment === 'garbage') {
    response.end('<html>504</html>');
    return;
  }
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const text = answer(Buffer.concat(chunks).toString());
  if (treatment === 'half') {
    response.writeHead(200, { 'Content-Length': Buffer.byteLength(text) });
    response.write(text.slice(0, text.length / 2), () => response.destroy());
    return;
  }
  if (typeof treatment === 'number') await new Promise((resolve) => setTimeout(resolve, treatment));
  response.end(text);
}

/** Each code is good for one use. The list of goods comes as a text, as the real service sends it. */
function redeem({ gifts }: SdkServerState, code: string) {
  const goods = gifts[code];
  if (!goods) return JSON.stringify({ code: '2', message: '兑换码无效' });
  delete gifts[code];
  return `{"code":"0","message":"${JSON.stringify(goods)}"}`;
}

function keep({ userData }: SdkServerState, { userId, data }: { userId: string; data: unknown }) {
  userData[userId] = data;
  return '{"code":0}';
}

const PICTURE =
  '<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128"><rect width="128" height="128" rx="24" fill="#f7a"/></svg>';
