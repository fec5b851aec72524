/** The chips of the chaser, offered after each flight from her. */
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { offerChip } from '../../../../hub/chips/dueOffers';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL } from '../../../../tables/codes';

export const CHASER = ROLEIDX_NAME_MAP.CGZ;
export const hasChaserChips = () => !registry.mgrCollect.lacksChipsOfRole(CHASER);
/**
 * The chips are checked when the callback runs, not when the offer is made, so one gained in
 * between counts: if it completes the set, the player is led to the contract.
 */
export function offerChaserChip() {
  offerChip(CHASER, () => {
    if (hasChaserChips()) mgrJumpPanel.jumpTo(JUMP_PANEL.CHAN_GONG_ZHU_CONTRACT);
  });
}
