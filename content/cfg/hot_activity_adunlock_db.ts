/** Where activities lead if the channel requires ads to open them. */
import type { TableContent } from '../../src/tables/registry';

export default {
  65: { id: 65, type: 1, advId: 'unlock_role_house_wgl', houseId: 'House_WGL', jumpName: 'PanelRoleHouse' },
  66: { id: 66, type: 1, advId: 'unlock_role_house_ttb', houseId: 'House_TTB', jumpName: 'PanelRoleHouse' },
  71: { id: 71, type: 2, advId: 'unlock_class_course', unlockid: 'manicure', jumpName: 'PanelManicureShop' },
} satisfies TableContent<'hot_activity_adunlock_db'>;
