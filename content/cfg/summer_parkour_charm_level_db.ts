import type { TableContent } from '../../src/tables/registry';
import { charmLevels } from '../summer/stages';

export default Object.fromEntries(
  charmLevels.map((row) => [row.level, row]),
) satisfies TableContent<'summer_parkour_charm_level_db'>;
