/** The runway: a character is chosen or lent, two of them walk, the judges decide, and the duel pays the winner. */
import { expect, test } from 'vitest';
import type { ContractIdx } from '../../src/contracts/rows';
import { DAY } from '../../src/core/tools/seconds';
import { SUITID_NAME_MAP } from '../../src/data/constants/collectIds';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import type { Game } from './Game';
import { dollsBehind } from './hiddenShoes';
import { press, pressTwice, turnBack } from './presses';
import { enterHub, offerAds, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const ENTRY = 'PanelFashionShowMain';
const DUEL = 'PanelFashionShow';
const CHIPS = ['ltwj_chip', 'gongzhukecen_chip', 'yikefu_chip'];
/** At first nobody has a contract with this character. */
const QUEEN = 20;

function goToEntry(game: Game) {
  game.tap('PanelMain/cc_buttonFashionShow');
  game.waitFor(ENTRY, 20);
}
/** From the entrance to the first round. */
function enterDuel(game: Game) {
  tapTwice(game, `${ENTRY}/cc_buttonBegin`);
  game.waitFor('PanelFashionShowTransition', 20);
  game.waitFor(DUEL, 30);
}
/** Chooses in each round what the theme says, or what fits it worst. */
function walk(game: Game, isBest: boolean) {
  const { db } = game.registry;
  const stages = Object.values(db.get_fashion_show_stage_db_map());
  const stage = stages.find(({ title }) => title === game.textOf(`${DUEL}/cc_labelStageTitle`))!;
  for (const round of [1, 2, 3, 4, 5] as const) {
    const best = stage[`partIds${round}`].indexOf(stage[`bestPartId${round}`]);
    pressTwice(game, `${DUEL}/cc_buttonItem${isBest ? best + 1 : 1}`);
    game.run(4.7);
  }
}

/** Scrolls to characters whom the player does not have, and asks for one. */
function askForStranger(game: Game) {
  game.tap(`${ENTRY}/cc_buttonChangeRole`);
  game.run(1);
  const list = game.find(`${ENTRY}/cc_scrollView`)!;
  const { x, y } = game.placeOf(list)!;
  for (let swipes = 0; swipes < 3; swipes++) {
    game.swipe({ x, y: y + 120 }, { x, y: y - 120 });
    game.run(1);
  }
  game.tapAt(x - 60, y);
}
/** The ad for her ends only with `channel.endAd()`. */
async function askForLateStranger() {
  const channel = handInTestChannel();
  const game = await enterHub();
  offerAds(game, 'fashion_show_trial_role');
  goToEntry(game);
  channel.answer('/c/openAdv', () => null);
  askForStranger(game);
  return { game, channel };
}

test('a lent character walks, wins, and gives a chip; on the next show she is gone again', async () => {
  const game = await enterHub();
  offerAds(game, 'fashion_show_trial_role');
  goToEntry(game);

  askForStranger(game);
  game.run(3);
  expect(game.registry.mgrFashionShow.trialedRoleIdxes).toHaveLength(1);
  game.tap(`${ENTRY}/cc_buttonSure`);
  game.run(1);

  enterDuel(game);
  expect(game.registry.mgrFashionShow.trialedRoleIdxes).toEqual([]);
  walk(game, true);
  expect(Number(game.textOf(`${DUEL}/cc_labelMyScore`))).toBeGreaterThanOrEqual(6 * 15);
  game.waitFor('PanelCollectOverRole', 40);
  // A finger shows the way out when nothing else is left to do.
  const wayOut = game.find(`${DUEL}/cc_buttonClose`)!;
  const isPointedOut = () => wayOut.children.some((node) => node instanceof game.inside.GuideFinger);
  expect(isPointedOut()).toBe(false);
  game.playtest.close('PanelCollectOverRole');
  game.run(1);
  expect([isPointedOut(), dollsBehind(game, DUEL)]).toEqual([true, 0]);
  game.tap(`${DUEL}/cc_buttonClose`);
  press(game, `${ENTRY}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);
});

test('what her rival wears before the show is still there when it opens', async () => {
  const game = await enterHub();
  const { db, mgrGame } = game.registry;
  goToEntry(game);
  tapTwice(game, `${ENTRY}/cc_buttonBegin`);
  game.waitFor('PanelFashionShowTransition', 20);
  const { context } = game.view<{ context: { enemyRoleIdx: ContractIdx } }>('PanelFashionShowTransition');
  const worn = Object.values(mgrGame.lookOf(context.enemyRoleIdx)).flatMap((id) => id ?? []);
  const models = worn.flatMap((id) => db.get_item_db(id)?.viewList ?? []);
  const files = models.flatMap((id) => db.get_model_db(id)?.resPath ?? []);
  const areThere = () => files.every(game.isLoaded);
  expect([files.length > 2, areThere()]).toEqual([true, true]);
  game.until(() => !areThere() || game.panels.includes(DUEL), 30);
  expect(areThere()).toBe(true);
});

test.each([DUEL, 'PanelFashionShow3'] as const)('%s opens with the pictures of all its rounds', async (show) => {
  const game = await enterHub();
  const { db } = game.registry;
  game.openSample(show);
  game.waitFor(show, 30);
  const { rounds = [], roundPartIds = [] } = game.view<{
    rounds?: readonly { readonly units: readonly string[] }[];
    roundPartIds?: readonly (readonly string[])[];
  }>(show);
  const units = rounds.flatMap((round) => round.units);
  const icons = [
    ...units.map((id) => db.get_fashion_show_part_unit_mapping_db(id)!.icon),
    ...roundPartIds.flat().map((id) => db.get_item_db(id)!.icon),
  ];
  expect(icons.length).toBeGreaterThan(3);
  expect(icons.filter((icon) => !icon || !game.isLoaded(icon))).toEqual([]);
});

test('a lent character is still there when her show does not come', async () => {
  const game = await enterHub();
  offerAds(game, 'fashion_show_trial_role');
  goToEntry(game);
  askForStranger(game);
  game.run(3);
  press(game, `${ENTRY}/cc_buttonSure`, `${ENTRY}/cc_buttonBegin`);
  game.waitFor('PanelFashionShowTransition', 20);
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  turnBack(game);
  game.setConnection(() => ({}));
  game.waitFor(ENTRY, 20);
  expect(game.panels.at(-1)).toBe(ENTRY);
  press(game, `${ENTRY}/cc_buttonBegin`);
  game.waitFor(DUEL, 40);
  const duel = game.view<{ context: { myRoleIdx: number } }>(DUEL);
  expect(duel.context.myRoleIdx).not.toBe(game.registry.mgrGame.contractIndex);
  expect(game.registry.mgrFashionShow.trialedRoleIdxes).toEqual([]);
});

test('a character whose ad ends after another one has begun to walk waits for the next show', async () => {
  const { game, channel } = await askForLateStranger();
  press(game, `${ENTRY}/cc_buttonCancel`, `${ENTRY}/cc_buttonBegin`);
  game.waitFor('PanelFashionShowTransition', 20);
  channel.endAd();
  game.waitFor(DUEL, 40);
  expect(game.registry.mgrFashionShow.trialedRoleIdxes).toHaveLength(1);
});

test('the show waits while the player looks at who can be won there', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonFashionShow');
  press(game, `${ENTRY}/cc_buttonBegin`);
  game.run(0.3);
  game.tap(`${ENTRY}/cc_buttonLtwjContract`);
  game.run(4);
  expect(game.panels.at(-1)).toBe('PanelCollectOverRole');
  game.tap('PanelCollectOverRole/cc_buttonClose');
  game.waitFor(DUEL, 40);
});

test('a character whose ad ends late waits for the next show', async () => {
  const { game, channel } = await askForLateStranger();
  game.tap(`${ENTRY}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);
  channel.endAd();
  game.goTo(JUMP_PANEL.FASHION_SHOW, ENTRY);
  expect(game.registry.mgrFashionShow.trialedRoleIdxes).toHaveLength(1);
});

test('a character whose ad ends after the list has closed does not walk unseen', async () => {
  const { game, channel } = await askForLateStranger();
  press(game, `${ENTRY}/cc_buttonCancel`);
  channel.endAd();
  press(game, `${ENTRY}/cc_buttonBegin`);
  game.waitFor(DUEL, 40);
  const duel = game.view<{ context: { myRoleIdx: number } }>(DUEL);
  expect(duel.context.myRoleIdx).toBe(game.registry.mgrGame.contractIndex);
});

const giveChips = (game: Game) => {
  for (const chip of CHIPS) game.give(chip, 6);
};
test.each([
  ['has all chips', giveChips],
  [
    'has just got the last chip of the queen',
    (game: Game) => {
      giveChips(game);
      game.registry.mgrCollect.setCollectRoleIdx(QUEEN);
    },
  ],
  ["wants the queen's suit", (game: Game) => game.registry.mgrCollect.setCollectSuitId(SUITID_NAME_MAP.YKF)],
])('a player who %s gets a gift without an ad, even after a lost duel, and keeps it', async (_, prepare) => {
  const game = await enterHub();
  offerAds(game);
  prepare(game);
  game.goTo(JUMP_PANEL.FASHION_SHOW, ENTRY);
  enterDuel(game);
  const purse = () => game.count(CURRENCY.diamond) * 1000 + game.count(CURRENCY.coin);
  const before = purse();
  walk(game, false);
  game.waitFor('PanelItemGet', 40);
  const after = purse();
  expect(after).toBeGreaterThan(before);
  game.run(10);
  expect(purse()).toBe(after);

  const chips = game.count('yikefu_chip');
  const nextDay = await enterHub(game, DAY);
  expect(nextDay.count('yikefu_chip')).toBe(chips);
});

test('the new-year show has two free runs a day, and an ad gives three more', async () => {
  const game = await enterHub();
  const { mgrFashionShow3 } = game.registry;
  offerAds(game, 'fashion_show3_count_get');
  mgrFashionShow3.fashionShow3Count = 0;
  game.goTo(JUMP_PANEL.FASHION_SHOW3, 'PanelFashionShow3Main');
  game.tap('PanelFashionShow3Main/cc_buttonAddAd');
  game.run(2);
  expect(mgrFashionShow3.fashionShow3Count).toBe(3);
  const sameDay = await enterHub(game, 60);
  expect(sameDay.registry.mgrFashionShow3.fashionShow3Count).toBe(3);
  const nextDay = await enterHub(sameDay, DAY);
  expect(nextDay.registry.mgrFashionShow3.fashionShow3Count).toBe(5);
});

test('the result offers the missing chip of the queen, once', async () => {
  const game = await enterHub();
  offerAds(game, 'get_fashion_show_result_reward');
  game.give('yikefu_chip', 5);
  game.openSample('PanelFashionShowResult');
  game.run(1);
  tapTwice(game, 'PanelFashionShowResult/cc_buttonAdv');
  game.waitFor('PanelClassRoleGetYiKeFu', 20);
  expect(game.count('yikefu_chip')).toBe(6);
  expect(game.registry.mgrGame.isContractUnlock(QUEEN)).toBe(true);
});

wildTaps(ENTRY);
wildTaps('PanelFashionShow3Main');
wildTaps('PanelFashionShow4Main');
wildTaps(DUEL);
wildTaps('PanelFashionShowResult');
