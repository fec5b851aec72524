import type { PanelContexts } from '../../contracts/panels';
import { mgrAlert } from '../mgrAlert';
import { CatDialog } from './CatDialog';

/** Says how many coins fell out of the lucky cat. */
export class PanelDialogCatResult extends CatDialog {
  override panelName = 'PanelDialogCatResult';
  protected readonly greeting = ['joy', 'wave'] as const;

  static tryOpenPanel(context: PanelContexts['PanelDialogCatResult']) {
    mgrAlert.openPanelLoading(PanelDialogCatResult, context);
  }
}
