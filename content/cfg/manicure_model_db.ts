/*
 * Numbers the nail models from 1 in list order, so reordering the list changes their ids.
 */
import type { TableContent } from '../../src/tables/registry';
import { nailModels } from '../manicure/visitors';
import { byId } from '../pipeline/byId';

export default byId(
  nailModels.map((modelId, index) => ({ id: index + 1, modelId })),
) satisfies TableContent<'manicure_model_db'>;
