/*
 * Builds the hand of a visit from the stage data in the context, cuts it to the picture and puts
 * sparkles around that picture. The hand and the worn parts are both requested up front, and the
 * one button reports a statistics event and closes the panel.
 */
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { cutToFrame } from '../hand/cutToFrame';
import { preloadHand } from '../hand/preloadHand';
import { sparkleAround } from '../hand/sparkleAt';
import { SuitHand } from '../suits/SuitHand';

const CONFIRMED = 2590;
const HAND_SCALE = 0.65;

const NODES = { cc_bg: 'Sprite', cc_nodeAvatar: 'Sprite', cc_buttonSure: 'UIButton' } as const;

/** Shows the finished hand of a visitor. */
export class PanelManicureResult extends withNodes(PanelBase3D<PanelContexts['PanelManicureResult']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override addPreloadRes(loader: ResLoader) {
    preloadHand(loader);
    // The doll shows her nails behind the picture.
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
  }
  override buildUi() {
    this.own(new SuitHand(this.nodeAvatar, HAND_SCALE)).show(this.context.stageData);
    cutToFrame(this.nodeAvatar, this.bg);
    sparkleAround(this, this.bg);
  }

  on_click_buttonSure() {
    // The event is sent from this button alone, so a panel that closes in another way does not
    // count as confirmed here.
    GameStatistics.statisCommonEvent(CONFIRMED);
    this.close();
  }
}
