import type { TableContent } from '../../src/tables/registry';
import { energyLevels } from '../summer/stages';

export default Object.fromEntries(
  energyLevels.map((row) => [row.level, row]),
) satisfies TableContent<'summer_parkour_energy_level_db'>;
