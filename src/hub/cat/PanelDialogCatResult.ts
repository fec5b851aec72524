import type { PanelContexts } from '../../contracts/panels';
import { registry } from '../../core/registry';
import { PanelDialog } from '../../ui/dialogs/PanelDialog';

/** Tells how many coins were shaken out of the lucky cat. */
export class PanelDialogCatResult extends PanelDialog {
  override panelName = 'PanelDialogCatResult';

  static tryOpenPanel(context: PanelContexts['PanelDialogCatResult']) {
    registry.mgrAlert.openPanelLoading(PanelDialogCatResult, context);
  }
}
