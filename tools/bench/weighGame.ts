/** What the published game loads, keeps in memory and draws. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import type { AnyPanel } from '../../src/start/Sample';
import { openBrowser } from '../browser';
import { buildPage } from '../buildPage';
import { GamePage } from '../GameBrowser';
import { PATIENCE_MS, SMALL_WINDOW } from '../PlayedPage';
import { serveFolders } from '../serveFolders';
import { drawAndCount, WATCH_DRAWING } from '../shot/drawing';
import { loadedUntil, slowDown } from './loading';

/** The busiest screens of all features, in the order of the tour. */
const TOUR: readonly AnyPanel[] = [
  'PanelSkincare',
  'PanelRank',
  'PanelCollectMain',
  'PanelCollectRoleEmaki',
  'PanelCollectPetDetail',
  'PanelSuitType',
  'PanelOutside',
  'PanelInside',
  'PanelMangHe',
  'PanelDIYOperationMain',
  'PanelManicure',
  'PanelMakeBabyMain',
  'PanelSkatingSuit',
  'PanelFashionSkating',
  'PanelFashionSkating2ndPhase',
  'PanelFashionShow',
  'PanelFashionShow3',
  'PanelFashionShow4',
  'PanelSummerParkour',
  'PanelShoeSelect',
  'PanelDancePreview',
  'PanelPvp',
  'PanelSzz',
  'PanelDressUpRoomMain',
  'PanelZhenZhenLife',
  'PanelStory',
  'PanelRoleTestPreview',
  'PanelConstellationTest',
  'PanelPowerTest',
  'PanelCpTest',
  'PanelCardDealOperation',
  'PanelRoleHouse',
  'PanelRoleHouseStage',
  'PanelCanteen',
  'PanelCourseMusic',
  'PanelDouFuGame',
  'PanelClassQueenMain',
  'PanelAnsweringGameStage',
  'PanelSelectPartGameStage',
  'PanelMakeGreetingCard',
];
const WAIT = { polling: 100 };
/** How many seconds each screen is watched. */
const LOOK = 2;
/** After this many seconds the hub has freed what the last game left behind. */
const MAKING_ROOM = 1;

const GO_HOME = 'playtest.stayAWhile(); playtest.goHome()';
/** Dialogs that the game has opened over its screen, such as the one for a found item, stay open over the hub. */
const CLOSE_DIALOGS = `playtest.closeAllBut('PanelMain')`;
/** Whether a screen is open, and the curtain has gone. */
const isThere = (screen: AnyPanel) =>
  `playtest.isQuiet() && playtest.isOpen('${screen}') && !playtest.isOpen('PanelGameLoading1')`;

/** The maximum of any screen, and the name of that screen. */
export type Most = readonly [figure: number, screen: string];

class ShippedGame {
  constructor(
    private readonly folder: string,
    private readonly address: string,
    private readonly browser: Browser,
  ) {}

  async visit(isSlow: boolean): Promise<GamePage> {
    const page = await this.browser.newPage({ viewport: SMALL_WINDOW });
    page.setDefaultTimeout(PATIENCE_MS);
    if (isSlow) await slowDown(page);
    else await page.addInitScript(WATCH_DRAWING);
    await page.goto(this.address);
    return new GamePage(page);
  }

  loadedUntil({ page }: GamePage, isSo: string): Promise<number> {
    return loadedUntil(page, this.folder, isSo);
  }
}

async function weighStart(shipped: ShippedGame) {
  const newPlayer = await shipped.visit(true);
  const title = await shipped.loadedUntil(newPlayer, `globalThis.playtest?.find('PanelSplash')`);
  await newPlayer.tap('PanelSplash/cc_bg');
  const button = `playtest.find('PanelContractInit/cc_buttonOk')`;
  const contract = await shipped.loadedUntil(newPlayer, `${button}?.scaleX > 0.5`);
  await newPlayer.page.close();

  const game = await shipped.visit(true);
  await game.enterHub();
  await game.quiet();
  const hub = await shipped.loadedUntil(game, 'true');
  const texturesInHub = await game.page.evaluate<number>('playtest.textureMegabytes');
  await game.page.close();
  return { title, contract, hub, texturesInHub };
}

/**
 * Enters every screen of the tour behind the curtain, and goes home again. The hub frees memory before the next one.
 */
async function goRound({ page }: GamePage) {
  const most = { drawCalls: [0, ''] as Most, triangles: [0, ''] as Most, textures: [0, ''] as Most };
  for (const screen of TOUR) {
    await page.evaluate(`drawing.isShown = false; playtest.enter('${screen}')`);
    await page.waitForFunction(`${isThere(screen)} && playtest.isComplete('${screen}')`, null, WAIT);
    await page.waitForTimeout(LOOK * 1000);
    const textures = await page.evaluate<number>('playtest.textureMegabytes');
    const weights = { ...(await drawAndCount(page)), textures };
    for (const key of ['drawCalls', 'triangles', 'textures'] as const) {
      if (weights[key] > most[key][0]) most[key] = [weights[key], screen];
    }
    await page.evaluate(GO_HOME);
    await page.waitForFunction(`${isThere('PanelMain')} && !playtest.isOpen('${screen}')`, null, WAIT);
    await page.evaluate(CLOSE_DIALOGS);
    await page.waitForTimeout(MAKING_ROOM * 1000);
  }
  const heap = await page.evaluate<number>('gc(), performance.memory.usedJSHeapSize');
  return { most, heap, textures: await page.evaluate<number>('playtest.textureMegabytes') };
}

export async function weighGame() {
  const folder = mkdtempSync(join(tmpdir(), 'page-'));
  await buildPage(folder, 'test');
  const { address, server } = await serveFolders(folder);
  const browser = await openBrowser('--enable-precise-memory-info', '--js-flags=--expose-gc');
  try {
    const shipped = new ShippedGame(folder, address, browser);
    const start = await weighStart(shipped);
    const game = await shipped.visit(false);
    await game.enterHub();
    const first = await goRound(game);
    const second = await goRound(game);
    const growth = { heap: second.heap / first.heap, textures: second.textures / first.textures };
    return { ...start, ...first.most, growth };
  } finally {
    await browser.close();
    server.close();
    rmSync(folder, { recursive: true });
  }
}
