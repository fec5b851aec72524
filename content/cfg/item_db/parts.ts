/** What the doll wears, from her eyebrows to what she holds in her hand. */
import { MAKEUP_TYPES } from '../../../src/data/constants/makeupTypes';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { CURRENCY } from '../../../src/tables/items';
import { partAwards } from '../../ladder/awards';
import { paintedWith } from '../../models/wardrobe/painting';
import { itemRow } from '../../models/wardrobe/wear';
import clothesToWin from '../drop_db/clothes';
import { FIRST_DRESS } from '../level_db/commissions';
import { lentIn, visits } from '../level_db/loans';
import { catClothes } from '../pay_db/catShop';
import { lineOf } from './partLines';
import { firstOutfits, promotionPrices } from './promotion';
import { table } from './row';
import { wares } from './worth';

/** From the start the player owns the few plainest parts of each of these types, to have something to play with. */
const MAKEUP = [...MAKEUP_TYPES, PART_TYPE.sticker];
const GIFTS = 4;
/** The player owns one of each of these, so that every wish for it can be met. */
const ACCESSORIES = [
  PART_TYPE.headdress,
  PART_TYPE.earrings,
  PART_TYPE.necklace,
  PART_TYPE.gloves,
  PART_TYPE.wings,
  PART_TYPE.heldInHand,
];
/**
 * What games, clients, the ladder and the lucky cat give is not sold in the part shop; otherwise winning it would mean
 * nothing.
 */
const prizes = new Set([
  ...Object.values(clothesToWin).flatMap(({ items }) => items.map(({ id }) => id)),
  ...visits.flatMap(({ piece }) => piece?.id ?? []),
  ...partAwards.map(({ partId }) => partId),
  ...catClothes,
  FIRST_DRESS,
]);

/** If a game gives a part that the player already has, it turns into this many coins for each star. */
const SPARE_PRICE = 200;
const soldIfSpare = (stars: number) => ({ autoSell: true, sellItemId: CURRENCY.coin, sellPrice: SPARE_PRICE * stars });

/** An ad in the makeup room gives these for good: one thing in each list, so that every list has a present. */
const PRESENTS = '10083 11083 12082 13083 14083 15083 16082 17081 21083 23083 24083 25002'.split(' ');

/** The parts of a suit share their last digits. A gift must not complete the suit with which a player starts. */
const suitOf = (id: string) => id.slice(2);
const firstSuits = new Set([...firstOutfits].map(suitOf));
const isGift = (id: string) => !prizes.has(id) && !PRESENTS.includes(id) && !firstSuits.has(suitOf(id));
const byPlainness = (wanted: number) =>
  wares
    .filter(({ type, more }) => type === wanted && more.quality)
    .sort((one, other) => one.more.quality! - other.more.quality!);
const gifts = [
  ...MAKEUP.flatMap((type) => byPlainness(type).slice(0, GIFTS)),
  ...ACCESSORIES.flatMap((type) => byPlainness(type).find(({ id }) => isGift(id)) ?? []),
];
const prices = promotionPrices(wares, gifts);

export default table(
  wares.map((wear) => {
    const stageFreeIds = lentIn(wear.id);
    return {
      ...itemRow(wear),
      desc: lineOf(wear),
      ...(wear.more.quality && soldIfSpare(wear.more.quality)),
      ...paintedWith[wear.type],
      ...(stageFreeIds.length > 0 && { stageFreeIds }),
      ...(prizes.has(wear.id) && { costItem: undefined, costCount: undefined }),
      ...(PRESENTS.includes(wear.id) && { bAdvGet: true }),
      num2: prices.get(wear),
      ...(gifts.includes(wear) && { initCount: 1 }),
    };
  }),
);
