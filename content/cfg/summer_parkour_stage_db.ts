import type { TableContent } from '../../src/tables/registry';
import { stages } from '../summer/stages';

export default Object.fromEntries(stages.map((row) => [row.id, row])) satisfies TableContent<'summer_parkour_stage_db'>;
