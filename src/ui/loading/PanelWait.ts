import { PanelPanelLoading } from './PanelPanelLoading';

/** Keeps touches away while somebody waits, see `beginWait`. */
export class PanelWait extends PanelPanelLoading<undefined> {
  override resourceName = 'PanelWait';

  override buildUi() {}
}
