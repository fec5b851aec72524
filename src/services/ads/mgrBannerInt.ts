import type { AdPoint } from '../../contracts/ads';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import type { PanelBase } from '../../ui/base/PanelBase';
import { mgrAdv } from './mgrAdv';

/** A banner may be reused for other panels for this long, unless the online parameters say otherwise. */
const REUSE_SECONDS = 6;

/** Shows the banner of the top panel, and the interstitial of each panel that appears. */
export class mgrBannerInt extends _mgrBase {
  /**
   * The banner point of each panel that has one. Their chances are drawn again whenever the online parameters change.
   */
  private static banners = new Map<string, AdPoint>();
  private static shownPanels = new Set<string>();
  private static readonly pausedPanels = new Set<string>();
  /** The banner that is open. */
  private static held: AdPoint | null = null;
  private static heldSince = 0;
  /** When the player closed a banner last. */
  private static closedAt = -Infinity;
  private static nextRefresh: Timer | undefined;

  static override onload() {
    this.refreshViewNameMapping();
    this.registerMsg({
      PANEL_STACK_CHANGED: () => this.refreshSoon(),
      SDK_COP_CHANGED: () => {
        this.refreshViewNameMapping();
        this.refreshSoon();
      },
    });
  }
  private static refreshViewNameMapping() {
    const rows = Object.values(db.get_ad_banner_int_ui_db_map());
    const active = rows.filter(({ bannerEventId }) => bannerEventId && mgrAdv.checkActive(bannerEventId as AdPoint));
    this.banners = new Map(active.map(({ viewName, bannerEventId }) => [viewName, bannerEventId as AdPoint]));
  }
  /** All changes in one frame cause a single refresh. */
  private static refreshSoon() {
    this.nextRefresh?.stop();
    this.nextRefresh = Timer.callLaterFrame(1, () => this.refreshState());
  }

  /** Hides the banner while a panel needs the whole screen. The pause ends with the panel. */
  static pauseBanner(panel: string) {
    this.pausedPanels.add(panel);
    this.refreshState();
  }
  static resumeBanner(panel: string) {
    this.pausedPanels.delete(panel);
    this.refreshState();
  }

  private static refreshState() {
    const panels = mgrPanel.getDialogViewStack().filter(({ panelName }) => panelName);
    const names = new Set(panels.map(({ panelName }) => panelName));
    for (const name of this.pausedPanels) if (!names.has(name)) this.pausedPanels.delete(name);
    const added = panels.filter(({ panelName }) => !this.shownPanels.has(panelName));
    this.shownPanels = names;
    for (const panel of added.reverse()) this.openInter(panel);
    this.changeBanner(panels.at(-1)?.panelName ?? '');
  }
  private static openInter({ panelName, bSkipInt }: PanelBase) {
    const point = db.get_ad_banner_int_ui_db_map()[panelName]?.intEventId as AdPoint | undefined;
    if (!point || bSkipInt || (_G.isGuiding && !db.cop.b_inst_in_guide)) return;
    mgrAdv.dispatchAdv(point);
  }

  /** Until its reuse time is over, an open banner is also used for a panel that wants another one. */
  private static changeBanner(panel: string) {
    const wanted = this.pausedPanels.has(panel) ? undefined : this.banners.get(panel);
    const reuseSeconds = db.cop.banner_reuse_time || REUSE_SECONDS;
    if (this.held && wanted && Timer.time - this.heldSince >= reuseSeconds) {
      Logger.log('banner复用时间太长，销毁一次');
      this.closeBanner();
    }
    if (!wanted) this.closeBanner();
    else if (!this.held && Timer.time - this.closedAt >= reuseSeconds) this.openBanner(wanted);
  }
  /** A refused banner is requested again at the next change. */
  private static openBanner(point: AdPoint) {
    if ((_G.isGuiding && !db.cop.b_banner_in_guide) || !mgrAdv.dispatchAdv(point)) return;
    this.held = point;
    this.heldSince = Timer.time;
  }
  /** The player has closed the banner. It stays away at least for its reuse time. */
  static noteClosed() {
    this.held = null;
    this.closedAt = Timer.time;
  }
  private static closeBanner() {
    if (!this.held) return;
    Logger.log('mgrBannerInt:closeBanner');
    mgrAdv.closeAdv(this.held);
    this.held = null;
  }
}

registry.mgrBannerInt = mgrBannerInt;
declare module '../../core/registry' {
  interface Registry {
    mgrBannerInt: typeof mgrBannerInt;
  }
}
