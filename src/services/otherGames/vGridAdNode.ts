import { MsgHandler } from '../../core/MsgHandler';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { Sprite, stage } from '../../platform';
import { mgrSdk } from '../channel/mgrSdk';

const WIDTH = 140;
const HEIGHT = 200;
/** A slot that has not slid into the screen yet is checked again after this time. */
const RETRY_SECONDS = 0.1;

/**
 * Keeps a place for the channel's grid of ads. The channel draws over everything, so the grid is visible only on the
 * top screen.
 */
export class vGridAdNode extends Sprite {
  private readonly bEnabled: boolean;
  private bShowGrid = true;
  /** Looks for the place of the grid; null while there is no grid. */
  private placing: Timer | null = null;

  /** Adds the place to a node, if the channel has such ads. */
  static addTo(node: Sprite, slot: number, panelName: string) {
    return db.cop.isSupportGridAd ? node.addChild(new vGridAdNode(slot, panelName)) : null;
  }
  /** `slot` is its index in `grid_ad_ratio`, and `panelName` is the screen that it belongs to. */
  constructor(
    slot: number,
    private readonly panelName: string,
  ) {
    super();
    this.width = WIDTH;
    this.height = HEIGHT;
    this.bEnabled = Mathf.randomEnable(db.cop.grid_ad_ratio[slot]);
    new MsgHandler().registerMsg(
      { PANEL_STACK_CHANGED: () => Timer.callLaterFrame(1, () => this.refresh(), this) },
      this,
    );
    this.refresh();
  }

  /** Lets the screen hide the grid while it needs the space. */
  setshowGrid(isShown: boolean) {
    this.bShowGrid = isShown;
    this.refresh();
  }

  private refresh() {
    if (!this.bEnabled || this.destroyed) return;
    const { mgrGuide } = registry;
    const hasFocus = this.bShowGrid && mgrPanel.getDialogViewStack().at(-1)?.panelName === this.panelName;
    if (!hasFocus) this.closeGrid();
    else if (mgrGuide.isAllGuideFinished() && !mgrGuide.isGuiding) this.openGrid();
  }
  private openGrid() {
    this.placing ??= Timer.callLoop(RETRY_SECONDS, () => this.tryPlace(), this);
  }
  /** The channel uses shares of the screen, counted from its bottom left corner. */
  private tryPlace() {
    const { x, y } = this.localToGlobal({ x: 0, y: 0 });
    if (y <= 0) return;
    this.placing?.stop();
    mgrSdk.openGrid(Mathf.clamp01(x / stage.width), Mathf.clamp01(1 - y / stage.height), this.panelName);
  }
  private closeGrid() {
    if (!this.placing) return;
    this.placing.stop();
    this.placing = null;
    mgrSdk.closeGridAd();
  }

  override destroy(destroyChildren?: boolean) {
    this.closeGrid();
    super.destroy(destroyChildren);
  }
}
