import type { ContractIdx } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import type { PanelBase } from '../../ui/base/PanelBase';
import { mgrAlert } from '../mgrAlert';
import { mgrGame } from './mgrGame';

/** The question whether a character shall come in the place of the one under contract, who may be the same. */
export const contractQuestion = (character: ContractIdx) =>
  mgrGame.contractIndex === character
    ? '你的契约仙子就是当前的仙子，要再缔结一次吗？'
    : '你已经和其他仙子缔结了契约，要换仙子吗？';

export function askBeforeContract(character: ContractIdx, agree: Done, cancel: Done = _G.EMPTY_FUN) {
  mgrAlert.alertDialog(contractQuestion(character), '提示', agree, cancel);
}

/**
 * Calls a character from a panel. From now on she is the player's, and the ceremony ends on the hub, without any other
 * panel. With `skipRelease` nobody says goodbye before it.
 */
export function callCharacter(panel: PanelBase, nextContract: ContractIdx, skipRelease = false) {
  // It would end with the panel, and leave an empty screen.
  if (panel.isClosing) return;
  const ceremony = new registry.ContractAnim({
    nextContract,
    finishCallback: () => {
      ceremony.destroy();
      mgrPanel.closeLayer(PANEL_LAYER.UI);
    },
  });
  panel.resNode.addChild(ceremony).startAnim(undefined, skipRelease);
}
