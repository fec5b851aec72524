/** The levels that end in rice dumplings for the candy box. */
import type { TableContent } from '../../src/tables/registry';
import { candyBoxLevels } from '../levels/sideLevels';
import { byId } from '../pipeline/byId';

export default byId(candyBoxLevels) satisfies TableContent<'candy_box_level_db'>;
