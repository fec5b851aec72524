import type { PanelContexts } from '../../../contracts/panels';
import { PROP, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { Mathf } from '../../../core/tools/Mathf';
import { type PointerInput, stage, type XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = {
  cc_nodeBox: 'Sprite',
  cc_nodeScore: 'Sprite',
  cc_nodeSlidingBlock: 'Sprite',
  cc_labelScore: 'Label',
  cc_buttonSure: 'UIButton',
} as const;

/** The teacher moves a knob along a bar to change the score. */
export class PanelClassTeacherChangeScore extends withNodes(
  PanelBase<PanelContexts['PanelClassTeacherChangeScore']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;
  private score = 0;
  /** Where the finger holds the knob, relative to the knob; null while it does not. */
  private hold: number | null = null;

  /** Where the bar starts on the screen. */
  static getCenterPos(): XY {
    const panel = mgrPanel.findPanel(PanelClassTeacherChangeScore);
    return panel ? panel.nodeScore.localToGlobal({ x: 0, y: 0 }) : { x: 0, y: 0 };
  }

  override buildUi() {
    this.score = this.context.score ?? 0;
    this.nodeSlidingBlock.x = (this.score / 100) * this.nodeScore.width;
    this.refreshScore();
    this.nodeSlidingBlock.on('mousedown', this, this.press);
    stage.on('mousemove', this, this.move);
    stage.on('mouseup', this, this.release);
    stage.on('mouseout', this, this.release);
    Object.assign(this.nodeBox, PROP.SCALE0);
    const invite = () => mgrGuide.dispatchGuide('PANEL_TEACHER_CHANGE_SCORE_IDLE');
    tween(this.nodeBox).to(0.3, PROP.SCALE1).call(invite).start();
  }
  refreshScore() {
    this.labelScore.text = `${this.score}`;
  }

  private onBar({ stageX: x, stageY: y }: PointerInput) {
    return this.nodeScore.globalToLocal({ x, y }).x;
  }
  private press(input: PointerInput) {
    this.hold = this.onBar(input) - this.nodeSlidingBlock.x;
    mgrGuide.sendMsgKey('PANEL_TEACHER_SCORE_CHANGE');
  }
  private move(input: PointerInput) {
    if (this.hold === null) return;
    const { width } = this.nodeScore;
    const x = Mathf.clamp(this.onBar(input) - this.hold, 0, width);
    this.nodeSlidingBlock.x = x;
    this.score = Math.ceil((x / width) * 100);
    this.refreshScore();
  }
  private release() {
    this.hold = null;
  }

  on_click_buttonSure() {
    this.closeWith(() => this.context.fOnChange(this.score));
  }
}

registry.PanelClassTeacherChangeScore = PanelClassTeacherChangeScore;
declare module '../../../core/registry' {
  interface Registry {
    PanelClassTeacherChangeScore: typeof PanelClassTeacherChangeScore;
  }
}
