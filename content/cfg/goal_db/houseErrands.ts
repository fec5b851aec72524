/** How many snacks the friends in the houses must eat. */
import type { GoalRow } from '../../../src/tables/progress';
import type { TableContent } from '../../../src/tables/registry';
import { errands } from '../../houses/errands';
import { byId } from '../../pipeline/byId';

export default byId(
  errands.map(
    ({ goal, snacks }): GoalRow => ({
      id: goal,
      actionId: 'ROLE_HOUSE',
      targetId: 'eat',
      type: 'min',
      value: snacks,
      name: '给小伙伴送点心',
    }),
  ),
) satisfies TableContent<'goal_db'>;
