/** How long the page keeps a new player waiting at a time, from the opened page to the first client. */
import { followTutorial } from '../../test/browser/followTutorial';
import { GameBrowser, GamePage } from '../GameBrowser';
import { SMALL_WINDOW } from '../PlayedPage';

/** A task of this many ms or more is long: the game skips frames during it. */
const LONG = 50;
const CATEGORIES = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];
/** The page's script has run by then. */
const MARK_START = `addEventListener('DOMContentLoaded', () => performance.mark('started'))`;
const MARK_HUB = `playtest.isOpen('PanelMain') && performance.mark('hub') && null`;

/**
 * An event of the browser's own record. Its times are in microseconds; `tdur` counts only the time in which the CPU
 * worked.
 */
interface TraceEvent {
  readonly name: string;
  readonly ts: number;
  readonly tid: number;
  readonly tdur?: number;
}

/** In ms of CPU time, so that other work on the machine hardly matters. */
export async function measureTasks() {
  const shown = await GameBrowser.open();
  const { browser } = shown;
  try {
    const page = await browser.newPage({ viewport: SMALL_WINDOW });
    await page.addInitScript(MARK_START);
    await browser.startTracing(page, { categories: CATEGORIES });
    await page.goto(shown.address);
    const game = new GamePage(page);
    await game.quiet();
    await page.evaluate('playtest.skipGreetings()');
    await game.tap('PanelSplash/cc_bg');
    await followTutorial(game, () => page.evaluate(MARK_HUB));
    const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
    const started = traceEvents.find(({ name }) => name === 'started')!;
    const hub = traceEvents.find(({ name }) => name === 'hub')!;
    const tasks = traceEvents.filter(({ name, tid }) => name === 'RunTask' && tid === started.tid);
    const between = (from: number, to: number) =>
      tasks.filter(({ ts }) => ts >= from && ts < to).map(({ tdur = 0 }) => tdur / 1000);
    return {
      count: between(0, hub.ts).filter((ms) => ms >= LONG).length,
      longest: Math.max(...between(started.ts, hub.ts)),
      longestInPlay: Math.max(...between(hub.ts, Infinity)),
    };
  } finally {
    await shown.close();
  }
}
