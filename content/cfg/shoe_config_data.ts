/** Where the parts of shoes and feet are on the figure. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { shoeParts } from '../shoes/parts';

export default byId(
  shoeParts.map(({ id, views }) => ({ id, layoutList: views.map(({ pos }) => ({ pos, scl: 1, rot: 0 })) })),
) satisfies TableContent<'shoe_config_data'>;
