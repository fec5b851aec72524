/** The case of the theatre, and the special stage of the detectives. */
import type { TableContent } from '../../../src/tables/registry';
import { stageRows } from '../../houses/stageRows';

export default stageRows(['51', '52', '53', '54', '55', '101'], {
  usableRoleIds: ['1', '2', '3', '4'],
}) satisfies TableContent<'role_house_stage_db'>;
