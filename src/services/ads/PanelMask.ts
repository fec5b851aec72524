import type { ContextOf } from '../../contracts/panels';
import { PanelBase } from '../../ui/base/PanelBase';

/** A channel may forget to tell that its ad was closed. */
const LONGEST_SECONDS = 15;

/** Keeps touches from the game while an interstitial of the channel shows. */
export class PanelMask extends PanelBase<ContextOf<'PanelMask'>> {
  override buildUi() {
    this.registerMsg({
      CLOSE_INST_ADV_REULST: ({ advId }) => {
        if (advId && advId === this.context?.advId) this.close();
      },
    });
    this.scheduleOnce(LONGEST_SECONDS, this.close);
  }
}
