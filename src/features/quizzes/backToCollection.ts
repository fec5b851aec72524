import type { ContractIdx } from '../../contracts/rows';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { ROLE_SYSTEM_TYPE } from '../../data/constants/collectIds';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAlert } from '../../hub/mgrAlert';

/** The screens on which the player can set out to collect a character. */
const STARTS = {
  [ROLE_SYSTEM_TYPE.PanelContract]: 'PanelContract',
  [ROLE_SYSTEM_TYPE.PanelCollect]: 'PanelCollectRoleDetail',
} as const;

/** Leads a player who collects this character back to where she set out for it, and everyone else home. */
export function backToCollection(character: ContractIdx) {
  const { mgrCollect } = registry;
  const start = mgrCollect.getCollectRoleIdx() === character && mgrCollect.getRoleSystemType();
  const panel = start ? STARTS[start] : null;
  if (panel && mgrPanel.canOpen(panel)) mgrAlert.openGameLoading(panel, { doJump: true });
  else mgrGame.tryEnterMain();
}
