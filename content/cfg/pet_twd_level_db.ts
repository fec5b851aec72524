/** The levels that end in a greeting card for the butterfly. */
import type { TableContent } from '../../src/tables/registry';
import { butterflyLevels } from '../levels/sideLevels';

export default Object.fromEntries(
  butterflyLevels.map((level) => [level.id, level]),
) satisfies TableContent<'pet_twd_level_db'>;
