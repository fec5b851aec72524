/** The other skaters. A good run can still reach the first place. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { trackRows } from '../skating/stages';

/** How many seconds the first track takes without a stop, and how many more each later one. */
const SECONDS = { first: 30, more: 2 };

export default byId(
  trackRows('stage').map(({ id }) => {
    const usual = SECONDS.first + SECONDS.more * (id - 1);
    const initTime = [usual + 8, usual + 45] as const;
    return { id, stageId: id, playerCount: 40, initTime, subTime: [0, 2] as const, minTime: usual, showCount: 20 };
  }),
) satisfies TableContent<'skating_stage_rank_db'>;
