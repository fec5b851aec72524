/** The levels that end in a greeting card for the butterfly. */
import type { TableContent } from '../../src/tables/registry';
import { butterflyLevels } from '../levels/sideLevels';
import { byId } from '../pipeline/byId';

export default byId(butterflyLevels) satisfies TableContent<'pet_twd_level_db'>;
