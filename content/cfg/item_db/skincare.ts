/** What the doll wears during skincare. Nobody owns these parts. Without a subtype, no list shows them. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { skincareParts } from '../../models/wardrobe/skincare';
import { itemRow } from '../../models/wardrobe/wear';
import { table } from './row';

export default table(
  skincareParts.map((wear) => ({
    ...itemRow(wear),
    subType: undefined,
    icon: `res/icon/part/${wear.type === PART_TYPE.dress ? '12080' : '14080'}.png`,
  })),
);
