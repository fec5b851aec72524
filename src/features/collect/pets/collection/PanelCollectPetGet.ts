import type { PanelContexts } from '../../../../contracts/panels';
import { db } from '../../../../data/tables/db';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL } from '../../../../tables/codes';
import { ChipSourcePanel } from '../../ChipSourcePanel';
import { chipsOfPet } from '../../chips';
import { isPetOwned } from '../ownedPets';
import { PETID_DICT } from '../petSources';
import { callPet } from '../visits';

/** Shows where the chips of the deer are won, and leads there. A player who has all of them calls it here. */
export class PanelCollectPetGet extends ChipSourcePanel<PanelContexts['PanelCollectPetGet']> {
  override buildUi() {
    const { petId } = this.context;
    const row = db.get_collect_pet_db(petId);
    this.showSource(PETID_DICT[petId], row?.chipId, chipsOfPet(petId), row?.name);
  }

  on_click_buttonGo() {
    const { petId } = this.context;
    if (isPetOwned(petId)) callPet(petId, () => this.hide());
    else mgrJumpPanel.jumpTo(JUMP_PANEL.ROLE_HOUSE_STAGE_DIRECT);
  }
}
