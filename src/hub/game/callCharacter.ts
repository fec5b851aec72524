import type { ContractIdx } from '../../contracts/rows';
import type { Done, Power } from '../../contracts/shared';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import type { PanelBase } from '../../ui/base/PanelBase';
import { fadeOut } from '../../ui/effects/entrances';
import { mgrAlert } from '../mgrAlert';
import { mgrGame } from './mgrGame';

/** The question before a character replaces the one under contract, who can be the same one. */
export const contractQuestion = (character: ContractIdx) =>
  mgrGame.contractIndex === character
    ? '你的契约仙子就是当前的仙子，要再缔结一次吗？'
    : '你已经和其他仙子缔结了契约，要换仙子吗？';

export function askBeforeContract(character: ContractIdx, agree: Done, cancel: Done = () => {}) {
  mgrAlert.alertDialog({ desc: contractQuestion(character), confirm: agree, cancel });
}

/** Clears a dialog away for a scene in front of it. */
export function clearDialog({ mask, bg, buttonClose }: PanelBase) {
  if (mask) fadeOut(mask, 0.1);
  for (const node of [bg, buttonClose?.node]) node?.setVisible(false);
}

/**
 * Calls a character from a panel. She belongs to the player from now on. The ceremony ends on the hub, and closes all
 * other panels. With `skipRelease`, the previous character does not say goodbye. With `powerId`, the new one comes
 * with this power.
 */
export function callCharacter(
  panel: PanelBase,
  nextContract: ContractIdx,
  { skipRelease, powerId }: { skipRelease?: boolean; powerId?: Power } = {},
) {
  // The ceremony would end together with the panel, and leave an empty screen.
  if (panel.isClosing) return;
  const ceremony = new registry.ContractAnim({
    nextContract,
    powerId,
    finishCallback: () => {
      ceremony.destroy();
      mgrPanel.closeLayer(PANEL_LAYER.UI);
    },
  });
  panel.resNode.addChild(ceremony).startAnim(undefined, skipRelease);
}
