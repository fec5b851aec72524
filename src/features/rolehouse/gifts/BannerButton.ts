import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import { vbuttonAdBanner } from '../../../services/ads/native/vbuttonAdBanner';

/** It stands so far left of the dialog's middle. */
const LEFT = 100;

/** The button of a dialog that taps the native banner, where online parameters want one. */
export class BannerButton {
  private button: vbuttonAdBanner | null = null;

  /** In a dialog it stands so far `below` the middle; otherwise it fills a place of its own. */
  constructor(parent: Sprite, slot: number, below?: number) {
    if (db.cop.b_show_adv_btn_to_banner[slot] !== 1) return;
    this.button = new vbuttonAdBanner();
    this.button.create();
    const { width, height } = parent;
    const inDialog = below !== undefined && { x: width / 2 - LEFT, y: height / 2 + below };
    this.button.setParentNode(parent, slot, inDialog || undefined);
  }
  dispose() {
    this.button?.dispose();
    this.button = null;
  }
}
