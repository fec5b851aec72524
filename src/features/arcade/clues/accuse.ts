import type { FindRoleId } from '../../../contracts/rows';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import type { PanelBase } from '../../../ui/base/PanelBase';

/** Statistics event: who was chosen. */
const CHOSEN = 20033;

/** Names somebody as the one who took the key. The panel that asked gives way to the result. */
export function accuse(panel: PanelBase, selectedRoleId: FindRoleId, findRoleId: FindRoleId) {
  if (panel.isClosing) return;
  GameStatistics.statisCommonEvent(CHOSEN, selectedRoleId);
  mgrPanel.openPanel('PanelGameFindRoleResult', { selectedRoleId, findRoleId });
  panel.close();
}
