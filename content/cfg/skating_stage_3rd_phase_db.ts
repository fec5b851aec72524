/** The tracks on which the player collects pieces of fans. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { trackRows } from '../skating/stages';

export default byId(trackRows('3rd_stage')) satisfies TableContent<'skating_stage_3rd_phase_db'>;
