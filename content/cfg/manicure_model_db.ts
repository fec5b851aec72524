import type { TableContent } from '../../src/tables/registry';
import { nailModels } from '../manicure/visitors';

export default Object.fromEntries(
  nailModels.map((modelId, index) => [index + 1, { id: index + 1, modelId }]),
) satisfies TableContent<'manicure_model_db'>;
