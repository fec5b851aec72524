/** Parts that customers of the tailor's shop bring: the ballet suit. */
import { SUITID_NAME_MAP } from '../../src/data/constants/collectIds';
import type { TableContent } from '../../src/tables/registry';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import { byId } from '../pipeline/byId';

export default byId(
  partsOfSet(Number(SUITID_NAME_MAP.WDRQ)).map((id) => ({ id })),
) satisfies TableContent<'make_cloth_drop_items_db'>;
