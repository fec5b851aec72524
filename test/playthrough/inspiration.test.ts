/** The inspiration cards, which only tests and developers open: suits fill the bar of an idea, and raise the score. */
import { expect, test } from 'vitest';
import type { LingGanItem } from '../../src/features/shopfloor/inspiration/LingGanItem';
import type { PanelLingGan } from '../../src/features/shopfloor/inspiration/PanelLingGan';
import type { PanelSuitSelect } from '../../src/features/shopfloor/inspiration/PanelSuitSelect';
import type { ReuseScrollList } from '../../src/ui/components/ReuseScrollList';
import type { Game } from './Game';
import { enterHub } from './services';
import { wildTaps } from './wildTaps';

const cardsOf = (list: ReuseScrollList<LingGanItem>) => {
  const cards: LingGanItem[] = [];
  list.foreachItemsByOrder((card) => void cards.push(card));
  return cards;
};
const slotsOf = (game: Game) => cardsOf(game.view<PanelLingGan>('PanelLingGan').reuseScrollView);

/** The player has one part of this many suits, and of no other. */
function own(game: Game, count: number) {
  const { db, mgrSuit } = game.registry;
  for (const part of mgrSuit.getAllSuits().flatMap((id) => db.get_suit_db(id)!.parts)) game.setCount(part, 0);
  for (const id of mgrSuit.getAllSuits().slice(0, count)) game.setCount(db.get_suit_db(id)!.parts[0]!, 1);
}

test('started suits are in five slots; another can be tried for an ad, but only one', async () => {
  const game = await enterHub();
  own(game, 7);
  const { mgrOutside } = game.registry;
  game.openSample('PanelLingGan');
  game.run(2);
  expect(slotsOf(game).map(({ suitData }) => suitData?.bAdv)).toEqual([false, false, false, false, false]);
  expect(mgrOutside.unusedSuits.map(({ bAdv }) => bAdv)).toEqual([true, true, true, false, false]);

  const before = slotsOf(game)[1]!.suitData!.suitId;
  game.tap(slotsOf(game)[1]!.node);
  game.waitFor('PanelSuitSelect');
  const choice = cardsOf(game.view<PanelSuitSelect>('PanelSuitSelect').reuseScrollView)[0]!;
  const { suitId } = choice.suitData!;
  expect(choice.node.children.some(({ texture, visible }) => visible && texture?.url.endsWith('btns/video.png'))).toBe(
    true,
  );
  game.tap(choice.node);
  game.until(() => !game.panels.includes('PanelSuitSelect'));
  game.run(2);
  expect(slotsOf(game)[1]!.suitData).toEqual({ suitId, bAdv: false });
  expect(mgrOutside.unusedSuits.some(({ bAdv }) => bAdv)).toBe(false);
  expect(mgrOutside.unusedSuits.at(-1)!.suitId).toBe(before);

  const sum = slotsOf(game).reduce((total, card) => total + mgrOutside.calcSuitShiShangZhi(card.suitData!.suitId), 0);
  const { score, lingGanScore } = mgrOutside.curLingGanDb;
  expect(game.textOf('PanelLingGan/cc_barLabel')).toBe(`${sum}/${score}`);
  game.tap('PanelLingGan/cc_buttonOk');
  game.run(1);
  expect(mgrOutside.lingGanScore).toBe(Math.trunc((lingGanScore * sum) / score));
});

test('without any suit there is no slot, and nothing to choose from', async () => {
  const game = await enterHub();
  own(game, 0);
  game.registry.mgrOutside.unusedSuits = [];
  game.openPanel('PanelSuitSelect');
  expect(game.textOf('PanelSuitSelect/cc_emptyLabel')).toBe('哎呀，一件套装都没有，赶快去收集吧');
  game.tap('PanelSuitSelect/cc_buttonClose');
  game.run(1);
  game.openSample('PanelLingGan');
  game.run(2);
  expect([slotsOf(game).length, game.textOf('PanelLingGan/cc_barLabel')]).toEqual([0, '0/120']);
  game.tap('PanelLingGan/cc_buttonOk');
  game.run(1);
  expect(game.registry.mgrOutside.lingGanScore).toBe(0);
});

wildTaps('PanelLingGan');
