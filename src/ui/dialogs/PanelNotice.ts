import { PanelBase } from '../base/PanelBase';

/** What the makers have to say. All of it stands in the view file. */
export class PanelNotice extends PanelBase {
  override resourceName = 'res/ui/PanelNotice.json';
  override openAndCloseAnimEnabled = true;
  override _exportNodeInfo = { cc_mask: 'Image', cc_bg: 'Image', cc_btnOk: 'UIButton' };

  on_click_btnOk() {
    this.close();
  }
}
