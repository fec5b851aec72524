/** What the doll wears, from her eyebrows to what she holds in her hand. */
import { paintedWith } from '../../models/wardrobe/painting';
import { wardrobe } from '../../models/wardrobe/wardrobe';
import { itemRow } from '../../models/wardrobe/wear';
import { lentIn } from '../level_db/loans';
import { table } from './row';

export default table(
  wardrobe.map((wear) => {
    const stageFreeIds = lentIn(wear.id);
    return { ...itemRow(wear), ...paintedWith[wear.type], ...(stageFreeIds.length > 0 && { stageFreeIds }) };
  }),
);
