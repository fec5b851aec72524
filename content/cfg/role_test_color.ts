/** The colours of the fate test are the qualities in its bottles. */
import type { TableContent } from '../../src/tables/registry';
import { bottlePicture, qualities } from '../fate/qualities';
import { byId } from '../pipeline/byId';

export default byId(
  qualities.map((_, id) => ({ id, icon: bottlePicture(id) })),
) satisfies TableContent<'role_test_color'>;
