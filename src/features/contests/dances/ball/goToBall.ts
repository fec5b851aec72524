import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { PanelBase } from '../../../../ui/base/PanelBase';

/** Statistics event: the player goes to draw. */
const GOES_TO_DRAW = 2102;

/** Opens the pad for a new drawing. The panels that led there close, and so does a pad that is already open. */
export function goToBall(...openers: readonly PanelBase[]) {
  GameStatistics.statisCommonEvent(GOES_TO_DRAW);
  const former = mgrPanel.findViewByName('PanelDanceDraw');
  mgrAlert.openPanelLoading('PanelDanceDraw', undefined, () => {
    former?.close(true);
    for (const opener of openers) opener.close(true);
  });
}
