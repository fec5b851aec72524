/** What a screen needs again and again stays in memory: on a bad connection, it would come late each time. */
import type { Game } from './Game';

/**
 * A file must not arrive this often within this many seconds, while no screen opens or closes. When memory is short, a
 * small picture may come anew every few seconds.
 */
const TOO_OFTEN = 6;
const SECONDS = 10;

/** Reports a file that is freed and loaded again while the player stays on a screen. */
export function watchLoads({ inside, registry: { mgrPanel } }: Game, tell: (text: string) => void) {
  const { loader, MsgHandler, Timer } = inside;
  const { putRes } = loader;
  const arrivals = new Map<string, number[]>();
  new MsgHandler().registerMsg({ PANEL_STACK_CHANGED: () => arrivals.clear() });
  loader.putRes = function (this: typeof loader, url, type, file) {
    const recent = (arrivals.get(url) ?? []).filter((time) => time > Timer.elapsed - SECONDS);
    // Sounds are never freed, but without a connection each attempt to play one brings a silent one.
    if (type !== 'sound') arrivals.set(url, [...recent, Timer.elapsed]);
    if (recent.length + 1 === TOO_OFTEN) {
      tell(`${url} is loaded again and again on ${mgrPanel.getDialogViewStack().at(-1)?.panelName}`);
    }
    putRes.call(this, url, type, file);
  } as typeof putRes;
}
