/*
 * Checks that the pools of both pack tables give each rarity the chance that the game's own text
 * states. The text is parsed into percentages by pack name; the weights of each pack's normal and
 * better pool are then added up by rarity, in proportion to the cards drawn from each, and
 * compared with them.
 */
import { expect, test } from 'vitest';
import { ODDS_TEXT } from '../../src/features/card/draw/oddsText';
import { cards } from './cards';
import { newYearPacks, usualPacks } from './packs';

const rarityOf = new Map(cards.map(({ id, rarity }) => [id, rarity]));

/** The chance of each rarity in percent, by the pack's name, as the game publishes it. */
const told = Object.fromEntries(
  [...ODDS_TEXT.matchAll(/(\S+)： *\n(.*)/g)].map(([, name, odds]) => [
    name,
    Object.fromEntries(
      [...odds!.matchAll(/(\d+)%的概率抽出([A-Z]+)/g)].map(([, chance, rarity]) => [rarity, Number(chance)]),
    ),
  ]),
);

/** Adds the chances of the rarities in one pool, from which this many cards are drawn. */
function count(pool: readonly string[], share: number, chances: Record<string, number>) {
  const entries = pool.map((entry) => entry.split('_') as [string, string]);
  const total = entries.reduce((sum, [, weight]) => sum + Number(weight), 0);
  for (const [ids, weight] of entries) {
    const cardIds = ids.split(',').map(Number);
    for (const cardId of cardIds) {
      const rarity = rarityOf.get(cardId)!;
      // The weight belongs to the whole entry and is split evenly among its cards. With a share of
      // 0.8, an entry of weight 30 in a total of 100 that lists two cards adds 12 percent for
      // each.
      chances[rarity] = (chances[rarity] ?? 0) + (100 * share * Number(weight)) / total / cardIds.length;
    }
  }
}

test.each([
  ['usual', usualPacks],
  ['new-year', newYearPacks],
])('the %s packs give what the game tells', (_, packs) => {
  // Arrays compare in order, so the text must name the packs in the order of the table.
  expect(Object.keys(told)).toEqual(Object.values(packs).map(({ name }) => name));
  for (const pack of Object.values(packs)) {
    const size = pack.normalRewardNum + pack.betterRewardNum;
    const chances: Record<string, number> = {};
    count(pack.normalRewardDropArr, pack.normalRewardNum / size, chances);
    count(pack.betterRewardDropArr, pack.betterRewardNum / size, chances);
    // The sums carry floating-point remainders, while the text gives whole numbers.
    const rounded = Object.fromEntries(
      Object.entries(chances).map(([rarity, chance]) => [rarity, Math.round(chance * 100) / 100]),
    );
    expect(rounded, pack.name).toEqual(told[pack.name]);
  }
});
