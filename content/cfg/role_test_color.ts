/** The colours of the fate test are the qualities in its bottles. */
import type { TableContent } from '../../src/tables/registry';
import { bottlePicture, qualities } from '../fate/qualities';

export default Object.fromEntries(
  qualities.map((_, id) => [id, { id, icon: bottlePicture(id) }]),
) satisfies TableContent<'role_test_color'>;
