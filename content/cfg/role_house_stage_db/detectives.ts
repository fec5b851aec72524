/** The cases of the jade palace and of the land of the setting sun. Each starts with a short story. */
import type { TableContent } from '../../../src/tables/registry';
import { caseStories } from '../../houses/cases';
import { stageRows } from '../../houses/stageRows';

export default stageRows(Object.keys(caseStories), (id) => ({
  usableRoleIds: ['1', '2', '3', '4'],
  cinemaId: caseStories[id],
})) satisfies TableContent<'role_house_stage_db'>;
