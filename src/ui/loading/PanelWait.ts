import { PanelPanelLoading } from './PanelPanelLoading';

/** Blocks touches while somebody waits; see `beginWait`. */
export class PanelWait extends PanelPanelLoading<undefined> {
  override resourceName = 'PanelWait';

  override buildUi() {}
}
