/** The function with which the sources of `quest_db` and `goal_db` write a quest with a single goal. */
import type { GoalRow, QuestRow } from '../../../src/tables/progress';

export interface Task {
  readonly quest: QuestRow;
  readonly goal: GoalRow;
}

export type Wanted = readonly [action: GoalRow['actionId'], value: number, target?: string];

/** Quest and goal have the same id. */
export const task = (
  id: string,
  quest: Omit<QuestRow, 'id' | 'goals'>,
  [actionId, value, targetId = '']: Wanted,
): Task => ({
  quest: { id, goals: [id], ...quest },
  goal: { id, actionId, value, targetId, type: 'min', name: quest.name },
});
