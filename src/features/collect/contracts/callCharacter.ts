import type { ContractIdx } from '../../../contracts/rows';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import type { PanelBase } from '../../../ui/base/PanelBase';
import { ContractAnim } from './ContractAnim';

/**
 * Calls a character from a panel. From now on she is the player's, and the ceremony ends on the hub, without any other
 * panel. With `skipRelease` nobody says goodbye before it.
 */
export function callCharacter(panel: PanelBase, nextContract: ContractIdx, skipRelease = false) {
  const ceremony = new ContractAnim({
    nextContract,
    finishCallback: () => {
      ceremony.destroy();
      mgrPanel.closeLayer(PANEL_LAYER.UI);
    },
  });
  panel.resNode.addChild(ceremony).startAnim(undefined, skipRelease);
}
