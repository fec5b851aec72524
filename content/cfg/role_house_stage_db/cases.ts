/** The cases of the detectives, and their special stage. Each starts with a short story. */
import type { TableContent } from '../../../src/tables/registry';
import { caseStories } from '../../houses/cases';
import { caseRows } from '../../houses/stageRows';

export default caseRows(caseStories) satisfies TableContent<'role_house_stage_db'>;
