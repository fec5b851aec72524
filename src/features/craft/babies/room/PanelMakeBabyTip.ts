import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const BANNER_SLOT = 4;

const NODES = { cc_bg: 'Box', cc_buttonYes: 'UIButton' } as const;

/** The hint: a picture that shows what a baby gets from each of its parents. */
export class PanelMakeBabyTip extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
  }
  on_click_buttonYes() {
    this.close();
  }
}
