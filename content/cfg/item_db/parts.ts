/** What the doll wears, from her eyebrows to what she holds in her hand. */
import { wardrobe } from '../../models/wardrobe/wardrobe';
import { itemRow } from '../../models/wardrobe/wear';
import { table } from './row';

export default table(wardrobe.map(itemRow));
