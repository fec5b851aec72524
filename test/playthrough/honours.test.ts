/** What students earn in the fairy school: flowers, ranks, and an armband for the doll. */
import { expect, test } from 'vitest';
import type { Game } from './Game';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const STUDENT = 10;

/** Her homework was very good. */
function openRecord(game: Game) {
  let ends = 0;
  game.registry.mgrAlert.openPanelLoading('PanelClassReward', { roleId: STUDENT, fOnRewardEnd: () => (ends += 1) });
  game.waitFor('PanelClassReward');
  game.run(2);
  return () => ends;
}

test('a student earns flowers and rises: for free, and then once for each ad', { timeout: 120_000 }, async () => {
  const game = await enterHub();
  const { mgrClassRoom } = game.registry;
  const earned = () => [mgrClassRoom.getRoleFlowerCount(STUDENT), mgrClassRoom.getRoleLevel(STUDENT)];

  const countEnds = openRecord(game);
  tapTwice(game, 'PanelClassReward/cc_buttonStart');
  game.run(2);
  expect([earned(), countEnds()]).toEqual([[1, 1], 1]);

  const countEndsOfAd = openRecord(game);
  expect(game.textOf('PanelClassReward/cc_labelDesc')).toBe('可以评选小队长了！');
  game.tap('PanelClassReward/cc_buttonAdv');
  game.until(() => !game.panels.includes('PanelClassReward'));
  game.run(2);
  expect([earned(), countEndsOfAd()]).toEqual([[2, 2], 1]);

  const later = await enterHub(game, 600);
  expect(later.registry.mgrClassRoom.getRoleLevel(STUDENT)).toBe(2);
});

wildTaps('PanelClassReward');
