import type { ShoeType } from '../../../data/constants/features';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { ShoeSuitId } from '../../../tables/shoes';

/** Opens the making of a shoe for the princess whom the player has chosen. */
export const openFitting = (type: ShoeType, selectShoeRoleIdx: ShoeSuitId) =>
  mgrAlert.openPanelLoading('PanelShoeSelect', { type, selectShoeRoleIdx });
