/** The friends who can be invited into the houses. The strip shows the last first. */
import type { TableContent } from '../../src/tables/registry';
import { friends } from '../houses/friends';
import { byId } from '../pipeline/byId';

export default byId(
  friends.map((spineId, index) => ({ id: `${index + 1}`, spineId, iconUrl: `res/icon_head/${spineId}.png` })),
) satisfies TableContent<'house_role_db'>;
