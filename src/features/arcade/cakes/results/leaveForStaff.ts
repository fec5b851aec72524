import { _G } from '../../../../core/_G';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { flyEnergy } from '../energyBar';
import { PanelDouFuLevelPZ } from '../levels/PanelDouFuLevelPZ';

interface Run {
  readonly bNewPiece: boolean;
  readonly score: number;
  /** Where the energy flies from. */
  readonly from: Sprite;
}

/**
 * Leaves a run, and shows a new chip in its mirror. Without one, the energy flies to the bar of the level screen.
 */
export function leaveForStaff({ bNewPiece, score, from }: Run) {
  const levels = mgrPanel.findPanel(PanelDouFuLevelPZ);
  if (bNewPiece) mgrAlert.openPanelLoading('PanelStavesPeiZheng', { bNewPiece, score: 0 });
  else if (score > 0 && levels) flyEnergy(from.localToGlobal({ x: 0, y: 0 }), levels.barMask, 3, 1);
  _G.sendMsg('MSG_CLOSE_DOU_FU_GAME');
}
