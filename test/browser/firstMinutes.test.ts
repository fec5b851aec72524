/** A new player's first ten minutes, with real taps and drags, and what she sees of them. */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { type GamePage, PATIENCE_MS } from '../../tools/GameBrowser';
import { HURRY } from '../../tools/shot/hurry';
import { readSign, type Sign } from '../playthrough/guideSigns';
import { playStepInBrowser, SKINCARE_STEPS, type SkincareStep, TOOL_BUTTON } from '../playthrough/skincareStrokes';
import { Onlooker, saveSights } from './Onlooker';
import { browser } from './shippedPage';

/** More signs than the tutorial has. */
const MOST_SIGNS = 40;
const WAIT = { timeout: PATIENCE_MS, polling: 20 };
/** A button rests for half a second after a tap. */
const REST = 0.6;
/** Where the tutorial leaves her: the first client sits in the makeup room. */
const ROOM = 'PanelRoom/cc_btnOk';
const FIRST_DRESS = '12015';

/** From the finished makeup to the hub: the client's answer, a photo, the reward, and what else may be offered. */
const FROM_CLIENT = [
  ROOM,
  'PanelOver/cc_buttonAdv',
  'PanelPhoto/cc_buttonOk',
  'PanelRoleLvup/cc_buttonOk',
  'PanelItemGet/cc_buttonClose',
  // After each client a princess offers a gem.
  'PanelUnlockJgz/cc_buttonClose',
  'PanelFriends/cc_buttonOk',
];
const PHONE = 'PanelPhone/cc_buttonClose';

const SKINCARE_PAY = 175;
/** The second skincare also brings her to the next level. */
const LEVEL_REWARD = 700;
/** Where the offers after a game are declined, and the new level is read. */
const BEFORE_RESULT = [
  'PanelAccompanyPartAdv/cc_buttonCancel',
  'PanelAdvDialog1/cc_buttonClose',
  'PanelRoleLvup/cc_buttonOk',
  'PanelItemGet/cc_buttonClose',
];
const RESULT = 'PanelOverCommon/cc_buttonOk';

/** She cannot read, so she does what the fingers show her, from the choice of her doll to the makeup room. */
async function followTutorial(game: GamePage, onlooker: Onlooker) {
  const next = `playtest.canTap('${ROOM}') ? { tap: '${ROOM}' } : (${readSign})(playtest)`;
  for (let count = 0; count < MOST_SIGNS; count += 1) {
    const sign = await (await game.page.waitForFunction<Sign>(next, null, WAIT)).jsonValue();
    await onlooker.look(`the sign for ${Object.values(sign)}`);
    if ('tap' in sign && sign.tap === ROOM) return;
    // The guide may have gone on while she looked.
    if ('tap' in sign) await game.tryTap(sign.tap);
    else await playStepInBrowser(game, sign.stroke as SkincareStep);
    await game.pass(REST);
  }
  throw new Error('The tutorial leads nowhere');
}

/** Presses whatever comes of these buttons, in any order, and at last the one that ends it. */
async function goOn(game: GamePage, onlooker: Onlooker, buttons: readonly string[], last: string) {
  const next = `${JSON.stringify([...buttons, last])}.find((path) => playtest.canTap(path))`;
  for (let button = ''; button !== last; ) {
    const seen = await (await game.page.waitForFunction<string>(next, null, WAIT)).jsonValue();
    await onlooker.look(`the way to ${seen}`);
    // Something may have come over it while she looked.
    if (!(await game.tryTap(seen))) continue;
    button = seen;
    await game.pass(REST);
  }
}

async function playSkincare(game: GamePage, onlooker: Onlooker) {
  // What the doll wants to play next is her own choice, so the skincare is opened by its name.
  await game.page.evaluate(`playtest.open('PanelSkincare')`);
  for (const step of SKINCARE_STEPS) {
    if (!step.startsWith('SI_')) await game.tap(TOOL_BUTTON.free);
    await playStepInBrowser(game, step);
    await onlooker.look(step);
  }
  // From her second game on, a prize or a part is offered for an ad in front of the result.
  await goOn(game, onlooker, BEFORE_RESULT, RESULT);
}

/** The shapes are played side by side, in small windows: a browser without a graphics card pays for every pixel. */
test.concurrent.each([
  [216, 384],
  [216, 470],
  [288, 384],
])('a new player at %i x %i', { timeout: 1_800_000 }, async (width, height) => {
  const game = await browser.visit(width, height, HURRY);
  const onlooker = new Onlooker(game);
  try {
    await game.quiet();
    await onlooker.look('the title');
    await game.page.evaluate('playtest.skipGreetings()');
    await game.tap('PanelSplash/cc_bg');
    await followTutorial(game, onlooker);
    await goOn(game, onlooker, FROM_CLIENT, PHONE);
    await game.tap('PanelMain/cc_buttonEntrust');
    await game.tap('PanelPhone/cc_buttonClose');
    expect((await game.state()).items[FIRST_DRESS]).toBe(1);

    const coins = (await game.state()).items[CURRENCY.coin] ?? 0;
    await playSkincare(game, onlooker);
    const after = await game.state();
    expect(after.items[CURRENCY.coin]).toBe(coins + SKINCARE_PAY + LEVEL_REWARD);
    expect(after.panels).not.toContain('PanelGuide');

    // She comes back, and finds everything as it was. Her progress is written within a second.
    await game.page.waitForTimeout(1000);
    await game.page.reload();
    await game.quiet();
    expect(await game.state()).toMatchObject({ ...after, panels: ['PanelSplash'] });
    await game.tap('PanelSplash/cc_bg');
    await game.page.waitForFunction(`playtest.canTap('PanelMain/cc_buttonEntrust')`, null, WAIT);
    await onlooker.look('the hub after a restart');
  } finally {
    await saveSights(`first-minutes-${width}x${height}`, onlooker.pictures);
  }
  await game.close();
  expect(onlooker.takeFaults()).toEqual([]);
});
