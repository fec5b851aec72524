import type { PanelContexts } from '../../contracts/panels';
import { PanelDialog } from '../../ui/dialogs/PanelDialog';
import { mgrAlert } from '../mgrAlert';

/** Tells how many coins were shaken out of the lucky cat. */
export class PanelDialogCatResult extends PanelDialog {
  override panelName = 'PanelDialogCatResult';

  static tryOpenPanel(context: PanelContexts['PanelDialogCatResult']) {
    mgrAlert.openPanelLoading(PanelDialogCatResult, context);
  }
}
