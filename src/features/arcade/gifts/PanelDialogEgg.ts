import { PanelDialog } from '../../../ui/dialogs/PanelDialog';

/** The dialogs of the gift game, which have settings of their own. */
export class PanelDialogEgg extends PanelDialog {
  override resourceName = 'res/ui/PanelDialog.json';
  override panelName = 'PanelDialogEgg';
}
