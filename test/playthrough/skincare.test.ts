import { expect, test } from 'vitest';
import { Game } from './Game';
import { chooseTool, playStep, type SkincareStep } from './skincareStrokes';

const STEPS: readonly SkincareStep[] = [
  'TU_FEI_ZAO',
  'SHUI_XI',
  'CA_GAN',
  'HEI_TOU_TIE',
  'SI_HEI_TOU_TIE',
  'FU_MIAN_MO',
  'SI_MIAN_MO',
  'XIU_MEI_MAO',
  'QU_DOU_YIN',
];

test('a child goes through all nine steps', { timeout: 120_000 }, async () => {
  const game = await Game.startToTitle();
  game.enterHub();
  game.registry.mgrJumpPanel.jumpTo(1);
  game.waitFor('PanelSkincare', 20);
  for (const step of STEPS) {
    if (!step.startsWith('SI_')) chooseTool(game);
    playStep(game, step);
  }
  game.waitFor('PanelOverCommon');
  expect(game.textOf('PanelOverCommon/cc_myCoins')).toBe('175');
  game.tap('PanelOverCommon/cc_buttonOk');
  game.until(() => game.panels.join() === 'PanelMain', 20);
});
