/** What the doll wears, from her eyebrows to what she holds in her hand. */
import { paintedWith } from '../../models/wardrobe/painting';
import { wardrobe } from '../../models/wardrobe/wardrobe';
import { itemRow } from '../../models/wardrobe/wear';
import { lentIn } from '../level_db/loans';
import { table } from './row';

/** There is something to play with from the start: the plainest makeup of each type. */
const MAKEUP = [0, 1, 2, 3, 4, 5, 6];
const GIFTS = 4;
const gifts = MAKEUP.flatMap((makeup) =>
  wardrobe
    .filter(({ type, more }) => type === makeup && more.quality)
    .sort((one, other) => one.more.quality! - other.more.quality!)
    .slice(0, GIFTS),
);

export default table(
  wardrobe.map((wear) => {
    const stageFreeIds = lentIn(wear.id);
    return {
      ...itemRow(wear),
      ...paintedWith[wear.type],
      ...(stageFreeIds.length > 0 && { stageFreeIds }),
      ...(gifts.includes(wear) && { initCount: 1 }),
    };
  }),
);
