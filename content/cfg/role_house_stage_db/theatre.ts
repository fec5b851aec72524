/** The case of the theatre, and the special stage of the detectives. */
import type { TableContent } from '../../../src/tables/registry';
import { theatreStories } from '../../houses/cases';
import { caseRows } from '../../houses/stageRows';

export default caseRows(theatreStories) satisfies TableContent<'role_house_stage_db'>;
