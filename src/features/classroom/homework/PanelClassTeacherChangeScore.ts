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

  override buildUi() {
    this.score = this.context.score;
    this.nodeSlidingBlock.x = (this.score / 100) * this.nodeScore.width;
    this.refreshScore();
    this.nodeSlidingBlock.on('mousedown', this, () => mgrGuide.sendMsgKey('PANEL_TEACHER_SCORE_CHANGE'));
    slideMark(this.nodeSlidingBlock, this.nodeScore, (score) => {
      this.score = score;
      this.refreshScore();
    });
    Object.assign(this.nodeBox, PROP.SCALE0);
    const invite = () => mgrGuide.dispatchGuide('PANEL_TEACHER_CHANGE_SCORE_IDLE');
    tween(this.nodeBox).to(0.3, PROP.SCALE1).call(invite).start();
  }
  refreshScore() {
    this.labelScore.text = `${this.score}`;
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
