import type { Done } from '../../../contracts/shared';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { RoleHouseTriggerStageEventRow } from '../../../tables/role-house';

/**
 * Opens the page on which a character offers the prize of a solved puzzle, for an ad. While there are no ads, it is a
 * present. `end` runs in any case.
 */
export function offerPrize(event: Readonly<RoleHouseTriggerStageEventRow>, end?: Done) {
  const { id: eventId, rewardItemId: itemId, bRoleHousePartUpgrade } = event;
  const point = bRoleHousePartUpgrade ? 'role_house_part_upgrade' : 'role_house_part_get';
  if (!mgrAdv.getActive(point)) {
    mgrAlert.addAndAlert({ itemId, count: 1 }, null, end);
    return;
  }
  mgrAdv.statisVideoShow(point);
  const panel = bRoleHousePartUpgrade ? 'PanelRoleHousePartUpgrade' : 'PanelRoleHousePartGet';
  mgrAlert.openPanelLoading(panel, { itemId, eventId, fOnClose: end });
}
