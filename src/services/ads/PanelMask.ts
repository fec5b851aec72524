import type { PanelContexts } from '../../contracts/panels';
import { PanelBase } from '../../ui/base/PanelBase';

/** A channel may fail to report that its ad was closed. */
const LONGEST_SECONDS = 15;

/** Blocks touches on the game while an interstitial of the channel is visible. */
export class PanelMask extends PanelBase<PanelContexts['PanelMask']> {
  override buildUi() {
    this.registerMsg({
      CLOSE_INST_ADV_REULST: ({ advId }) => {
        if (advId && advId === this.context.advId) this.close();
      },
    });
    this.scheduleOnce(LONGEST_SECONDS, this.close);
  }
}
