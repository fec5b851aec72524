/** The activities that an ad must open, if the channel wants this. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

export default byId([
  { id: 65, type: 1, advId: 'unlock_role_house_wgl', houseId: 'House_WGL' },
  { id: 66, type: 1, advId: 'unlock_role_house_ttb', houseId: 'House_TTB' },
  { id: 71, type: 2, advId: 'unlock_class_course', unlockid: 'manicure' },
]) satisfies TableContent<'hot_activity_adunlock_db'>;
