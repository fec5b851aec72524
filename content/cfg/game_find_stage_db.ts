/** The cases. Any other child may stand beside the culprit, because nobody else has her things. */
import type { TableContent } from '../../src/tables/registry';
import { culprits, idOf, suspects, thingPath } from '../clues/suspects';
import { byId } from '../pipeline/byId';

const rows = culprits.map((place, id) => {
  const culprit = suspects[place]!;
  const [first, second, third] = culprit.clues;
  return {
    id,
    itemUrls: [thingPath(first), thingPath(second), thingPath(third)] as const,
    roleIds: suspects.filter((suspect) => suspect !== culprit).map(idOf),
    findRoleId: idOf(culprit),
  };
});

export default byId(rows) satisfies TableContent<'game_find_stage_db'>;
