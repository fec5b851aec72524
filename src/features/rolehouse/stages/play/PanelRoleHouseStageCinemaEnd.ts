import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PROP, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { SPINE_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { SpineNode } from '../../../../ui/spine/SpineNode';

/** Statistics event: the journey starts. */
const BEGINS = 20503;
const SCROLL = SPINE_DB_ID.ui_juanzhou;
/** How many seconds the scroll takes to unroll or roll up. */
const UNROLLED = 1;
const FADE = 0.3;

const NODES = {
  cc_nodeSpine: 'Sprite',
  cc_nodeDesc: 'Sprite',
  cc_buttonStart: 'UIButton',
} as const;

/** A scroll unrolls and shows the name of the journey. No way leads here yet. */
export class PanelRoleHouseStageCinemaEnd extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private scroll!: SpineNode;

  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(SCROLL);
  }
  override buildUi() {
    this.scroll = this.nodeSpine.addChild(new SpineNode(SCROLL));
    this.scroll.play('idle1', false);
    const button = this.buttonStart.node;
    this.nodeDesc.visible = false;
    button.visible = false;
    this.scheduleOnce(UNROLLED, () => {
      this.nodeDesc.visible = true;
      this.nodeDesc.alpha = 0;
      this.fadeText(1, () => growIn(button));
    });
  }

  on_click_buttonStart() {
    this.buttonStart.interactable = false;
    GameStatistics.statisCommonEvent(BEGINS);
    tween(this.buttonStart.node).to(FADE, PROP.SCALE0).start();
    this.fadeText(0, () => {
      this.scroll.play('idle3', false);
      this.scheduleOnce(UNROLLED, () => this.close());
    });
  }
  private fadeText(alpha: number, done: Done) {
    tween(this.nodeDesc).to(FADE, { alpha }).call(done).start();
  }
}
