/** The choices that fall in the life story. */
import type { TableContent } from '../../src/tables/registry';
import { categories, choicePicture, choices } from '../lives/choices';
import { byId } from '../pipeline/byId';

export default byId(
  choices.map(({ category }, index) => ({
    id: index + 1,
    iconUrl: choicePicture(index),
    category: categories[category].id,
    score: 1,
  })),
) satisfies TableContent<'zhenzhen_life_item_db'>;
