import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../../ui/helper/taps';
import { isPetOwned } from '../ownedPets';

const MUSIC = 'bj_ip_003';
/** Statistics events: the page of one pet is opened, or the page of all. */
const EVENTS = { pet: 37019, all: 37021 };
/** The statistics count the buttons of the pets up to this one. */
const LAST_COUNTED = 3;
/** The butterfly only shows while `b_version_open` contains its edition. */
const BUTTERFLY_EDITION = 2;

const PETS = [1, 2, 3, 4, 5, 6] as const;

const NODES = {
  cc_buttonPet1: 'UIButton',
  cc_buttonPet2: 'UIButton',
  cc_buttonPet3: 'UIButton',
  cc_buttonPet4: 'UIButton',
  cc_buttonPet5: 'UIButton',
  cc_buttonPet6: 'UIButton',
  cc_spritePet1: 'Sprite',
  cc_spritePet2: 'Sprite',
  cc_spritePet3: 'Sprite',
  cc_spritePet4: 'Sprite',
  cc_spritePet5: 'Sprite',
  cc_spritePet6: 'Sprite',
  cc_spritePetGray1: 'Sprite',
  cc_spritePetGray2: 'Sprite',
  cc_spritePetGray3: 'Sprite',
  cc_spritePetGray4: 'Sprite',
  cc_spritePetGray5: 'Sprite',
  cc_spritePetGray6: 'Sprite',
  cc_buttonToPetDetail: 'UIButton',
} as const;

/** The pets' picture scroll: all six, in colour if the player has them. */
export class PanelCollectPetEmaki extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    for (const petId of PETS) addUIButtonClick(this[`buttonPet${petId}`].node, () => this.openPet(petId));
    this.refresh();
    this.registerMsg({ PET_UNLOCK: () => this.refresh() });
    this.buttonPet5.node.visible = db.cop.b_version_open.includes(BUTTERFLY_EDITION);
    mgrSound.playMusic(MUSIC);
  }
  private refresh() {
    for (const petId of PETS) {
      const isOwned = isPetOwned(petId);
      this[`spritePet${petId}`].visible = isOwned;
      this[`spritePetGray${petId}`].visible = !isOwned;
    }
  }

  private openPet(petId: number) {
    if (petId <= LAST_COUNTED) GameStatistics.statisCommonEvent(EVENTS.pet, petId);
    mgrAlert.openInstead(this, 'PanelCollectPetDetail', { petId });
  }
  on_click_buttonToPetDetail() {
    GameStatistics.statisCommonEvent(EVENTS.all);
    mgrAlert.openInstead(this, 'PanelCollectPetDetail');
  }
  override on_click_buttonClose() {
    mgrAlert.openInstead(this, 'PanelCollectMain');
  }
}
