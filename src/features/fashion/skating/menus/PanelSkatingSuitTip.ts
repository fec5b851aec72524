import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { defaultPartsOf } from '../../../../data/tables/characters';
import { frameFigure } from '../../../../render/camera/frameFigure';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';

const FIELD_OF_VIEW = 30;
/** The space for the doll above the dialog, in pixels from the middle of the screen. */
const ROOM = { top: -420, bottom: 190 };
const NODES = { cc_buttonSure: 'UIButton' } as const;

/** Says that this suit belongs to 邹凇怡, and only she can skate in it. */
export class PanelSkatingSuitTip extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly outfit = defaultPartsOf(ROLEIDX_NAME_MAP.ZSY);

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(this.outfit, loader, true);
  }
  override buildUi() {
    // The doll stands in front of the mask and the picture, behind the dialog.
    this.createScene3DBack(2, FIELD_OF_VIEW);
    const middle = _G.centerY;
    frameFigure(this.camera, { top: middle + ROOM.top, bottom: middle + ROOM.bottom });
    const avatar = this.scene3DBack.root.addChild(new RoleAvatar(this.outfit));
    avatar.playAnimation(MODEL_ANIM.MAIN_IDLE, true);
  }
  on_click_buttonSure() {
    this.close();
  }
}
