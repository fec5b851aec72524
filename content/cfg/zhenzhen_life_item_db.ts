/** The choices that fall in the life story. */
import type { TableContent } from '../../src/tables/registry';
import { categories, choicePicture, choices } from '../lives/choices';

export default Object.fromEntries(
  choices.map(({ category }, index) => {
    const row = { id: index + 1, iconUrl: choicePicture(index), category: categories[category].id, score: 1 };
    return [row.id, row];
  }),
) satisfies TableContent<'zhenzhen_life_item_db'>;
