/**
 * The matches of the ladder: nine themes for each rank, and how well the opponents do. Their scores are calculated from
 * the wardrobe, so that a new player can win the first rank with her first clothes, and each later rank with what she
 * can buy by then.
 */
import { CURRENCY, type ItemRow } from '../../src/tables/items';
import type { PvpRow } from '../../src/tables/levels';
import itemParts from '../cfg/item_db/parts';
import { FIRST_DOLLS } from '../cfg/item_db/promotion';
import { characters } from '../models/wardrobe/characters';
import { type Style, styles, tagOf } from '../models/wardrobe/wear';

/** The first style of a theme counts more than the second. */
const WEIGHTS = { first: 2.5, second: 1.5 };

type Theme = readonly [Style, Style];

interface Rank {
  /** The stars of the opponents' clothes. */
  readonly stars: readonly [fewest: PvpRow['qualityMin'], most: PvpRow['qualityMax']];
  /** How many coins a player can spend on new parts for one theme. */
  readonly purse: number;
  /** What the first and the last opponent reach, as a fraction of what such a player can reach. */
  readonly skill: readonly [first: number, last: number];
  readonly themes: readonly Theme[];
}

const ranks: readonly Rank[] = [
  {
    stars: [1, 2],
    purse: 0,
    skill: [0.8, 0.95],
    themes: [
      ['cute', 'sweet'],
      ['fresh', 'lively'],
      ['sweet', 'elegant'],
      ['lively', 'cute'],
      ['dreamy', 'sweet'],
      ['fresh', 'cute'],
      ['elegant', 'dreamy'],
      ['cool', 'lively'],
      ['classical', 'sweet'],
    ],
  },
  {
    stars: [2, 3],
    purse: 2500,
    skill: [0.86, 0.94],
    themes: [
      ['sweet', 'cute'],
      ['lively', 'fresh'],
      ['elegant', 'sweet'],
      ['cute', 'lively'],
      ['fresh', 'dreamy'],
      ['cool', 'elegant'],
      ['classical', 'fresh'],
      ['sweet', 'lively'],
      ['dreamy', 'elegant'],
    ],
  },
  {
    stars: [2, 4],
    purse: 5000,
    skill: [0.88, 0.95],
    themes: [
      ['fresh', 'elegant'],
      ['cute', 'classical'],
      ['lively', 'sweet'],
      ['cool', 'dreamy'],
      ['elegant', 'fresh'],
      ['sweet', 'dreamy'],
      ['classical', 'elegant'],
      ['lively', 'cool'],
      ['dreamy', 'fresh'],
    ],
  },
  {
    stars: [3, 4],
    purse: 8000,
    skill: [0.9, 0.96],
    themes: [
      ['elegant', 'cool'],
      ['cute', 'fresh'],
      ['classical', 'dreamy'],
      ['fresh', 'sweet'],
      ['cool', 'cute'],
      ['lively', 'classical'],
      ['dreamy', 'cool'],
      ['sweet', 'fresh'],
      ['elegant', 'classical'],
    ],
  },
  {
    stars: [4, 5],
    purse: 12000,
    skill: [0.92, 0.98],
    themes: [
      ['cute', 'elegant'],
      ['dreamy', 'classical'],
      ['cool', 'sweet'],
      ['fresh', 'classical'],
      ['lively', 'dreamy'],
      ['classical', 'lively'],
      ['elegant', 'cute'],
      ['cute', 'dreamy'],
      ['classical', 'cool'],
    ],
  },
];

const parts: readonly ItemRow[] = Object.values(itemParts);

/** What a part is worth for a theme, calculated as in the game. */
const worthOf = ({ it = [] }: ItemRow, [first, second]: Theme) =>
  (WEIGHTS.first * (it[styles.indexOf(first)] ?? 0) + WEIGHTS.second * (it[styles.indexOf(second)] ?? 0)) / 2;

const wardrobes = FIRST_DOLLS.map((doll) => {
  const own = new Set(characters[doll]!.parts);
  return parts.filter(({ id, initCount }) => initCount || own.has(id));
});
const goods = parts.filter(({ costItem }) => costItem === CURRENCY.coin);

/** The best score with these parts and this many coins: the player buys what gains most for its price. */
function bestScore(owned: readonly ItemRow[], theme: Theme, coins: number): number {
  const best = new Map<ItemRow['gid'], number>();
  const gainOf = (part: ItemRow) => worthOf(part, theme) - (best.get(part.gid) ?? 0);
  const wear = (part: ItemRow) => best.set(part.gid, Math.max(best.get(part.gid) ?? 0, worthOf(part, theme)));
  for (const part of owned) wear(part);
  let left = coins;
  for (;;) {
    const affordable = goods.filter((part) => part.costCount! <= left && gainOf(part) > 0);
    const [next] = affordable.sort((one, other) => gainOf(other) / other.costCount! - gainOf(one) / one.costCount!);
    if (!next) break;
    wear(next);
    left -= next.costCount!;
  }
  return [...best.values()].reduce((sum, worth) => sum + worth, 0);
}

function match({ stars, purse, skill: [first, last], themes }: Rank, theme: Theme, index: number): PvpRow {
  const skill = first + ((last - first) * index) / (themes.length - 1);
  const reached = Math.min(...wardrobes.map((owned) => bestScore(owned, theme, purse)));
  return {
    tag1: tagOf(theme[0]),
    tag1Weight: WEIGHTS.first,
    tag2: tagOf(theme[1]),
    tag2Weight: WEIGHTS.second,
    score: Math.floor(reached * skill),
    qualityMin: stars[0],
    qualityMax: stars[1],
  };
}

/** The matches by rank. */
export const matches: Record<string, PvpRow[]> = Object.fromEntries(
  ranks.map((rank, number) => [number, rank.themes.map((theme, index) => match(rank, theme, index))]),
);
