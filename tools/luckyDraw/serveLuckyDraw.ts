import { createServer } from 'node:http';
import { text } from 'node:stream/consumers';
import { listen } from '../port';
import { LuckyDraw } from './LuckyDraw';

interface Options {
  /** If missing, a free port is chosen. */
  readonly port?: number;
  /** How many seconds each answer is delayed. */
  readonly delay?: number;
}

/**
 * Serves a lucky draw on this machine only. Nothing that players send is printed. A game that is built or started with
 * `settings` as `VITE_SDK_SETTINGS` uses it.
 */
export async function serveLuckyDraw({ port = 0, delay = 0 }: Options = {}) {
  const draw = new LuckyDraw();
  const server = createServer(async (request, response) => {
    const fields = new URLSearchParams(await text(request));
    const answer = draw.answer(request.url ?? '', fields);
    const headers = { 'content-type': 'application/json; charset=utf-8', 'access-control-allow-origin': '*' };
    setTimeout(() => response.writeHead(answer ? 200 : 404, headers).end(JSON.stringify(answer)), delay * 1000);
  });
  const address = await listen(server, port);
  const settings = JSON.stringify({ s_lucky_draw_url: address, s_sdk_web_app_id: 'test' });
  const close = () => {
    server.close();
    server.closeAllConnections();
  };
  return { address, settings, draw, close };
}
