import type { FindRoleId } from '../../../contracts/rows';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { PanelBase } from '../../../ui/base/PanelBase';

/** Statistics event: who was chosen. */
const CHOSEN = 20033;

/** Accuses somebody of taking the key. The panel that asked is replaced by the result. */
export function accuse(panel: PanelBase, selectedRoleId: FindRoleId, findRoleId: FindRoleId) {
  GameStatistics.statisCommonEvent(CHOSEN, selectedRoleId);
  mgrAlert.openPanelLoading('PanelGameFindRoleResult', { selectedRoleId, findRoleId });
  panel.close();
}
