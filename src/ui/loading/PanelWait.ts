import { PanelPanelLoading } from './PanelPanelLoading';

/** Keeps touches away until the next load ends. */
export class PanelWait extends PanelPanelLoading<undefined> {
  override resourceName = 'PanelWait';

  override buildUi() {
    this.registerMsg({ RES_LOAD_END: () => this.close() });
    this.startProcMsg();
  }
}
