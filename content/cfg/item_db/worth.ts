/**
 * How good each part is, and what it costs. No model depends on this file, so after a change here only the tables are
 * built again.
 */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { CURRENCY, type ItemRow } from '../../../src/tables/items';
import { wardrobe } from '../../models/wardrobe/wardrobe';
import { type Style, styles, tagOf, type Wear } from '../../models/wardrobe/wear';

/**
 * The stars, and the two styles that it suits best. A gift is never sold. With four stars or more, a set is sold for
 * diamonds, or as a treasure for many coins: the player saves for those when her first weeks are over.
 */
type Rating = readonly [stars: number, first: Style, second: Style, kind?: 'gift' | 'treasure'];

/** The sets by their numbers. */
export const ratings: Readonly<Record<number, Rating>> = {
  1: [1, 'sweet', 'cute'],
  2: [1, 'fresh', 'sweet'],
  3: [1, 'lively', 'fresh'],
  5: [3, 'elegant', 'sweet'],
  7: [2, 'lively', 'fresh'],
  8: [4, 'dreamy', 'elegant'],
  9: [2, 'cute', 'sweet'],
  10: [2, 'fresh', 'lively'],
  11: [3, 'fresh', 'dreamy'],
  12: [4, 'dreamy', 'elegant'],
  13: [3, 'cute', 'elegant'],
  15: [2, 'elegant', 'dreamy'],
  17: [3, 'fresh', 'dreamy'],
  18: [3, 'classical', 'fresh'],
  20: [4, 'sweet', 'lively'],
  21: [4, 'dreamy', 'fresh', 'treasure'],
  22: [2, 'cute', 'classical'],
  24: [2, 'lively', 'cute'],
  25: [4, 'elegant', 'cool', 'treasure'],
  27: [4, 'classical', 'dreamy'],
  33: [3, 'lively', 'sweet', 'gift'],
  34: [3, 'cool', 'elegant'],
  35: [4, 'sweet', 'elegant'],
  36: [4, 'elegant', 'dreamy'],
  37: [3, 'dreamy', 'cool', 'gift'],
  38: [3, 'cool', 'lively'],
  39: [4, 'dreamy', 'cool', 'gift'],
  41: [3, 'fresh', 'lively'],
  42: [4, 'cool', 'dreamy'],
  43: [3, 'fresh', 'elegant', 'gift'],
  44: [3, 'classical', 'elegant'],
  45: [4, 'elegant', 'cool'],
  46: [3, 'classical', 'sweet'],
  47: [3, 'cool', 'lively'],
  48: [4, 'elegant', 'fresh'],
  49: [4, 'dreamy', 'fresh', 'treasure'],
  50: [5, 'dreamy', 'sweet'],
  51: [3, 'sweet', 'cute'],
  52: [3, 'cute', 'dreamy'],
  53: [5, 'dreamy', 'elegant'],
  54: [4, 'elegant', 'sweet'],
  55: [5, 'classical', 'elegant'],
  56: [4, 'cool', 'lively', 'treasure'],
  57: [4, 'classical', 'fresh'],
  58: [3, 'lively', 'sweet'],
  59: [4, 'classical', 'dreamy', 'treasure'],
  60: [4, 'cool', 'elegant'],
  61: [3, 'classical', 'elegant'],
  62: [3, 'fresh', 'elegant'],
  63: [4, 'sweet', 'fresh', 'gift'],
  64: [4, 'sweet', 'dreamy', 'gift'],
  67: [4, 'cool', 'dreamy', 'gift'],
  68: [4, 'cool', 'elegant', 'gift'],
  70: [4, 'lively', 'fresh', 'gift'],
  77: [4, 'cool', 'lively', 'gift'],
  79: [4, 'elegant', 'fresh', 'gift'],
  80: [1, 'cute', 'fresh'],
  81: [2, 'cute', 'lively'],
  82: [2, 'lively', 'fresh'],
  83: [2, 'cute', 'lively'],
  84: [3, 'classical', 'lively'],
  85: [5, 'elegant', 'sweet', 'treasure'],
  101: [5, 'cool', 'lively', 'treasure'],
  102: [5, 'lively', 'fresh', 'treasure'],
  103: [5, 'cute', 'lively', 'treasure'],
  104: [5, 'dreamy', 'sweet', 'treasure'],
  105: [5, 'elegant', 'lively', 'treasure'],
  106: [5, 'elegant', 'cute', 'treasure'],
  107: [5, 'sweet', 'elegant', 'treasure'],
  108: [5, 'classical', 'elegant', 'treasure'],
  109: [5, 'cute', 'fresh', 'treasure'],
  110: [5, 'classical', 'dreamy', 'treasure'],
  111: [5, 'dreamy', 'sweet', 'treasure'],
  112: [5, 'fresh', 'sweet', 'treasure'],
  121: [5, 'cool', 'lively', 'gift'],
  122: [5, 'dreamy', 'fresh', 'gift'],
};

