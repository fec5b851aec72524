/** The levels that end in rice dumplings for the candy box. */
import type { TableContent } from '../../src/tables/registry';
import { candyBoxLevels } from '../levels/sideLevels';

export default Object.fromEntries(
  candyBoxLevels.map((level) => [level.id, level]),
) satisfies TableContent<'candy_box_level_db'>;
