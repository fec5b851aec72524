import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { stages } from '../summer/stages';

export default byId(stages) satisfies TableContent<'summer_parkour_stage_db'>;
