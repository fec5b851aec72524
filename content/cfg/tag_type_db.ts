/** The tags of the styles: their icons show them. */
import type { TableContent } from '../../src/tables/registry';
import { styles, tagOf } from '../models/wardrobe/wear';

export default styles.map((style) => ({
  icon: `res/ui/tag/${tagOf(style)}.png`,
})) satisfies TableContent<'tag_type_db'>;
