import type { ContractIdx } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { ROLE_SYSTEM_TYPE } from '../../data/constants/collectIds';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';

/** The screens where the player can start to collect a character. */
const STARTS = {
  [ROLE_SYSTEM_TYPE.PanelContract]: 'PanelContract',
  [ROLE_SYSTEM_TYPE.PanelCollect]: 'PanelCollectRoleDetail',
} as const;

/**
 * Leads a player who is collecting this character back to where that started, and everyone else home. `covered` runs
 * when the next screen covers the caller, which closes itself there.
 */
export function backToCollection(character: ContractIdx, covered?: Done) {
  const { mgrCollect } = registry;
  const start = mgrCollect.getCollectRoleIdx() === character && mgrCollect.getRoleSystemType();
  if (start) mgrAlert.openGameLoading(STARTS[start], { doJump: true }, covered);
  else mgrGame.tryEnterMain(covered);
}

/** Leads back to the character's page from which the player came to this game, or home. */
export function backToPageOrHome(covered: Done) {
  const character = registry.mgrCollect.getCollectRoleIdx();
  if (character === null) mgrGame.tryEnterMain(covered);
  else backToCollection(character, covered);
}
