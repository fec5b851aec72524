import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import { DESIGN } from '../../../../core/DESIGN';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { Vector3 } from '../../../../platform';
import { JUMP_PANEL } from '../../../../tables/codes';
import { withNodes } from '../../../../ui/base/withNodes';
import type { GPet } from '../GPet';
import { PetUnlockPanel } from './PetUnlockPanel';

/** Statistics events of the buttons, each with its value. */
const EVENTS: Readonly<Record<string, readonly [event: number, value: number]>> = {
  buy: [36011, 0],
  ad: [36011, 1],
  show: [36013, 0],
  hide: [36012, 0],
};

/** The page of the fox. While it also stands on the hub it plays here, otherwise it waits. */
export class PanelUnlockDNDH extends withNodes(PetUnlockPanel<PanelContexts['PanelUnlockDNDH']>, {
  cc_nodeTips: 'Sprite',
}) {
  protected readonly petId = PETID_NAME_MAP.DNDH;

  constructor(context?: PanelContexts['PanelUnlockDNDH']) {
    super('unlock_pet_dndh', context);
  }

  private get idle() {
    const { hl_zjm_daiji_hl_zjm_daiji, huli_dengdai_huli_dengdai } = ANIMATION_DB_ID;
    return this.isShown ? hl_zjm_daiji_hl_zjm_daiji : huli_dengdai_huli_dengdai;
  }
  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(MODEL_DB_ID.dndh);
    loader.addAnimationId(this.idle);
  }
  protected getView() {
    const wide = _G.canvasFitWidth / DESIGN.width;
    const tall = _G.canvasFitHeight / DESIGN.height;
    if (this.isShown) {
      return {
        fieldOfView: 45,
        position: new Vector3(0.6 / wide, 0.19 / tall, 4.4),
        rotation: new Vector3(0, 5 / wide, 2),
      };
    }
    return {
      fieldOfView: 45,
      position: new Vector3(0.6 / wide, 1.33 / tall, 4.5),
      rotation: new Vector3(-15 / tall, 5 / wide, 0),
    };
  }
  protected startIdle(pet: GPet) {
    pet.playAnim(this.idle, 0, true);
  }
  protected override refreshButtons() {
    super.refreshButtons();
    this.nodeTips.visible = !this.isShown;
  }
  protected report(button: string) {
    const [event, value] = EVENTS[button] ?? [];
    if (event) GameStatistics.statisCommonEvent(event, value);
  }
  protected tryGoBack() {
    if (this.context?.bDressUpRoom) mgrJumpPanel.jumpTo(JUMP_PANEL.DRESS_UP_ROOM);
    else if (this.context?.bTest) mgrJumpPanel.jumpTo(JUMP_PANEL.ROLE_TEST_PREVIEW);
    else if (this.isCollected) this.goToPetPage();
    else return false;
    return true;
  }
}
