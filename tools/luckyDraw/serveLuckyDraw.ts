import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { LuckyDraw } from './LuckyDraw';

interface Options {
  /** If missing, a free port is chosen. */
  readonly port?: number;
  /** How many seconds each answer is delayed. */
  readonly delay?: number;
}

/** Serves a lucky draw on this machine only. Nothing that players send is printed. */
export async function serveLuckyDraw({ port = 0, delay = 0 }: Options = {}) {
  const draw = new LuckyDraw();
  const server: Server = createServer(async (request, response) => {
    const fields = new URLSearchParams(await text(request));
    const answer = draw.answer(request.url ?? '', fields);
    const headers = { 'content-type': 'application/json; charset=utf-8', 'access-control-allow-origin': '*' };
    setTimeout(() => response.writeHead(answer ? 200 : 404, headers).end(JSON.stringify(answer)), delay * 1000);
  });
  await new Promise<void>((ready) => server.listen(port, '127.0.0.1', ready));
  return { address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`, draw, server };
}
