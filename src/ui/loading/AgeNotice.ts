import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';

/** With this many characters or more, the text fills the dialog in small letters. */
const LONG = 140;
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

  /** Shows the channel's text. A short one is large, and leaves room for the badge. */
  protected showText(text: string) {
    this.descLabel.text = text;
    this.badge.visible = text.length < LONG;
    if (this.badge.visible) Object.assign(this.descLabel, LARGE);
    // A text that does not need to scroll is in the middle.
    this.descLabel.height = Math.max(this.descLabel.height, this.scrollView.height);
  }
  on_click_buttonYes() {
    this.close();
  }
}
