import { _G } from '../../../core/_G';
import { db } from '../../../data/tables/db';
import type { Box, Sprite, XY } from '../../../platform';
import { vbuttonAdBanner } from './vbuttonAdBanner';

/** Pixels from the dialog's bottom edge to the middle of the button. */
const BELOW = 52;
/** Pixels from the middle of the button to the bottom edge of the screen, where the banner is. */
const ABOVE_BANNER = 150;

/** The button of the native banner on a dialog, if the channel wants one. */
export class BannerButton {
  private button: vbuttonAdBanner | null = null;

  /** `slot` is its index in `b_show_adv_btn_to_banner`. */
  constructor(
    private readonly slot: number,
    private readonly look = vbuttonAdBanner,
  ) {}

  /** Adds the button at its place in the view. Returns whether the channel wants it. */
  addTo(holder: Sprite, place: XY = { x: 0, y: 0 }): boolean {
    if (db.cop.b_show_adv_btn_to_banner[this.slot] !== 1) return false;
    this.button = new this.look();
    this.button.create();
    this.button.setParentNode(holder, this.slot, place);
    return true;
  }
  /**
   * Adds the button below a dialog, which moves up as far as the banner needs. `hanging` is the height of other things
   * below the dialog.
   */
  addBelow(dialog: Box, hanging = 0) {
    const y = dialog.height + hanging + BELOW;
    if (!this.addTo(dialog, { x: dialog.width / 2, y })) return;
    const lowest = _G.canvasHeight / 2 - ABOVE_BANNER;
    dialog.centerY = Math.min(dialog.centerY ?? 0, lowest - (y - dialog.height / 2));
  }
  /** Replaces one of the dialog's own buttons. `box` is in the same row and keeps the space for this one. */
  replace(button: Sprite, box: Sprite) {
    button.visible = !this.addTo(box, { x: box.width / 2, y: box.height / 2 });
    this.button?.takeRoom(box);
  }
  /** Moves the dialog's own button from the middle to `x` while this one is visible. */
  pushAside(node: Sprite, x: number) {
    this.button?.pushAside(node, x);
  }
  dispose() {
    this.button?.dispose();
    this.button = null;
  }
}
