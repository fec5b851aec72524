import { createServer } from 'node:http';
import { text } from 'node:stream/consumers';
import { listen } from '../port';
import { LuckyDraw } from './LuckyDraw';

/** The promotion with the wheel's poster. */
const POSTER = 15;
const listWith = (value: number) => [...new Array<number>(POSTER).fill(0), value].join(';');
/** These online parameters open the poster on the hub, at most once in ten minutes. */
const DOOR = {
  alert_hud_prompt_list_v2: `${POSTER}`,
  alert_hud_prompt_ratios_v2: listWith(100),
  alert_hud_prompt_cds_v2: listWith(600),
};

interface Options {
  /** If missing, a free port is chosen. */
  readonly port?: number;
  /** How many seconds each answer is delayed. */
  readonly delay?: number;
  /** With the settings the wheel's poster opens by itself. */
  readonly hasPoster?: boolean;
}

/**
 * Serves a lucky draw on this machine only. Nothing that players send is printed. A game that is built or started with
 * `settings` as `VITE_SDK_SETTINGS` uses it.
 */
export async function serveLuckyDraw({ port = 0, delay = 0, hasPoster = false }: Options = {}) {
  const draw = new LuckyDraw();
  const server = createServer(async (request, response) => {
    const fields = new URLSearchParams(await text(request));
    const answer = draw.answer(request.url ?? '', fields);
    const headers = { 'content-type': 'application/json; charset=utf-8', 'access-control-allow-origin': '*' };
    setTimeout(() => response.writeHead(answer ? 200 : 404, headers).end(JSON.stringify(answer)), delay * 1000);
  });
  const address = await listen(server, port);
  const settings = JSON.stringify({
    s_lucky_draw_url: address,
    s_sdk_web_app_id: 'test',
    t_sdk_cop_default_cop: hasPoster ? DOOR : {},
  });
  const close = () => {
    server.close();
    server.closeAllConnections();
  };
  return { address, settings, draw, close };
}
