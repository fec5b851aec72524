/*
 * Turns each ornament into a row that borrows its icon and model from the wardrobe's item for the
 * same design.
 */
import type { TableContent } from '../../src/tables/registry';
import { ornaments } from '../garments/ornaments';
import { partOf } from '../models/wardrobe/garments';
import { itemRow } from '../models/wardrobe/wear';
import { byId } from '../pipeline/byId';

export default byId(
  ornaments.map(({ id, design, desc, isFree }) => {
    // The item needs a `viewList` with an entry, because the first one becomes the model.
    const { id: itemId, name, icon, viewList } = itemRow(partOf(design));
    return { id, name, desc, icon, modelId: viewList![0]!, itemId, defaultAmount: isFree ? 1 : 0 };
  }),
) satisfies TableContent<'paint_hangings_db'>;
