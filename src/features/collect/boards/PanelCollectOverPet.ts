import type { AdPoint } from '../../../contracts/ads';
import type { PanelContexts } from '../../../contracts/panels';
import { PETID_NAME_MAP as PET } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { ShownChipOffer } from '../../../hub/chips/dueOffers';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { withNodes } from '../../../ui/base/withNodes';
import { petInChips } from '../chips';
import { mgrCollect } from '../mgrCollect';
import { ChipBoardPanel, type Paid } from './ChipBoardPanel';

/** The ads that give a chip. */
const CHIP_ADS: Readonly<Record<number, AdPoint>> = {
  [PET.WYMX]: 'get_wuyamianxiong_chip',
  [PET.TWD]: 'get_tiaowendie_chip',
};
/** Statistics event: a chip of the butterfly was given here. The player's new number of chips is added. */
const BUTTERFLY_CHIP = 57002;
const BUTTERFLY = 'res/ui/pnl_collect_main/collect_pet/art_05.png';

const NODES = { cc_imageChip4: 'Sprite' } as const;

/** After a game, shows how close the player is to the bear or the butterfly. */
export class PanelCollectOverPet extends withNodes(ChipBoardPanel<PanelContexts['PanelCollectOverPet']>, NODES) {
  override openAndCloseAnimEnabled = false;
  protected override readonly offer = this.own(new ShownChipOffer(this.whole.chipId!));

  private get petId() {
    return this.context.petId;
  }
  private get row() {
    return db.get_collect_pet_db(this.petId);
  }
  protected override get advName() {
    return CHIP_ADS[this.petId];
  }
  protected override get whole() {
    return petInChips(this.petId);
  }
  protected override get isTarget() {
    return mgrCollect.getCollectPetId() === this.petId;
  }

  protected override refreshUi() {
    const { desc } = this.context;
    this.imageRole.loadImage(this.petId === PET.TWD ? BUTTERFLY : this.row?.petImage);
    if (desc) this.labelDesc.text = desc;
    super.refreshUi();
    if (!this.isOffered) this.showFull();
  }
  protected override refreshChip() {
    const folder = `res/icon_pet_fragment/${this.petId}/`;
    this.imageChip4.visible = false;
    if (this.row?.showFragmentNum) this.showPieces(this.imageChip4, folder, this.chips[0]);
  }

  protected override countChip(paid: Paid) {
    if (this.petId === PET.TWD) GameStatistics.statisCommonEvent(BUTTERFLY_CHIP + this.chips[0], paid);
  }
  protected override afterChip() {
    // The bear has a screen of its own, to which `fOnClick2` leads.
    if (this.isFull && !(this.isTarget && this.petId === PET.WYMX)) this.showFull();
    else this.leave();
  }

  /** The butterfly comes at once, but the bear must be woken. */
  on_click_buttonToUnlock() {
    if (this.petId === PET.WYMX) return mgrJumpPanel.tryAlertJumpToUnlockPet(this.petId, false);
    mgrCollect.callPet(this.petId, () => this.hide());
  }
}
