/** Whoever closes the page while she works goes on later as if nothing had happened, whatever has changed meanwhile. */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../src/data/constants/collectIds';
import type { PanelDIYResultShow } from '../../src/features/craft/tailor/result/PanelDIYResultShow';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { pressUntil } from './presses';
import { enterHub } from './services';
import { BENCH, useTool } from './tailorPlay';

/** A summer dress with a cut, a colour, a print and an ornament. */
const SUMMER = { style: 15, part: '12301' };
const CUSTOMER = 14;
const RESULT = 'PanelDIYResultShow';

/** What the player was collecting when the dress was ordered, and what is offered for it. */
const PROMISES: Readonly<Record<string, [collect: (game: Game) => void, offer: PanelName]>> = {
  'a chip': [({ registry }) => registry.mgrCollect.setCollectRoleIdx(ROLEIDX_NAME_MAP.RQ), 'PanelCollectOverRole'],
  'a part': [
    ({ registry, inside }) => {
      registry.mgrCollect.setCollectSuitId(SUITID_NAME_MAP.WDRQ);
      registry.mgrMakeClothMain.rewardPartId = inside.drawSuitPart();
    },
    'PanelAccompanyPartAdv',
  ],
};
const OFFERS: readonly PanelName[] = ['PanelPetChipGetPYQ', ...Object.values(PROMISES).map(([, offer]) => offer)];

/** She comes back with another doll: the one who has ordered the dress. The first lessons still wait for her. */
async function comeBack(earlier: Game) {
  earlier.layAside(5);
  const game = await enterHub(earlier, 60);
  game.registry.mgrGame.contractIndex = CUSTOMER;
  game.playtest.allowGuides();
  game.goTo(JUMP_PANEL.MAKE_CLOTHES, BENCH);
  return game;
}
/** Makes a dress, and returns what it has brought. */
async function sew(isOwn: boolean, collect: (game: Game) => void, isInterrupted: boolean) {
  let game = await enterHub();
  game.registry.mgrDIY.setCinemaFinished();
  collect(game);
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
  const { mgrDIY, mgrMakeClothMain, mgrGame } = game.registry;
  const { context } = game.view<PanelDIYResultShow>(RESULT);
  const result = {
    isForHer: context.roleId === (isOwn ? mgrGame.contractIndex : CUSTOMER),
    pay: game.count(CURRENCY.coin) - coins,
    canKeep: game.find(`${RESULT}/cc_buttonSave`) !== null,
    ornament: mgrDIY.getPartDec(SUMMER.part, true),
    nextPay: mgrMakeClothMain.getCurLevelId(),
  };
  const offered = () => OFFERS.find((panel) => game.panels.includes(panel));
  const notices = ['PanelDIYPartUnlockDesc/cc_buttonOk', 'PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose'];
  pressUntil(game, () => offered() !== undefined, notices);
  return { ...result, offer: offered() };
}

test.each([
  ["a customer's dress", 'a chip', false],
  ["a customer's dress", 'a part', false],
  ['a dress of her own', 'a chip', true],
])('%s brings the same, and %s, if the page closes after each step', async (_, promise, isOwn) => {
  const [collect, promised] = PROMISES[promise]!;
  const inOneGo = await sew(isOwn, collect, false);
  const { pay, canKeep, ornament, isForHer, offer } = inOneGo;
  expect([pay > 0, canKeep, !!ornament, isForHer, offer]).toEqual([!isOwn, isOwn, true, true, promised]);
  expect(await sew(isOwn, collect, true)).toEqual(inOneGo);
});
