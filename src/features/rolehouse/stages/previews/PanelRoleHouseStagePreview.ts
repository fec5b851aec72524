import type { PanelContexts } from '../../../../contracts/panels';
import { EnergyPreview } from './EnergyPreview';

/** The page before a plain stage. */
export class PanelRoleHouseStagePreview extends EnergyPreview<PanelContexts['PanelRoleHouseStagePreview']> {
  protected enter() {
    this.begin(this.context.isAded);
  }
  protected override enterByAd() {
    this.close();
    this.begin(true);
  }
  private begin(isAded = false) {
    this.openStage({ stageId: this.context.stageId, isAded });
  }
}
