import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { mgrSdk } from '../channel/mgrSdk';

const NODES = { cc_buttonOk: 'UIButton' } as const;

/** Offers to put the game on the desktop, if the channel does not offer that itself. */
export class PanelInstall extends withNodes(PanelBase, NODES) {
  override buildUi() {
    this.registerMsg({ SDK_INSTALL_SHORTCUT_SUC: () => this.close() });
  }

  on_click_buttonOk() {
    mgrSdk.installShortcut();
  }
}
