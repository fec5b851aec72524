/** A player with a laptop has a mouse or a trackpad, and a window that is much wider than the game. */
import type { CDPSession } from 'playwright-core';
import { beforeAll, beforeEach, expect, test } from 'vitest';
import type { XY } from '../../src/platform/math';
import type { GamePage } from '../../tools/GameBrowser';
import { browser } from './shippedPage';

const WINDOW = { width: 1366, height: 657 };
/** Beside the game. */
const OUTSIDE = 1200;

const SCORE = 'PanelClassTeacherChangeScore';
const KNOB = `${SCORE}/cc_nodeSlidingBlock`;
const LIST = 'PanelHotActivity/cc_scrollView';

let game: GamePage;
let devices: CDPSession;

beforeAll(async () => {
  game = await browser.visit(WINDOW.width, WINDOW.height);
  devices = await game.page.context().newCDPSession(game.page);
  await game.enterHub();
});
beforeEach(() => game.evaluate(`playtest.closeAllBut('PanelMain')`));

const where = (path: string) => game.evaluate<XY>(`playtest.where('${path}')`);

/** Opens the screen with a knob on a bar, and presses the knob. */
async function holdKnob() {
  await game.evaluate(`playtest.open('${SCORE}')`);
  const { x, y } = await game.waitFor<XY>(`playtest.whereToTap('${KNOB}')`);
  await game.moveTo(x, y);
  await game.press();
  await game.pass(0.1);
  const moveTo = async (nextX: number) => {
    await game.moveTo(nextX, y);
    await game.pass(0.1);
    return (await where(KNOB)).x;
  };
  return { x, y, moveTo };
}

test('what she holds stays in her hand beyond the edge of the game, until she lets go', async () => {
  const { x, moveTo } = await holdKnob();
  const end = await moveTo(OUTSIDE);
  expect(end).toBeGreaterThan(x);
  expect(await moveTo(x)).toBeCloseTo(x);
  await moveTo(OUTSIDE);
  await game.release();
  expect(await moveTo(x)).toBe(end);
});

test('who comes back without a pressed button holds nothing', async () => {
  const { x, y, moveTo } = await holdKnob();
  const end = await moveTo(OUTSIDE);
  // The button was lifted in another window.
  await devices.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x, y, buttons: 0 });
  await game.pass(0.1);
  expect((await where(KNOB)).x).toBe(end);
  await game.release();
});

test('nothing sticks to the mouse after both of its buttons were pressed', async () => {
  const { x, moveTo } = await holdKnob();
  await game.page.mouse.down({ button: 'right' });
  await game.release();
  await game.page.mouse.up({ button: 'right' });
  expect(await moveTo(x - 50)).toBeCloseTo(x);
});

test('a list follows the wheel', async () => {
  await game.evaluate(`playtest.open('PanelHotActivity')`);
  const { x, y } = await game.waitFor<XY>(`playtest.canTap('${LIST}') && playtest.where('${LIST}')`);
  await game.moveTo(x, y);
  await game.page.mouse.wheel(0, 100);
  await game.pass(1);
  // The game has more pixels than the window.
  expect(await game.evaluate(`playtest.find('${LIST}').children[0].y`)).toBeCloseTo((-100 * 1024) / WINDOW.height);
});

test('two fingers on a trackpad do not magnify the page, but bring a magnified one back', async () => {
  const pinch = async (scaleFactor: number) => {
    const gesture = { x: 200, y: 200, scaleFactor, gestureSourceType: 'mouse' } as const;
    await devices.send('Input.synthesizePinchGesture', gesture);
    return game.evaluate('visualViewport.scale');
  };
  expect(await pinch(2)).toBe(1);
  await devices.send('Emulation.setPageScaleFactor', { pageScaleFactor: 2 });
  expect(await pinch(0.2)).toBe(1);
});

test('the mouse shows a hand over buttons, and only there', async () => {
  const cursorAt = async ({ x, y }: XY) => {
    await game.moveTo(x, y);
    await game.pass(0.1);
    return game.evaluate(`getComputedStyle(document.querySelector('canvas')).cursor`);
  };
  expect(await cursorAt(await where('PanelMain/cc_buttonEntrust'))).toBe('pointer');
  expect(await cursorAt({ x: WINDOW.width / 2, y: WINDOW.height / 2 })).toBe('auto');
});

test("the browser's tab has an icon", async () => {
  const icon = `fetch(document.querySelector('[rel=icon]').href).then(({ headers }) => headers.get('content-type'))`;
  expect(await game.evaluate(icon)).toBe('image/png');
});
