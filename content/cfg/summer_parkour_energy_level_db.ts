import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';
import { energyLevels } from '../summer/stages';

export default byKey('level', energyLevels) satisfies TableContent<'summer_parkour_energy_level_db'>;
