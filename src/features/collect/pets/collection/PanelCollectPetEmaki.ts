import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { MUSIC } from '../../../../data/constants/MUSIC';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../../ui/helper/taps';
import { isPetOwned } from '../ownedPets';

/** Statistics events: the page of one pet is opened, or the page of all. */
const EVENTS = { pet: 37019, all: 37021 };
/** The statistics count the buttons of the pets up to this one. */
const LAST_COUNTED = 3;
/** The butterfly only shows while `b_version_open` contains its edition. */
const BUTTERFLY_EDITION = 2;

const PETS = [1, 2, 3, 4, 5, 6] as const;

const NODES = {
  ...numbered('cc_buttonPet', PETS, 'UIButton'),
  ...numbered('cc_spritePet', PETS, 'Sprite'),
  ...numbered('cc_spritePetGray', PETS, 'Sprite'),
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
    mgrSound.playMusic(MUSIC.suits);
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
