import type { PanelContexts } from '../../../contracts/panels';
import { tween } from '../../../core/motion/tween';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_rotSprite: 'Sprite' } as const;
const USUAL_TURNS = 3;

/** A clock whose hand turns once per second, as many times as the opener says. Then the panel closes. */
export class PanelWaitTime extends withNodes(PanelBase<PanelContexts['PanelWaitTime']>, NODES) {
  override buildUi() {
    const turn = tween<typeof this.rotSprite>().by(1, { rotation: 360 });
    tween(this.rotSprite)
      .repeat(this.context || USUAL_TURNS, turn)
      .call(() => this.close())
      .start();
  }
}
