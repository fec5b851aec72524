/*
 * Types out the loading text of the next stage while a bar fills, then runs the callback from the
 * context and closes. Text and bar start together, but only the end of the bar leads on.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { stringOneByOne, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { CHAPTER, mgrAnsweringGame } from './mgrAnsweringGame';
import { questionsOf } from './questionsOf';

/** Seconds for each character of the text, and from the last one until the bar is full. */
const PER_SIGN = 0.1;
const REST = 0.8;

const NODES = { cc_labelText: 'Label', cc_barMask: 'UIBarMask' } as const;

/** Leads to the next stage. */
export class PanelAnsweringGameStageLoading extends withNodes(
  PanelBase<PanelContexts['PanelAnsweringGameStageLoading']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    // When there is no row for the current stage, the panel goes on at once, so the callback is
    // still called.
    const row = questionsOf(mgrAnsweringGame.getCurStageId(CHAPTER))[0];
    if (!row) return this.goOn();
    const text = row.loadingText ?? '';
    const seconds = PER_SIGN * text.length;
    tween(this.labelText).then(stringOneByOne(seconds, text)).start();
    this.barMask.progress = 0;
    tween(this.barMask)
      .to(seconds + REST, { progress: 1 })
      .call(() => this.goOn())
      .start();
  }
  private goOn() {
    this.context.callback();
    this.close();
  }
}
