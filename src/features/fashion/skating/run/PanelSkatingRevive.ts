import type { PanelContexts } from '../../../../contracts/panels';
import { RevivePanel } from './RevivePanel';

/** The time is over. The player can pay for more. */
export class PanelSkatingRevive extends RevivePanel {
  constructor(context: PanelContexts['PanelSkatingRevive']) {
    super(context, 'skating_revive');
  }
}
