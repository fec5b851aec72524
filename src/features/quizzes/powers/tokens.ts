/** The five drops of the water trial. Each has a character on it, and together they say "我爱澈王子". */
import type { ItemId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import { Label, type Sprite } from '../../../platform';
import { type FieldsOf, numbered } from '../../../ui/base/withNodes';

export const TOKENS: readonly ItemId[] = [
  'power_test_water1',
  'power_test_water2',
  'power_test_water3',
  'power_test_water4',
  'power_test_water5',
];

const PLACES = [1, 2, 3, 4, 5] as const;
/** The pictures of the drops in a view, for `withNodes`. */
export const TOKEN_NODES = numbered('cc_imageIcon', PLACES, 'Sprite');

export const picturesOf = (view: FieldsOf<typeof TOKEN_NODES>): readonly Sprite[] =>
  PLACES.map((place) => view[`imageIcon${place}`]);

export const tokenCounts = () => TOKENS.map((token) => models.mItem.getItemCount(token));

/** Shows how many drops of each kind the player has. Missing ones are grey. */
export function showCounts(pictures: readonly Sprite[], counts: readonly number[]) {
  for (const [index, picture] of pictures.entries()) {
    const count = counts[index] ?? 0;
    picture.gray = count <= 0;
    const label = picture.getChildByName('count', Label)!;
    label.visible = count > 0;
    label.text = `*${count}`;
  }
}
