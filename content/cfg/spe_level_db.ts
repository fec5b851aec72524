/** The special levels, which give the pieces of the princess's staff. */
import type { TableContent } from '../../src/tables/registry';
import { specialLevels } from '../levels/sideLevels';

export default specialLevels satisfies TableContent<'spe_level_db'>;
