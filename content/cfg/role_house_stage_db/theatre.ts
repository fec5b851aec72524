/** The case of the theatre, and the special stage of the detectives. */
import type { TableContent } from '../../../src/tables/registry';
import { theatreStories } from '../../houses/cases';
import { stageRows } from '../../houses/stageRows';

export default stageRows(Object.keys(theatreStories), (id) => ({
  usableRoleIds: ['1', '2', '3', '4'],
  cinemaId: theatreStories[id],
})) satisfies TableContent<'role_house_stage_db'>;
