import type { PanelContexts } from '../../../../contracts/panels';
import { RevivePanel } from './RevivePanel';

/** The chaser reaches out for the skater, who can buy her way out. */
export class PanelSkating2ndPhaseRevive extends RevivePanel {
  constructor(context: PanelContexts['PanelSkating2ndPhaseRevive']) {
    super(context, 'skating_2nd_revive');
  }
}
