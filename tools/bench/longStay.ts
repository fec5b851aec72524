/** How much memory the game holds while a child stays: in a few games, and with one suit after the other. */
import { readFileSync } from 'node:fs';
import type { AnyPanel } from '../../src/start/Sample';
import { GameBrowser, type GamePage } from '../GameBrowser';
import { SMALL_WINDOW } from '../PlayedPage';
import { WATCH_DRAWING } from '../shot/drawing';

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
  /** The page's process, less that of an empty page: decoded pictures, sounds, models and the script itself. */
  readonly page: number;
}

/** The largest page of the browser, in MB, without what all pages share. Only Linux tells this. */
async function largestPage({ browser }: GameBrowser): Promise<number> {
  const session = await browser.newBrowserCDPSession();
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  await session.detach();
  const pages = processInfo.filter(({ type }) => type === 'renderer');
  const sizes = pages.map(({ id }) => /RssAnon:\s*(\d+)/.exec(readFileSync(`/proc/${id}/status`, 'utf8'))?.[1]);
  return Math.max(...sizes.map(Number)) / 1024;
}

async function enter(game: GamePage, panel: AnyPanel) {
  await game.evaluate(`playtest.enter('${panel}')`);
  await game.waitFor(`playtest.isOpen('${panel}') && playtest.isQuiet() && !playtest.isOpen('PanelGameLoading1')`);
}

export async function measureStay(): Promise<{ first: Held; most: Held; last: Held }> {
  const shown = await GameBrowser.open();
  try {
    const blank = await shown.browser.newPage();
    const empty = await largestPage(shown);
    await blank.close();
    const game = await shown.visit(SMALL_WINDOW.width, SMALL_WINDOW.height, WATCH_DRAWING);
    let most: Held = { textures: 0, page: 0 };
    const look = async (seconds = LOOK) => {
      await game.pass(seconds);
      const textures = await game.evaluate<number>('playtest.textureMegabytes');
      const held = { textures, page: (await largestPage(shown)) - empty };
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
  }
}
