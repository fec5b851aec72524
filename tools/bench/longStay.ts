/** How much memory the game holds while a child stays: in a few games, and with one suit after the other. */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { AnyPanel } from '../../src/start/Sample';
import { buildPage } from '../buildPage';
import { GameBrowser } from '../GameBrowser';
import type { PlayedPage } from '../PlayedPage';
import { WATCH_DRAWING } from '../shot/drawing';
import { UnwatchedPage } from './UnwatchedPage';

/** Those that need the most. */
const GAMES: readonly AnyPanel[] = ['PanelRoom', 'PanelDIYOperationMain', 'PanelFashionShow4', 'PanelSuitDetail'];
const SUITS = 30;
const NEXT_SUIT = 'PanelSuitDetail/cc_buttonNext1';
/** How many seconds each thing is looked at. */
const LOOK = 2;
/** After this many seconds the hub has freed what the games left behind. */
const REST = 15;

/** What the game holds at a moment, in MB. */
interface Held {
  readonly textures: number;
  /** The page's process, without what an empty page needs: decoded pictures, sounds, models and the script itself. */
  readonly page: number;
}

/** The pages of the browser, in MB, the smallest first. Only Linux tells this. */
async function sizesOfPages({ browser }: GameBrowser): Promise<readonly number[]> {
  const session = await browser.newBrowserCDPSession();
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  await session.detach();
  const pages = processInfo.filter(({ type }) => type === 'renderer');
  const sizes = pages.map(({ id }) => /RssAnon:\s*(\d+)/.exec(readFileSync(`/proc/${id}/status`, 'utf8'))?.[1]);
  return sizes.map((size) => Number(size) / 1024).sort((one, other) => one - other);
}

async function enter(game: PlayedPage, panel: AnyPanel) {
  await game.evaluate(`playtest.enter('${panel}')`);
  await game.waitFor(`playtest.isOpen('${panel}') && playtest.isQuiet() && !playtest.isOpen('PanelGameLoading1')`);
}

export async function measureStay(): Promise<{ first: Held; most: Held; last: Held }> {
  const folder = mkdtempSync(join(tmpdir(), 'page-'));
  await buildPage(folder, 'test');
  const shown = await GameBrowser.show(folder);
  try {
    const game = await UnwatchedPage.open(shown, WATCH_DRAWING);
    let most: Held = { textures: 0, page: 0 };
    const look = async (seconds = LOOK) => {
      await game.pass(seconds);
      // A phone with little memory does this by itself.
      await game.send('HeapProfiler.collectGarbage');
      const sizes = await sizesOfPages(shown);
      const textures = await game.evaluate<number>('playtest.textureMegabytes');
      const held = { textures, page: sizes.at(-1)! - sizes[0]! };
      if (held.textures + held.page > most.textures + most.page) most = held;
      return held;
    };
    await game.enterHub();
    await game.quiet();
    const first = await look();
    for (const panel of GAMES) {
      await enter(game, panel);
      await look();
    }
    for (let suit = 0; suit < SUITS; suit++) {
      await game.tap(NEXT_SUIT);
      await look();
    }
    await game.evaluate('playtest.goHome()');
    await game.waitFor(`playtest.isOpen('PanelMain') && playtest.isQuiet()`);
    return { first, most, last: await look(REST) };
  } finally {
    await shown.close();
    rmSync(folder, { recursive: true });
  }
}
