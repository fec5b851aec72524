import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { scaleTo } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { cutToFrame } from '../hand/cutToFrame';
import { ManicureAvatar } from '../hand/ManicureAvatar';
import { preloadHand } from '../hand/preloadHand';
import { sManicureAvatar } from '../hand/sManicureAvatar';

const CONFIRMED = 2590;
const HAND_SCALE = 0.65;
const SPARKLES = { effect: '197', below: 100 } as const;

const NODES = { cc_nodeAvatar: 'Sprite', cc_buttonSure: 'UIButton', cc_topLeftNode: 'Sprite' } as const;

/** Shows the finished hand of a visitor. */
export class PanelManicureResult extends withNodes(PanelBase3D<PanelContexts['PanelManicureResult']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  override addPreloadRes(loader: ResLoader) {
    preloadHand(loader);
  }
  override buildUi() {
    const stageData = this.context?.stageData;
    if (!stageData) return;
    Object.assign(this.nodeAvatar, scaleTo(HAND_SCALE));
    const structAvatar = new sManicureAvatar().showParts(stageData.partIds);
    const hand = this.own(new ManicureAvatar({ structAvatar }));
    hand.create();
    hand.setParent(this.nodeAvatar);
    hand.refreshAll();
    cutToFrame(this.nodeAvatar, this.bg!);
    const sparkles = this.getEffect(SPARKLES.effect);
    sparkles.followTarget(this.bg!, this.cameraEffect, 0, SPARKLES.below);
    sparkles.play();
  }

  on_click_buttonSure() {
    GameStatistics.statisCommonEvent(CONFIRMED);
    this.close();
  }
}
