import type { PanelContexts } from '../../../../contracts/panels';
import { RevivePanel } from './RevivePanel';

/** The chaser has caught the skater. The player can pay to go on. */
export class PanelSkating2ndPhaseRevive extends RevivePanel {
  constructor(context: PanelContexts['PanelSkating2ndPhaseRevive']) {
    super(context, 'skating_2nd_revive');
  }
}
