/** The puzzle stages: plain ones, the cases of the detectives, and those of the class. */
import { expect, test } from 'vitest';
import { solve } from './houseStagePlay';
import { enterHub, tapTwice } from './services';

const LONG = { timeout: 240_000 };

test('a finger shows how a stage is solved, and then she solves it herself', LONG, async () => {
  const game = await enterHub();
  game.openSample('PanelRoleHouseStage');
  game.run(1);
  tapTwice(game, 'PanelRoleHouseStage/cc_buttonTips');
  game.waitFor('PanelRoleHouseStageTips', 20);
  let steps = 1;
  for (; !game.find('PanelRoleHouseStageTips/cc_buttonFinish'); steps += 1) {
    game.until(() => game.panels.includes('PanelGuide'), 5);
    game.run(1);
    game.tap('PanelRoleHouseStageTips/cc_buttonNextStep');
    game.run(2);
  }
  tapTwice(game, 'PanelRoleHouseStageTips/cc_buttonFinish');
  game.run(2);
  expect(game.panels).not.toContain('PanelGuide');
  expect(solve(game, 'picnic')).toBe(steps);
  game.until(() => !game.panels.includes('PanelRoleHouseStage'), 10);
  expect(game.registry.mgrRoleHouseStage.isStageFinished('picnic')).toBe(true);
  expect(game.registry.mgrRoleHouseStage.rewardProgress).toBe(1);
});
