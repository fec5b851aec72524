/** Whoever closes the page while she works goes on later as if nothing had happened, whatever has changed meanwhile. */
import { expect, test } from 'vitest';
import type { PanelDIYResultShow } from '../../src/features/craft/tailor/result/PanelDIYResultShow';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { enterHub } from './services';
import { BENCH, useTool } from './tailorPlay';

/** A summer dress with a cut, a colour, a print and an ornament. */
const SUMMER = { style: 15, part: '12301' };
const CUSTOMER = 3;
const PROMISED = '12302';
const RESULT = 'PanelDIYResultShow';

/** She comes back with another doll: the one who has ordered the dress. The first lessons still wait for her. */
async function comeBack(earlier: Game) {
  earlier.layAside(5);
  const game = await enterHub(earlier, 60);
  game.registry.mgrGame.contractIndex = CUSTOMER;
  game.registry.mgrGuide.skipAll(false);
  game.goTo(JUMP_PANEL.MAKE_CLOTHES, BENCH);
  return game;
}
/** Makes a dress, and returns what it has brought. */
async function sew(isOwn: boolean, isInterrupted: boolean) {
  let game = await enterHub();
  game.registry.mgrDIY.setCinemaFinished();
  game.registry.mgrMakeClothMain.rewardPartId = PROMISED;
  const rewardsData = isOwn ? null : { minReward: 50, items: [CURRENCY.coin], amounts: [200] };
  game.playtest.open(BENCH, { roleId: isOwn ? 1 : CUSTOMER, styleId: SUMMER.style, rewardsData, bFree: isOwn });
  game.waitFor(BENCH, 20);
  const canTap = (node: string) => game.playtest.canTap(`${BENCH}/${node}`);
  const waitFor = (...nodes: string[]) => game.until(() => nodes.some(canTap), 20);
  for (let hasOrnament = false; !hasOrnament; ) {
    waitFor('cc_buttonNext', 'cc_buttonSummit', 'cc_comOperation');
    game.run(1);
    if (canTap('cc_buttonSummit')) {
      game.tapAt(176, 944);
      hasOrnament = true;
    } else if (canTap('cc_buttonNext')) game.tap(`${BENCH}/cc_buttonNext`);
    else useTool(game);
    game.run(2);
    if (isInterrupted) game = await comeBack(game);
  }
  const coins = game.count(CURRENCY.coin);
  waitFor('cc_buttonSummit');
  game.tap(`${BENCH}/cc_buttonSummit`);
  game.until(() => game.find(`${RESULT}/cc_buttonMake`) !== null, 40);
  const { mgrDIY, mgrMakeClothMain, mgrGame, mgrPanel } = game.registry;
  const { context } = mgrPanel.findViewByName(RESULT) as unknown as PanelDIYResultShow;
  return {
    isForHer: context.roleId === (isOwn ? mgrGame.contractIndex : CUSTOMER),
    pay: game.count(CURRENCY.coin) - coins,
    canKeep: game.find(`${RESULT}/cc_buttonSave`) !== null,
    ornament: mgrDIY.getPartDec(SUMMER.part, true),
    promised: mgrMakeClothMain.rewardPartId,
    nextPay: mgrMakeClothMain.getCurLevelId(),
  };
}

test.each([
  ["a customer's dress", false],
  ['a dress of her own', true],
])('%s is worth the same if the page closes after each step', async (_, isOwn) => {
  const inOneGo = await sew(isOwn, false);
  const { pay, canKeep, ornament, isForHer } = inOneGo;
  expect([pay > 0, canKeep, !!ornament, isForHer]).toEqual([!isOwn, isOwn, true, true]);
  expect(await sew(isOwn, true)).toEqual(inOneGo);
});
