import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { ANIMATION_DB_ID, EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { defaultPartsOf } from '../../../data/tables/characters';
import { callCharacter } from '../../../hub/game/callCharacter';
import { Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { ParticleNode } from '../../../render/models/ParticleNode';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_buttonGo: 'UIButton', cc_btnClose: 'UIButton' } as const;

const ROLE = ROLEIDX_NAME_MAP.ZSY;
const IDLE = ANIMATION_DB_ID.wpx_daiji_wpx_daiji;
/** Stars and snow in front of everything. */
const AIR = [EFFECT_DB_ID['83_ui_loop_star_04'], EFFECT_DB_ID['116_ui_loop_snow_02']];

const FIELD_OF_VIEW = 25;
const CAMERA = { x: 0, y: 1.17, z: 5 };
const LOOKS_DOWN = new Vector3(-4, 0, 0);

/** Statistics event: 1 when the player makes the contract, 0 when she leaves without it. */
const DECIDES = 42012;

/** Character 21 was won in the anniversary, and asks for her contract here. */
export class PanelConcludeacontract extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private get parts() {
    return defaultPartsOf(ROLE);
  }
  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(this.parts, loader, true);
    loader.addAnimationId(IDLE);
    loader.addParticleId(...AIR);
  }

  override buildUi() {
    this.createScene3DBack(1, fieldOfViewFor(FIELD_OF_VIEW), CAMERA, LOOKS_DOWN);
    const stand = (avatar: RoleAvatar) => {
      avatar.playAnimation(IDLE, true);
      avatar.playZaYang();
    };
    this.scene3DBack.root.addChild(new RoleAvatar(this.parts, stand));
    this.createScene3DEffect();
    for (const effect of AIR) this.scene3DEffect.root.addChild(new ParticleNode(effect)).play();
  }

  on_click_buttonGo() {
    GameStatistics.statisCommonEvent(DECIDES, 1);
    callCharacter(this, ROLE);
  }
  on_click_btnClose() {
    GameStatistics.statisCommonEvent(DECIDES, 0);
    this.close();
  }
}
