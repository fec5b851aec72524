/** What a screen needs again and again stays in memory: on a bad connection, it would come late each time. */
import type { Game } from './Game';

/** A file must not arrive this often on one screen within this many seconds. */
const TOO_OFTEN = 3;
const SECONDS = 10;

/** Reports a file that is freed and loaded again while the player stays on a screen. */
export function watchLoads({ inside: { loader, Timer }, registry: { mgrPanel } }: Game, tell: (text: string) => void) {
  const { putRes } = loader;
  const arrivals = new Map<string, number[]>();
  let screen: object | undefined;
  loader.putRes = function (this: typeof loader, url, ...file) {
    const top = mgrPanel.getDialogViewStack().at(-1);
    if (top !== screen) arrivals.clear();
    screen = top;
    const recent = (arrivals.get(url) ?? []).filter((time) => time > Timer.elapsed - SECONDS);
    arrivals.set(url, [...recent, Timer.elapsed]);
    if (recent.length + 1 === TOO_OFTEN) tell(`${url} is loaded again and again on ${top?.panelName}`);
    putRes.call(this, url, ...file);
  } as typeof putRes;
}
