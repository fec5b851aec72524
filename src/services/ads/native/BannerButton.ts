import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import { vbuttonAdBanner } from './vbuttonAdBanner';

/** Pixels from the dialog's lower edge to the middle of the button. */
const BELOW = 56;

/** The button of the native banner on a dialog, where the channel wants one. */
export class BannerButton {
  private button: vbuttonAdBanner | null = null;

  /** `slot` is its place in `b_show_adv_btn_to_banner`. */
  constructor(
    private readonly slot: number,
    private readonly look = vbuttonAdBanner,
  ) {}

  /** It stands below the dialog, unless it gets another place. Answers whether the channel wants it. */
  addTo(dialog: Sprite, place = { x: dialog.width / 2, y: dialog.height + BELOW }) {
    if (db.cop.b_show_adv_btn_to_banner[this.slot] !== 1) return false;
    this.button = new this.look();
    this.button.create();
    this.button.setParentNode(dialog, this.slot, place);
    return true;
  }
  /** Moves the dialog's own button from the middle to `x` while this one shows. */
  pushAside(node: Sprite, x: number) {
    this.button?.pushAside(node, x);
  }
  dispose() {
    this.button?.dispose();
    this.button = null;
  }
}
