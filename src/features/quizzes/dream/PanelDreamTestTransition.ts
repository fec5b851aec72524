/*
 * Starts the recording, moves the picture across the screen in one second and then opens the test
 * that fits the context. The panel closes itself through the callback given with the test, while
 * the recording runs on into the next screens.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { RABBIT_DREAM } from './dreams';

/** How far from its place the picture starts and ends. */
const ASIDE = 625;

const NODES = { cc_spriteStart: 'Sprite' } as const;

/** The transition into a dream: the moon swings past, and the test starts. */
export class PanelDreamTestTransition extends withNodes(
  PanelBase<PanelContexts['PanelDreamTestTransition'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    mgrVideoRecorder.startRecordGameVideo();
    const { spriteStart } = this;
    const { x } = spriteStart;
    // With x at 300 the picture starts at -325 and ends at 925.
    spriteStart.x = x - ASIDE;
    tween(spriteStart)
      .to(0.3, { x })
      .to(0.1, { rotation: 5 })
      .to(0.2, { rotation: -5 })
      .to(0.1, { rotation: 0 })
      .to(0.3, { x: x + ASIDE })
      .call(() => whenInFront(this, () => this.openTest()))
      .start();
  }
  private openTest() {
    // The context may be undefined; without the type RABBIT_DREAM the guardian's dream is opened.
    const test = this.context?.type === RABBIT_DREAM ? 'PanelDreamTest1' : 'PanelDreamTest';
    mgrAlert.openPanelLoading(test, undefined, () => this.close());
  }
}
