import { mgrRes } from '../../../core/load/mgrRes';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { registry } from '../../../core/registry';
import { db } from '../../../data/tables/db';
import type { Sprite, XY } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { PanelNativeBanner } from './PanelNativeBanner';

/** How often the button checks whether the banner is visible, in seconds. */
const LOOK_SECONDS = 0.1;

const NODES = { cc_buttonYes: 'UIButton' } as const;

/** A button beside those of a dialog that taps the native banner. It is visible only together with the banner. */
export class vbuttonAdBanner extends withNodes(ViewBase, NODES) {
  private bshow = false;
  private banner: PanelNativeBanner | null = null;
  private neighbour: { node: Sprite; x: number } | null = null;
  private room: Sprite | null = null;

  override create(created?: (success: boolean) => void) {
    // The dialog also works without this button.
    mgrRes.markOrnament(this.resourceName);
    super.create(created);
  }
  override onCreateComplete() {
    this.hide();
    this.schedule(LOOK_SECONDS, this.lookForBanner);
  }
  private lookForBanner() {
    this.banner = mgrPanel.findPanel(PanelNativeBanner);
    this.enable = this.bshow && !!this.banner?.isShow;
    if (this.neighbour) this.neighbour.node.x = this.enable ? this.neighbour.x : 0;
    if (this.room) this.room.visible = this.enable;
  }
  /** Moves the dialog's own button from the middle to `x` while this one is visible. */
  pushAside(node: Sprite, x: number) {
    this.neighbour = { node, x };
  }
  /** Keeps space for this button in a row, but only while it is visible. */
  takeRoom(room: Sprite) {
    this.room = room;
    room.visible = false;
  }

  /** `slot` is the button's index in `b_show_adv_btn_to_banner`. */
  setParentNode(parent: Sprite, slot: number, position: XY = { x: 0, y: 0 }) {
    this.setParent(parent);
    this.setPosition(position);
    this.bshow = db.cop.b_show_adv_btn_to_banner[slot] === 1;
  }
  on_click_buttonYes() {
    this.banner?.clickBanner();
  }
}

registry.vbuttonAdBanner = vbuttonAdBanner;
declare module '../../../core/registry' {
  interface Registry {
    vbuttonAdBanner: typeof vbuttonAdBanner;
  }
}
