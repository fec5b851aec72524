/** The tracks of the third phase, of which one is drawn for each run. */
import type { TableContent } from '../../src/tables/registry';

export default {
  1: { id: 1, stageModelId: 'fashion_skating_3rd_stage_01', normalSpeed: 4.5, quickenSpeed: 7, quickenDuration: 3 },
} satisfies TableContent<'skating_stage_3rd_phase_db'>;
