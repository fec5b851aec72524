import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { db } from '../../../../data/tables/db';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL } from '../../../../tables/codes';
import { ChipSourcePanel } from '../../ChipSourcePanel';
import { chipsOfPet } from '../../chips';
import { isPetOwned } from '../ownedPets';
import { PETID_DICT } from '../petSources';
import { callPet } from '../visits';

const DEER = PETID_NAME_MAP.BWCL;

/** Shows where the chips of the deer are won, and leads there. A player who has all of them calls it here. */
export class PanelCollectPetGet extends ChipSourcePanel<void> {
  override buildUi() {
    const row = db.get_collect_pet_db(DEER);
    this.showSource(PETID_DICT[DEER], row?.chipId, chipsOfPet(DEER), row?.name);
  }

  on_click_buttonGo() {
    if (isPetOwned(DEER)) callPet(DEER, () => this.hide());
    else mgrJumpPanel.jumpTo(JUMP_PANEL.ROLE_HOUSE_STAGE_DIRECT);
  }
}
