import type { Faces } from '../../contracts/faces';
import { registry } from '../../core/registry';

/** How far the player is with a quest. FAIL: a limit was passed. COMMITABLE: the reward waits. */
export const QUEST_STATE = { NONE: 0, UPDATABLE: 1, FAIL: 2, COMMITABLE: 3, FINISHED: 4 } as const;
QUEST_STATE satisfies Faces['QUEST_STATE'];
registry.QUEST_STATE = QUEST_STATE;
