import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { scaleTo } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { Sprite } from '../../../../platform';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { ManicureAvatar } from '../hand/ManicureAvatar';
import { preloadHand } from '../hand/preloadHand';
import { sManicureAvatar } from '../hand/sManicureAvatar';

const CONFIRMED = 2590;
const HAND_SCALE = 0.65;
const FRAME = 16;
const SPARKLES = { effect: '197', below: 100 } as const;

const NODES = { cc_nodeAvatar: 'Sprite', cc_buttonSure: 'UIButton', cc_topLeftNode: 'Sprite' } as const;

/** Shows the finished hand of a visitor. */
export class PanelManicureResult extends withNodes(PanelBase3D<PanelContexts['PanelManicureResult']>, NODES) {
  override resourceName = 'res/ui/PanelManicureResult.json';
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  private viewAvatar: ManicureAvatar | null = null;

  override addPreloadRes(loader: ResLoader) {
    preloadHand(loader);
  }
  override buildUi() {
    const stageData = this.context?.stageData;
    if (!stageData) return;
    Object.assign(this.nodeAvatar, scaleTo(HAND_SCALE));
    const structAvatar = new sManicureAvatar().showParts(stageData.partIds);
    const hand = new ManicureAvatar({ structAvatar });
    this.viewAvatar = hand;
    hand.create(() => {
      hand.setParent(this.nodeAvatar);
      hand.refreshAll();
    });
    this.cutArm();
    const sparkles = this.getEffect(SPARKLES.effect);
    sparkles.followTarget(this.bg!, this.cameraEffect, 0, SPARKLES.below);
    sparkles.play();
  }

  /** The arm ends at the frame. */
  private cutArm() {
    const frame = this.bg!.addChild(new Sprite());
    frame.graphics.drawRoundRect(
      FRAME,
      FRAME,
      this.bg!.width - 2 * FRAME,
      this.bg!.height - 2 * FRAME,
      FRAME,
      '#ffffff',
    );
    this.nodeAvatar.mask = frame;
  }

  on_click_buttonSure() {
    GameStatistics.statisCommonEvent(CONFIRMED);
    this.close();
  }

  override dispose() {
    this.viewAvatar?.dispose();
    super.dispose();
  }
}
