/** The ways, bosses and festival cards of the card game. */
import { expect, test } from 'vitest';
import type { Game } from './Game';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const LONG = { timeout: 240_000 };
const TICKET = '1007';
const LANTERN = 'festival_drop_item';

const open = (game: Game, panel: Parameters<Game['waitFor']>[0], context?: unknown) => {
  game.registry.mgrPanel.openPanel(panel, context as never);
  game.waitFor(panel, 20);
  game.run(4);
};
const give = (game: Game, itemId: string, count: number) => game.inside.BaseFacade.mItem.addItem(itemId, count);
/** Sees and closes what was won. */
function closeRewards(game: Game) {
  game.run(1);
  for (const panel of ['PanelCardGetResult', 'PanelItemGet'] as const) {
    if (!game.panels.includes(panel)) continue;
    game.registry.mgrPanel.findViewByName(panel)?.close();
    game.run(1);
  }
}

test('a sealed card is freed by two won fights, also over a restart, and each chain is paid once', LONG, async () => {
  const game = await enterHub();
  const CORAL = 49;
  give(game, '1000', 300 - game.count('1000'));
  open(game, 'PanelCardGetUnseal', { sealStageId: 3 });
  tapTwice(game, 'PanelCardGetUnseal/cc_buttonBuyUnlock');
  game.run(4);
  expect([game.count('1000'), game.registry.mgrCard.getCardUnsealCount(CORAL)]).toEqual([150, 1]);
  game.tap('PanelCardGetUnseal/cc_buttonOk');
  game.run(2);

  const nextDay = await enterHub(game, 24 * 3600);
  open(nextDay, 'PanelCardGetUnseal', { sealStageId: 4 });
  nextDay.tap('PanelCardGetUnseal/cc_buttonAdvUnlock');
  nextDay.waitFor('PanelItemGet', 20);
  // The key has already turned, whatever happens from here on.
  expect(nextDay.registry.mgrCard.getCardNum(CORAL)).toBe(1);
  closeRewards(nextDay);
  nextDay.run(4);
  expect([nextDay.registry.mgrCard.getCardNum(CORAL), nextDay.count('1000')]).toEqual([1, 150]);
});

test("an anniversary's card that was left behind is given for an ad, once", LONG, async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  mgrCard.markCardTwoYearStagePass(1);
  open(game, 'PanelCardStage');
  game.tap('PanelCardStage/cc_buttonTwoYearsStage');
  game.run(1);
  game.until(() => game.playtest.canTap('PanelCardStage/cc_buttonAdvRewardLeft'), 10);
  tapTwice(game, 'PanelCardStage/cc_buttonAdvRewardLeft');
  game.run(5);
  expect([mgrCard.getCardNum(161), mgrCard.ismarkCardTwoYearStageReward(1)]).toEqual([1, true]);
  closeRewards(game);
  expect(game.playtest.canTap('PanelCardStage/cc_buttonAdvRewardLeft')).toBe(false);
});

test('lanterns buy one festival card', LONG, async () => {
  const game = await enterHub();
  give(game, LANTERN, 25);
  open(game, 'PanelCardStageFestival');
  game.tap('PanelCardStageFestival/cc_buttonReceiveFestivalReward');
  game.waitFor('PanelCardFestivalReward', 20);
  game.run(1);
  const cards = game.find('PanelCardFestivalReward/cc_listCard')!.children[0]!.children;
  const first = cards.find(({ x, y, visible }) => visible && x === 0 && y === 0)!;
  const { x, y } = game.placeOf(first.getChildByName('cc_boxGet')!)!;
  game.tapAt(x, y);
  game.tapAt(x, y);
  game.run(2);
  expect(game.count(LANTERN)).toBe(15);
  expect(game.registry.mgrCard.getAllHadCard()).toHaveLength(1);
});

test('chips buy the card that is on offer, and then the next one is', LONG, async () => {
  const game = await enterHub();
  const [first, second] = game.registry.db.get_card_config_db(1)!.cardSpecialStageRewardCardIds;
  give(game, 'cp_card_chip', 30);
  open(game, 'PanelCardStageSpecial');
  expect(game.textOf('PanelCardStageSpecial/cc_labelChipCountProgress')).toBe('30/20');
  game.tap('PanelCardStageSpecial/cc_buttonReward');
  closeRewards(game);
  expect(game.textOf('PanelCardStageSpecial/cc_labelChipCountProgress')).toBe('10/25');
  game.tap('PanelCardStageSpecial/cc_buttonReward');
  game.run(1);
  const { mgrCard } = game.registry;
  expect([mgrCard.getCardNum(first!), mgrCard.getCardNum(second!), game.count('cp_card_chip')]).toEqual([1, 0, 10]);
});

test('who leaves while her ticket is being spent keeps it', LONG, async () => {
  const game = await enterHub();
  const tickets = game.count(TICKET);
  open(game, 'PanelCardStage');
  tapTwice(game, 'PanelCardStage/cc_buttonChallengeLeft');
  expect(game.count(TICKET)).toBe(tickets - 1);
  game.registry.mgrPanel.findViewByName('PanelCardStage')!.close();
  game.run(2);
  expect([game.count(TICKET), game.panels]).toEqual([tickets, ['PanelMain']]);
});

wildTaps('PanelCardStage');
wildTaps('PanelCardStageFestival');
wildTaps('PanelCardStageNewYear');
wildTaps('PanelCardStageSpecial');
wildTaps('PanelCardStageSeal');
