/** Takes the picture of one panel, and measures its weight. */
import type { GameBrowser, GamePage } from '../GameBrowser';
import { drawAndCount, WATCH_DRAWING } from './drawing';
import { findFaintTexts } from './faintTexts';
import type { Shot } from './sheet';

export type Screen = readonly [width: number, height: number];

const BANNER_BUTTON = 'b_show_adv_btn_to_banner';

export const TITLE = 'PanelSplash';
/** How long dialogs take to pop up. */
const POP_UP_MS = 600;
const MEGABYTE = 2 ** 20;

/** Every panel gets a new game, so that neither its picture nor its weight depends on the panels before it. */
export async function takeShot(
  browser: GameBrowser,
  panel: string,
  [width, height]: Screen,
  parameters: readonly string[],
): Promise<Shot> {
  const game = await browser.visit(width, height, WATCH_DRAWING);
  const { page } = game;
  const errors: string[] = [];
  /** Even a panel with errors is worth a picture. */
  const noteFailure = (error: unknown) => errors.push(String(error));
  try {
    await game.quiet().catch(noteFailure);
    if (panel !== TITLE) await enterHub(game).catch(noteFailure);

    let loadedBytes = 0;
    page.on('response', (response) => {
      loadedBytes += Number(response.headers()['content-length'] ?? 0);
    });
    await page.evaluate(`playtest.switchOn(...${JSON.stringify(parameters)})`);
    await show(game, panel).catch(noteFailure);
    // The button is visible only while the banner is there.
    if (parameters.includes(BANNER_BUTTON)) await page.evaluate(`playtest.open('PanelNativeBanner')`);
    await game.quiet().catch(noteFailure);

    const path = `shots/${panel}-${width}x${height}.png`;
    const drawing = await drawAndCount(page);
    await page.screenshot({ path });
    const isGone = await page.evaluate<boolean>(`!playtest.isOpen('${panel}')`);
    const textures = await page.evaluate<number>('playtest.textureMegabytes');
    const weight = { ...drawing, textures, loaded: loadedBytes / MEGABYTE };
    const faintTexts = await findFaintTexts(page, panel);
    return { panel, path, weight, isGone, faintTexts, errors: [...errors, ...game.errors.take()] };
  } finally {
    await page.close();
  }
}

async function enterHub(game: GamePage) {
  await game.enterHub();
  await game.quiet();
}

async function show(game: GamePage, panel: string) {
  const { page } = game;
  await page.evaluate(`playtest.isOpen('${panel}') || playtest.open('${panel}')`);
  await game.quiet();
  await page.waitForFunction(`playtest.isComplete('${panel}')`, null, { polling: 100 });
  await page.evaluate(`playtest.uncover('${panel}')`);
  await page.waitForTimeout(POP_UP_MS);
}
