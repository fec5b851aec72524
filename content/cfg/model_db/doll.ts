/** The doll and what she wears. */
import type { TableContent } from '../../../src/tables/registry';
import { views } from '../../models/wardrobe/wardrobe';
import { modelRow } from '../../models/wardrobe/wear';

export default Object.fromEntries(
  [...views].map(([id, view]) => [id, modelRow(view)]),
) satisfies TableContent<'model_db'>;
