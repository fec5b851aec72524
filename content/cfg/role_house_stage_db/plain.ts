/** The stages of the plain chapters, and the one that the tutorial plays instead of the first. */
import type { TableContent } from '../../../src/tables/registry';
import { stageRows } from '../../houses/stageRows';

const ids = Array.from({ length: 12 }, (_, index) => `${index + 1}`);

export default stageRows([...ids, '999']) satisfies TableContent<'role_house_stage_db'>;
