import type { PanelContexts } from '../../contracts/panels';
import { mgrAlert } from '../mgrAlert';
import { CatDialog } from './CatDialog';

/** Tells how many coins were shaken out of the lucky cat. */
export class PanelDialogCatResult extends CatDialog {
  override panelName = 'PanelDialogCatResult';
  protected readonly greeting = ['joy', 'wave'] as const;

  static tryOpenPanel(context: PanelContexts['PanelDialogCatResult']) {
    mgrAlert.openPanelLoading(PanelDialogCatResult, context);
  }
}
