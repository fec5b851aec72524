/** What the doll wears, from her eyebrows to what she holds in her hand. */

import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { paintedWith } from '../../models/wardrobe/painting';
import { wardrobe } from '../../models/wardrobe/wardrobe';
import { itemRow } from '../../models/wardrobe/wear';
import clothesToWin from '../drop_db/clothes';
import { FIRST_DRESS } from '../level_db/commissions';
import { lentIn, visits } from '../level_db/loans';
import { lineOf } from './partLines';
import { table } from './row';

/** The player owns the few plainest parts of each of these types from the start, to have something to play with. */
const MAKEUP = [
  PART_TYPE.eyebrows,
  PART_TYPE.lashes,
  PART_TYPE.eyeShadow,
  PART_TYPE.lenses,
  PART_TYPE.blush,
  PART_TYPE.lips,
  PART_TYPE.sticker,
];
const GIFTS = 4;
const gifts = MAKEUP.flatMap((makeup) =>
  wardrobe
    .filter(({ type, more }) => type === makeup && more.quality)
    .sort((one, other) => one.more.quality! - other.more.quality!)
    .slice(0, GIFTS),
);

/** What games and clients give cannot be bought, or winning it would mean nothing. */
const prizes = new Set([
  ...Object.values(clothesToWin).flatMap(({ items }) => items.map(({ id }) => id)),
  ...visits.flatMap(({ piece }) => piece?.id ?? []),
  FIRST_DRESS,
]);

/** An ad in the makeup room gives these for good: one thing of each list, so that every list has a present. */
const PRESENTS = '10083 11083 12082 13083 14083 15083 16082 17081 21083 23083 24083 25002'.split(' ');

export default table(
  wardrobe.map((wear) => {
    const stageFreeIds = lentIn(wear.id);
    return {
      ...itemRow(wear),
      desc: lineOf(wear),
      ...paintedWith[wear.type],
      ...(stageFreeIds.length > 0 && { stageFreeIds }),
      ...(prizes.has(wear.id) && { costItem: undefined, costCount: undefined }),
      ...(PRESENTS.includes(wear.id) && { bAdvGet: true }),
      ...(gifts.includes(wear) && { initCount: 1 }),
    };
  }),
);
