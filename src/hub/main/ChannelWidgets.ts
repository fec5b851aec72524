import { db } from '../../data/tables/db';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { GameCross } from '../../services/otherGames/GameCross';
import { MoreGameIcon } from '../../services/otherGames/MoreGameIcon';
import { vGridAdNode } from '../../services/otherGames/vGridAdNode';
import type { HubView } from './HubView';

/** The places of the hub in `grid_ad_ratio` and `jump_icon_switch`. */
const SLOT = { grid: 0, icon: 0 };

/** What the channel adds to the hub: a grid of ads, the icon of another game, and recommendations. */
export class ChannelWidgets {
  private gridNode: vGridAdNode | null = null;
  private moreGameIcon: MoreGameIcon | null = null;

  constructor(private readonly hub: HubView) {}

  /** All of this comes with the menus: nothing may cover a sleeping doll. */
  private get areMenusIn() {
    return this.hub.bottomNode.visible;
  }

  /** Shows what the online parameters want. Each widget is created when it is first shown. */
  refresh() {
    const { nodeGridAdNode, gameIcon, panelName, isFocus } = this.hub;
    if (!this.areMenusIn) return;
    if (nodeGridAdNode.visible) {
      this.gridNode ??= nodeGridAdNode.addChild(new vGridAdNode(SLOT.grid, panelName));
    }
    if (db.cop.jump_icon_switch[SLOT.icon]) {
      this.moreGameIcon ??= new MoreGameIcon(gameIcon);
    } else {
      this.moreGameIcon?.dispose();
      this.moreGameIcon = null;
    }
    this.showCrosses(isFocus);
  }

  /**
   * The channel draws its recommendations in front of everything, so they are hidden while another screen covers the
   * hub.
   */
  showCrosses(isShown: boolean) {
    if (!this.areMenusIn) return;
    const { cross1, cross2 } = this.hub;
    cross1.visible = cross2.visible = db.cop.isSupportRecommendationBtn;
    if (!db.cop.isSupportRecommendationBtn) return;
    if (GameCross.isEmpty()) {
      GameCross.create(cross1, 0);
      if (mgrSdk.h5_channel === 'baidu') GameCross.create(cross2, 1);
    }
    GameCross.setVisible(isShown);
  }

  dispose() {
    this.moreGameIcon?.dispose();
  }
}
