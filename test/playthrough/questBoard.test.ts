/** The quests of character 12: each gives pieces of her picture, and the complete picture calls her. */
import { expect, test } from 'vitest';
import { QUEST_TYPE } from '../../src/tables/progress';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub, followFinger, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const CHIP = 'ningheng_chip';
const HER = 12;

function takeQuests(game: Game) {
  const { mQuest } = game.inside.models;
  const quests = Object.values(game.registry.db.get_quest_db_map()).filter(({ type }) => type === QUEST_TYPE.chips);
  for (const { id } of quests) mQuest.accept(id);
}
const openBoard = (game: Game) => {
  game.openPanel('PanelNingHengQuest');
  game.run(1);
};

test('a reward is given once and flies to its place; the complete picture leads to the contract', async () => {
  const game = await enterHub();
  takeQuests(game);
  openBoard(game);
  // The first quest is completed by logging in.
  tapTwice(game, 'PanelNingHengQuest/cc_buttonReceive');
  expect(game.count(CHIP)).toBe(2);
  const piece = game.find('PanelNingHengQuest/cc_spriteChip2')!;
  expect([piece.x, piece.y]).toEqual([200, 200]);
  press(game, 'PanelItemGet/cc_buttonOk');
  game.until(() => !game.panels.includes('PanelItemGet'));
  game.run(2);
  expect(piece.x).not.toBe(200);

  game.give(CHIP, 14);
  game.tap('PanelNingHengQuest/cc_buttonClose');
  game.waitFor('PanelMain');
  openBoard(game);
  expect(game.registry.mgrGame.isContractUnlock(HER)).toBe(true);
  game.tap('PanelNingHengQuest/cc_buttonContract');
  game.run(1);
  game.tap('PanelDialog/cc_buttonYes');
  followFinger(game);
  expect(game.registry.mgrGame.contractIndex).toBe(HER);
});

wildTaps('PanelNingHengQuest');
