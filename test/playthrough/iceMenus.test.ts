/** The screens around the runs on the ice. */
import { expect, test } from 'vitest';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import { SUITID_NAME_MAP } from '../../src/data/constants/collectIds';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards, enterHub } from './services';
import { CLOCK, skate } from './skatingPlay';
import { wildTaps } from './wildTaps';

async function openIce(earlier?: Game) {
  const game = await enterHub(earlier, 60);
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SKATING_2ND_PHASE);
  game.waitToTap('PanelSkatingPreview/cc_buttonStage1stPhase');
  return game;
}

test('from the preview to a won stage, its place in the list, and a part for diamonds', async () => {
  const game = await openIce();
  game.give(CURRENCY.diamond, 1000);
  game.tap('PanelSkatingPreview/cc_buttonStage1stPhase');
  press(game, 'PanelSkatingStage/cc_spriteGo');
  game.waitToTap('PanelSkatingSuit/cc_buttonSure', 10);
  game.tapAtOnce('PanelSkatingSuit/cc_buttonSure', 'PanelSkatingSuit/cc_buttonSure');
  game.waitFor(CLOCK, 20);
  const coins = game.count(CURRENCY.coin);
  skate(game, CLOCK);

  game.waitFor('PanelHonorRank', 30);
  expect(game.find('PanelHonorRank/cc_nodeMyRank')).not.toBeNull();
  game.tap('PanelHonorRank/cc_buttonSure');
  game.run(3);
  clearRewards(game);
  expect(game.count(CURRENCY.coin)).toBeGreaterThan(coins);
  const best = game.registry.mgrSkating.getStageData(1);

  const again = await openIce(game);
  expect([again.registry.mgrSkating.getStageData(1), again.count(CURRENCY.coin)]).toEqual([
    best,
    game.count(CURRENCY.coin),
  ]);
});

test('the list of a suit promises a prize for skating only if a run gives some of its parts', async () => {
  const game = await openIce();
  const { mgrSuit } = game.registry;
  for (const suit of ['ZSY', 'CGZ'] as const) {
    press(game, `PanelSkatingPreview/cc_buttonSuit${suit}`);
    game.waitFor('PanelSkatingChallengeReward');
    const isPromised = game.textOf('PanelSkatingChallengeReward/cc_labelDesc').includes('完成滑冰挑战');
    const runs = [PART_SOURCE.skating1, PART_SOURCE.skating2];
    const isKept = runs.some((run) => mgrSuit.getOnePartBySuitId(SUITID_NAME_MAP[suit], run) !== null);
    expect([suit, isPromised]).toEqual([suit, isKept]);
    press(game, 'PanelSkatingChallengeReward/cc_buttonSure');
  }
});

test('parts of the suit are paid and given once', async () => {
  const game = await enterHub();
  game.give(CURRENCY.diamond, 300);
  const diamonds = game.count(CURRENCY.diamond);
  game.openSample('PanelSkatingChallengeRewardNew');
  game.run(1);
  const buy = 'PanelSkatingChallengeRewardNew/cc_buttonBuy';
  game.tapAtOnce(buy, buy);
  game.run(2);
  const [part = ''] = game.registry.db.get_skating_stage_db_map()[1]!.partIds;
  expect([game.count(part), diamonds - game.count(CURRENCY.diamond)]).toEqual([1, 150]);
  expect(game.registry.mgrSkating.isGetStageReward(1)).toBe(true);
});

test('fans become energy, once, and enough of it brings the staff', async () => {
  const game = await enterHub();
  game.give(CURRENCY.diamond, 300);
  const { mgrSkating } = game.registry;
  mgrSkating.addFanFanEnergy(game.registry.db.get_skating_config_db(1).fanFanNeedEnergy - 5);
  const diamonds = game.count(CURRENCY.diamond);
  game.openSample('PanelSkating3rdPhaseReward');
  game.run(1);
  const inject = 'PanelSkating3rdPhaseReward/cc_buttonInject';
  game.tapAtOnce(inject, inject);
  game.run(4);
  expect([game.count('26007'), diamonds - game.count(CURRENCY.diamond)]).toEqual([1, 100]);
  game.waitToTap('PanelSkating3rdPhaseReward/cc_buttonCall', 3);
});

test('a panel that only informs closes by either button', async () => {
  const game = await enterHub();
  for (const panel of ['PanelSkatingChallengeReward', 'PanelSkatingSuitTip'] as const) {
    for (const button of ['cc_buttonClose', 'cc_buttonSure']) {
      game.openSample(panel);
      game.run(1);
      game.tap(`${panel}/${button}`);
      game.run(1);
      expect(game.playtest.isOpen(panel)).toBe(false);
    }
  }
});

for (const panel of [
  'PanelSkatingPreview',
  'PanelSkatingStage',
  'PanelSkatingSuit',
  'PanelSkatingRoleGetCGZ',
] as const) {
  wildTaps(panel, { moves: 80 });
}
