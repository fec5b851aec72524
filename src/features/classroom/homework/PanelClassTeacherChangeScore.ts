/*
 * Turns the place of a knob on a bar into a score and hands it back through the callback in the
 * context. buildUi places the knob from the score it was given; after that slideMark reports new
 * scores, which are kept in a field and written to the label. The caller hears nothing until the
 * sure button closes the panel. The static methods look up the open panel and give screen points
 * on its bar.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PROP, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import type { XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { slideMark } from '../slideMark';

const NODES = {
  cc_nodeBox: 'Sprite',
  cc_nodeScore: 'Sprite',
  cc_nodeSlidingBlock: 'Sprite',
  cc_labelScore: 'Label',
  cc_buttonSure: 'UIButton',
} as const;

/** For so many pixels the guide's finger moves the knob. */
const SHOWN_WAY = 100;

/** The teacher moves a knob along a bar to change the score. */
export class PanelClassTeacherChangeScore extends withNodes(
  PanelBase<PanelContexts['PanelClassTeacherChangeScore']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;
  private score = 0;

  /** Where the bar starts on the screen. */
  static getCenterPos(): XY {
    const panel = mgrPanel.findPanel(PanelClassTeacherChangeScore);
    return panel ? panel.nodeScore.localToGlobal({ x: 0, y: 0 }) : { x: 0, y: 0 };
  }
  /** A way of the knob over the screen, from where it is towards the middle of its bar. */
  static getKnobWay(): XY[] {
    const panel = mgrPanel.findPanel(PanelClassTeacherChangeScore);
    if (!panel) return [];
    const { nodeScore: bar, nodeSlidingBlock: knob } = panel;
    const start = this.getCenterPos();
    // With a bar 400 wide and the knob at 300, the finger goes from 300 to 200. A knob exactly in
    // the middle goes left too.
    const way = knob.x < bar.width / 2 ? SHOWN_WAY : -SHOWN_WAY;
    return [knob.x, knob.x + way].map((x) => ({ x: start.x + x, y: start.y }));
  }

  override buildUi() {
    this.score = this.context.score;
    // The score is a percentage of the bar's width: 75 on a bar 400 wide puts the knob at 300.
    this.nodeSlidingBlock.x = (this.score / 100) * this.nodeScore.width;
    this.refreshScore();
    this.nodeSlidingBlock.on('mousedown', this, () => mgrGuide.sendMsgKey('PANEL_TEACHER_SCORE_CHANGE'));
    slideMark(this.nodeSlidingBlock, this.nodeScore, (score) => {
      this.score = score;
      this.refreshScore();
    });
    Object.assign(this.nodeBox, PROP.SCALE0);
    const invite = () => mgrGuide.dispatchGuide('PANEL_TEACHER_CHANGE_SCORE_IDLE');
    // The guide is called only when the box has finished growing.
    tween(this.nodeBox).to(0.3, PROP.SCALE1).call(invite).start();
  }
  refreshScore() {
    this.labelScore.text = `${this.score}`;
  }

  on_click_buttonSure() {
    // Without a report from the knob this is still the score that came with the context.
    this.closeWith(() => this.context.fOnChange(this.score));
  }
}

registry.PanelClassTeacherChangeScore = PanelClassTeacherChangeScore;
declare module '../../../core/registry' {
  interface Registry {
    PanelClassTeacherChangeScore: typeof PanelClassTeacherChangeScore;
  }
}
