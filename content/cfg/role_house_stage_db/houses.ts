/** The puzzles that the houses offer. */
import type { TableContent } from '../../../src/tables/registry';
import { puzzlePrizes } from '../../houses/prizes';
import { stageRows } from '../../houses/stageRows';

export default stageRows(puzzlePrizes.map(({ stageId }) => stageId)) satisfies TableContent<'role_house_stage_db'>;
