/** The guardians of each star sign, by the player's age. */
import type { ConstellationTestOverRow } from '../../src/tables/quizzes';
import type { TableContent } from '../../src/tables/registry';
import type { Range } from '../../src/tables/types';
import { byId } from '../pipeline/byId';
import { signs } from '../signs/signs';

const AGES: readonly Range[] = [
  [1, 7],
  [8, 12],
  [13, 99],
];
/** The spirits come to everybody, about every second time. */
const ALL: Range = [1, 99];

export default byId(
  signs.map(
    ({ guardians, spirit }, index): ConstellationTestOverRow => ({
      id: index + 1,
      constellationId: index + 1,
      age: spirit ? [...AGES, ALL] : AGES,
      roleId: spirit ? [...guardians, spirit] : guardians,
    }),
  ),
) satisfies TableContent<'constellation_test_over_db'>;
