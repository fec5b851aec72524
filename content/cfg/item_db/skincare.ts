/** What the doll wears during skincare. Nobody owns these parts. Without a subtype, no list shows them. */
import { skincareParts } from '../../models/wardrobe/skincare';
import { itemRow } from '../../models/wardrobe/wear';
import { table } from './row';

export default table(
  skincareParts.map((wear) => ({ ...itemRow(wear), subType: undefined, icon: 'res/icon/part/14080.png' })),
);
