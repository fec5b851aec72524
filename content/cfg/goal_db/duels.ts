/** What earns the parts of the ladder. */
import type { TableContent } from '../../../src/tables/registry';
import { awardGoals } from '../../ladder/awards';
import { byId } from '../../pipeline/byId';

export default byId(awardGoals) satisfies TableContent<'goal_db'>;
