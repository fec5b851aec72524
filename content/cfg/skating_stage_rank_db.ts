/** The other skaters. Who takes all that helps her on her way can still reach the first place. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { trackRows } from '../skating/stages';

/** How many seconds the first track takes without a stop, and how many more each later one. */
const SECONDS = { first: 30, more: 2 };
/** The fastest of the others gains a second on her way. The slowest has fallen, but arrives within the time. */
const GAINED = 1;
const LOST = 4;
/** Each of the others gets a second faster about every twenty days, so the list still changes after months. */
const DAILY = [-18, 1] as const;

export default byId(
  trackRows('stage').map(({ id }) => {
    const usual = SECONDS.first + SECONDS.more * (id - 1);
    const minTime = usual - GAINED;
    const initTime = [minTime, usual + LOST] as const;
    return { id, stageId: id, playerCount: 40, initTime, subTime: DAILY, minTime, showCount: 20 };
  }),
) satisfies TableContent<'skating_stage_rank_db'>;
