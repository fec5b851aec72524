import type { ContractIdx } from '../../contracts/rows';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import type { PanelBase } from '../../ui/base/PanelBase';

/**
 * Calls a character from a panel. From now on she is the player's, and the ceremony ends on the hub, without any other
 * panel. With `skipRelease` nobody says goodbye before it.
 */
export function callCharacter(panel: PanelBase, nextContract: ContractIdx, skipRelease = false) {
  const ceremony = new registry.ContractAnim({
    nextContract,
    finishCallback: () => {
      ceremony.destroy();
      mgrPanel.closeLayer(PANEL_LAYER.UI);
    },
  });
  panel.resNode.addChild(ceremony).startAnim(undefined, skipRelease);
}
