import { MATCHING_GROUP } from '../../src/tables/classroom';
import type { TableContent } from '../../src/tables/registry';
import { cardUrl, pairs } from '../classroom/homework/pairs';
import { byId } from '../pipeline/byId';
import { namesOf } from '../pipeline/namesOf';

const groups = namesOf(MATCHING_GROUP);
/** The pairs of all groups. Their cards are numbered in this order, each left one before its partner. */
export const allPairs = groups.flatMap((group) => pairs[group].map(([tone]) => ({ group, tone })));
const cards = allPairs.flatMap(({ group, tone }) => [cardUrl(group, tone, 'left'), cardUrl(group, tone, 'right')]);

export default byId(
  cards.map((icon, index) => ({ id: index + 1, icon })),
) satisfies TableContent<'class_matching_item_db'>;
