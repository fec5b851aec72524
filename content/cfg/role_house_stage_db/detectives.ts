/** The cases of the jade palace and of the land of the setting sun. Each starts with a short story. */
import type { TableContent } from '../../../src/tables/registry';
import { caseStories } from '../../houses/cases';
import { caseRows } from '../../houses/stageRows';

export default caseRows(caseStories) satisfies TableContent<'role_house_stage_db'>;
