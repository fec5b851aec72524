/** Cards that belong together, on their pictures. */
import type { CardGroupRow } from '../../src/tables/cards';
import type { TableContent } from '../../src/tables/registry';
import { groupPicture, groups, groupTitle, placesIn } from '../cards/groups';
import { byId } from '../pipeline/byId';

export default byId(
  groups.map((group): CardGroupRow => {
    const { id, reward } = group;
    // Places count from 1, so a group with three places gets the keys 1, 2 and 3 in
    // cardGroupContent.
    const content = placesIn(group).map((place, index) => [index + 1, place] as const);
    // The fields of the reward lie directly in the row. They are spread last and would replace a
    // field of the same name.
    return {
      id,
      order: id,
      cardGroupNameIcon: groupTitle(id),
      imgBg: groupPicture(id),
      cardGroupContent: Object.fromEntries(content),
      ...reward,
    };
  }),
) satisfies TableContent<'card_group_db'>;
