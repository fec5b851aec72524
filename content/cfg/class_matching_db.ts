/*
 * Ties the two cards of each pair together by ids computed from the pair's place in allPairs, the
 * same order that numbers the cards in class_matching_item_db.
 */
import { MATCHING_GROUP } from '../../src/tables/classroom';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { allPairs } from './class_matching_item_db';

/**
 * Each pair takes two card ids: index 0 gets 1 and 2, index 3 gets 7 and 8.
 */
export default byId(
  allPairs.map(({ group }, index) => ({
    id: index + 1,
    gid: MATCHING_GROUP[group],
    itemId1: 2 * index + 1,
    itemId2: 2 * index + 2,
  })),
) satisfies TableContent<'class_matching_db'>;