/**
 * The tutorial points at this makeup. It is the first in its lists, because no other has so few stars. It suits the
 * first client, so that a child who cannot read chooses it.
 */
const FIRST_MAKEUP = ['18024', '19011', '23003'];
const FIRST_RATING: Rating = [1, 'cute', 'fresh'];

/** The prices of a dress, by its stars. */
const COIN_PRICES = [0, 800, 2000, 4000, 16_000, 45_000];
const DIAMOND_PRICES = [0, 0, 0, 0, 40, 250];
const COSTLY_TYPES: readonly number[] = [PART_TYPE.hair, PART_TYPE.wings, PART_TYPE.heldInHand];
const isMakeup = (type: number) => type <= PART_TYPE.sticker;

/** What a part costs, as a fraction of the price of a dress with as many stars. */
function priceShare(type: number): number {
  if (type === PART_TYPE.dress) return 1;
  if (COSTLY_TYPES.includes(type)) return 0.8;
  return isMakeup(type) ? 0.4 : 0.6;
}

/** Hair and dresses cost most, makeup least. */
function price(type: number, [stars, , , kind]: Rating): Partial<ItemRow> {
  const isForCoins = stars < 4 || kind === 'treasure';
  const [costItem, prices, step] = isForCoins
    ? [CURRENCY.coin, COIN_PRICES, 50]
    : [CURRENCY.diamond, DIAMOND_PRICES, 5];
  return { costItem, costCount: Math.round((prices[stars]! * priceShare(type)) / step) * step };
}

/** How good a part is for each style: for its first style, its second, and all others. */
const scores = (stars: number, first: Style, second: Style): Partial<ItemRow> => ({
  quality: stars,
  num0: tagOf(first),
  num1: tagOf(second),
  it: styles.map((style) =>
    style === first ? 4 + stars * 2 : style === second ? 2 + stars : 1 + Math.floor(stars / 2),
  ),
});

function ratingInSet(id: string, type: number): Rating {
  if (FIRST_MAKEUP.includes(id)) return FIRST_RATING;
  const set = Number(id.slice(2));
  const rating = ratings[set];
  if (!rating) throw new Error(`Set ${set} has no stars and styles in content/cfg/item_db/worth.ts`);
  const [stars, ...rest] = rating;
  return isMakeup(type) ? [Math.max(2, stars), ...rest] : rating;
}

function worthOf({ id, type, rating, more }: Wear): Partial<ItemRow> {
  // "No gloves" are worth nothing.
  if (more.quality === 0) return {};
  if (rating) return scores(...rating);
  const inSet = ratingInSet(id, type);
  const [stars, first, second, kind] = inSet;
  return { ...scores(stars, first, second), ...(kind !== 'gift' && price(type, inSet)) };
}

/** The whole wardrobe with its scores and prices. */
export const wares: readonly Wear[] = wardrobe.map((wear) => ({ ...wear, more: { ...worthOf(wear), ...wear.more } }));
