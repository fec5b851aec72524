import { MATCHING_GROUP } from '../../src/tables/classroom';
import type { TableContent } from '../../src/tables/registry';
import { cardUrl, pairs } from '../classroom/homework/pairs';
import { byId } from '../pipeline/byId';

const groups = Object.keys(MATCHING_GROUP) as (keyof typeof MATCHING_GROUP)[];
/** All cards in the order of their ids. */
export const cards = groups.flatMap((group) =>
  pairs[group].flatMap(([tone]) => (['left', 'right'] as const).map((side) => ({ group, tone, side }))),
);

export default byId(
  cards.map(({ group, tone, side }, index) => ({ id: index + 1, icon: cardUrl(group, tone, side) })),
) satisfies TableContent<'class_matching_item_db'>;
