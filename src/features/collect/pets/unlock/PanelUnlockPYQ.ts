import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { Vector3 } from '../../../../platform';
import { JUMP_PANEL } from '../../../../tables/codes';
import { withNodes } from '../../../../ui/base/withNodes';
import type { GPet } from '../GPet';
import { nameOfPet } from '../mgrPet';
import { PetUnlockPanel } from './PetUnlockPanel';

/** Statistics event: the bird is unlocked. */
const UNLOCKED = 44006;
const HOW = { bought: 1, watched: 2 };

/** The page of the bird. */
export class PanelUnlockPYQ extends withNodes(PetUnlockPanel<PanelContexts['PanelUnlockPYQ']>, {
  cc_nodeTips: 'Sprite',
}) {
  protected readonly petId = PETID_NAME_MAP.PYQ;

  constructor(context?: PanelContexts['PanelUnlockPYQ']) {
    super('unlock_pet_pyq', context);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(nameOfPet(this.petId));
  }
  protected getView() {
    return { fieldOfView: 60, position: new Vector3(0, 0.2, 5.5) };
  }
  protected startIdle(pet: GPet) {
    pet.playAnim(ANIMATION_DB_ID.poyuque_zjm_idle_zjm_idle, 0, true);
  }
  protected override refreshButtons() {
    super.refreshButtons();
    this.nodeTips.visible = !this.isShown;
  }
  protected report(button: string) {
    if (button === 'bought' || button === 'watched') GameStatistics.statisCommonEvent(UNLOCKED, HOW[button]);
  }
  protected tryGoBack() {
    if (this.isCollected) this.goToPetPage();
    else if (this.context?.bFromMakingClose) mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES);
    else return false;
    return true;
  }
}
