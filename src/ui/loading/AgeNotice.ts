import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';

/** The letters of a short text. */
const LARGE = { fontSize: 26, leading: 12 };

const NODES = {
  cc_scrollView: 'Sprite',
  cc_descLabel: 'Label',
  cc_badge: 'Sprite',
  cc_buttonYes: 'UIButton',
} as const;

/** Tells for which ages the game is made. */
export abstract class AgeNotice extends withNodes(PanelBase, NODES) {
  override openAndCloseAnimEnabled = false;

  /** Shows the channel's text: a short one in large letters below the badge, and any other alone. */
  protected showText(text: string) {
    const { descLabel, badge, scrollView } = this;
    const { fontSize, leading } = descLabel;
    Object.assign(descLabel, LARGE, { text });
    const room = scrollView.height - badge.height;
    badge.visible = descLabel.height <= room;
    if (badge.visible) Object.assign(scrollView, { y: badge.height, height: room });
    else Object.assign(descLabel, { fontSize, leading });
    // A text that does not need to scroll is in the middle.
    descLabel.height = Math.max(descLabel.height, scrollView.height);
  }
  on_click_buttonYes() {
    this.close();
  }
}
