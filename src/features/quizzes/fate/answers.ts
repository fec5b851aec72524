/** Which answers of the fate test the player knows. */
import type { RoleId } from '../../../contracts/rows';
import { sort_db_by_order } from '../../../core/tools/lists';
import { db } from '../../../data/tables/db';
import { mgrRoleTest } from '../mgrRoleTest';

export const answersInOrder = () => Object.values(db.get_role_test_answer_map()).sort(sort_db_by_order);

/** The player knows an answer if she has met the character in a test, or if an ad has shown it. */
export const isAnswerKnown = (role: RoleId) => mgrRoleTest.checkIsTested(role) || mgrRoleTest.getRecordTestAd(role);
