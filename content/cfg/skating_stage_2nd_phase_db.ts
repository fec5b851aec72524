/** The flights from the chaser. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { trackRows } from '../skating/stages';

export default byId(trackRows('2nd_stage')) satisfies TableContent<'skating_stage_2nd_phase_db'>;
