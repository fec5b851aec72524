import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';
import { charmLevels } from '../summer/stages';

export default byKey('level', charmLevels) satisfies TableContent<'summer_parkour_charm_level_db'>;
