/*
 * Runs the content tables through the game's own scoreOutfit, so that a change in items, looks or
 * levels that makes a wish impossible or trivial fails here. The tables are loaded and put into db
 * once, before the tests, which then share the lists derived from them. For the main levels,
 * choose dresses a doll from what a player can have by then, and isPleased tells whether the
 * result wins. The later tests check wording, the order of clients and the coins of the last
 * level.
 */
import { expect, test } from 'vitest';
import { scoreOutfit } from '../../../src/avatar/parts/scores';
import { db } from '../../../src/data/tables/db';
import { SHORT_TYPES } from '../../../src/room/menu/shortRooms';
import { CURRENCY, type ItemRow } from '../../../src/tables/items';
import type { DressLevelRow } from '../../../src/tables/levels';
import type { Configuration } from '../../../src/tables/registry';
import { readTables } from '../../pipeline/tables';
import { FIRST_DOLLS } from '../item_db/promotion';

const tables = (await readTables()) as unknown as Configuration;
db.setAllDbs(tables);
const { level_db: levels, item_db: items, role_contract_db } = tables;

const sideLevels = [
  ...tables.spe_level_db,
  ...Object.values(tables.pet_twd_level_db),
  ...Object.values(tables.candy_box_level_db),
];
const looks = FIRST_DOLLS.map((doll) => role_contract_db[doll]!.defaultParts);
const firstLook = role_contract_db[1]!.defaultParts;
/**
 * Only levels before the given index count, so rewards(0) is empty and a level's own reward never
 * helps to win it.
 */
const rewards = (before: number) => levels.slice(0, before).flatMap(({ itemId }) => itemId ?? []);
const gifts = Object.values(items).flatMap(({ id, initCount }) => (initCount ? id : []));
/**
 * Here stageFreeIds is matched against the index in the list, which starts at 0.
 */
const lent = (index: number) => Object.values(items).filter(({ stageFreeIds }) => stageFreeIds?.includes(index));

/** Chooses one part of each type by the two tags on its card, and then by its stars. */
function choose(index: number, isBetter: (one: number, other: number) => boolean, look = firstLook): string[] {
  const { tag1, tag2 } = levels[index]!;
  const MOST_STARS = 5;
  // Stars only break ties between equal numbers of matching tags: one match with five stars is
  // worth 1 + 5/6, still less than two matches without stars.
  const worth = ({ num0, num1, quality = 0 }: ItemRow) =>
    [num0, num1].filter((tag) => tag === tag1 || tag === tag2).length + quality / (MOST_STARS + 1);
  const chosen = new Map<number | undefined, ItemRow>();
  const wearable = [...look, ...gifts, ...rewards(index)]
    .map((id) => items[id]!)
    .filter(({ gid }) => gid !== undefined);
  // Lent parts come last and replace an earlier part of their type only if isBetter says so; on
  // equal worth the earlier part stays.
  for (const part of [...wearable, ...lent(index)]) {
    const before = chosen.get(part.gid);
    if (!before || isBetter(worth(part), worth(before))) chosen.set(part.gid, part);
  }
  return [...chosen.values()].map(({ id }) => id);
}
const isPleased = (look: readonly string[], level: DressLevelRow) => scoreOutfit(look, level).suc;

test.each(levels.map((level, index) => [level.roleId, index, level]))(
  'client %s is pleased by who follows her wish, and by nobody else',
  (_, index, level) => {
    for (const look of looks) {
      const chosen = choose(index, (one, other) => one > other, look);
      expect(isPleased(chosen, level)).toBe(true);
    }
    expect(isPleased(firstLook, level)).toBe(false);
    // The reversed comparison picks the worst part of each type from the same wardrobe, so owning
    // the right things is not enough.
    const opposite = choose(index, (one, other) => one < other);
    expect(isPleased(opposite, level)).toBe(false);
  },
);

/** The brows and the eye shadow at which the tutorial points. */
const TUTORIAL = ['18024', '19011'];

test('a child who only follows the finger pleases the first client, whichever doll she has chosen', () => {
  const types = TUTORIAL.map((id) => items[id]!.gid);
  // The tutorial's parts replace those of the same types, as a doll wears one part of each type;
  // the rest of her look stays.
  const isDone = (look: readonly string[]) =>
    isPleased([...look.filter((id) => !types.includes(items[id]!.gid)), ...TUTORIAL], levels[0]!);
  expect(looks.map(isDone)).toEqual(looks.map(() => true));
});

/**
 * Each later slice starts behind the tab before it, so a set of three appears once, in one order:
 * twelve types give 12 × 11 × 10 / 6 = 220.
 */
const threeTabs = SHORT_TYPES.flatMap((first, i) =>
  SHORT_TYPES.slice(i + 1).flatMap((second, k) => SHORT_TYPES.slice(i + k + 2).map((third) => [first, second, third])),
);

test('a new player wins every short level with any three tabs, and none without a change', () => {
  // Fixed counts keep the loop below from passing merely because a list is empty.
  expect([sideLevels.length, threeTabs.length]).toEqual([18, 220]);
  for (const level of sideLevels) {
    // The level's parts of short types are dropped; only the three tabs under test bring such
    // parts back, from the first look.
    const brought = level.parts.filter((id) => !SHORT_TYPES.includes(items[id]!.gid!));
    const isLost = (tabs: number[]) =>
      !isPleased([...brought, ...firstLook.filter((id) => tabs.includes(items[id]!.gid!))], level);
    expect(threeTabs.filter(isLost), level.title).toEqual([]);
    expect(isPleased(level.parts, level), level.title).toBe(false);
  }
});

test('the words of every wish name its two styles', () => {
  // The order matters: tag 1 is the first word, tag 8 the last.
  const words = ['可爱', '优雅', '清新', '帅气', '梦幻', '活力', '甜美', '古典'];
  for (const { title, tag1, tag2 } of [...levels, ...sideLevels]) {
    // Both sides are sorted, so the title may name the styles in either order, but a third style
    // word fails.
    expect(words.filter((word) => title.includes(word)).sort(), title).toEqual(
      [words[tag1 - 1], words[tag2 - 1]].sort(),
    );
  }
});

test('who has called lets fifteen others call before she calls again', () => {
  const callers = levels.map(({ roleId }) => roleId);
  // Without Math.max, index 3 would give slice(-12, 3), which counts from the end of the list and
  // would miss early repeats.
  const hasty = callers.filter((caller, index) => callers.slice(Math.max(0, index - 15), index).includes(caller));
  expect(hasty).toEqual([]);
});

test('the last client, who can be served again and again, does not make the shops worthless', () => {
  const { itemId, itemCount = 0 } = levels.at(-1)!;
  expect(itemId).toBe(CURRENCY.coin);
  const forCoins = Object.values(items).filter(({ costItem }) => costItem === CURRENCY.coin);
  const shops = forCoins.reduce((sum, { costCount = 0 }) => sum + costCount, 0);
  // Thirty days, each with as many visits as the initial count of client tickets.
  const visits = 30 * items[CURRENCY.clientTicket]!.initCount!;
  expect((visits * itemCount) / shops, 'share of the shops that she pays for in a month').toBeLessThan(0.25);
});
