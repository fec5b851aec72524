import type { vGridAdNode } from '../../contracts/faces/services';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { mgrSdk } from '../../services/channel/mgrSdk';
import type { HubView } from './HubView';

const GRID_SLOT = 0;

/** What the channel puts on the hub: a grid of ads, an icon of another game, its recommendations. */
export class ChannelWidgets {
  private gridNode: vGridAdNode | null = null;
  private moreGameIcon: { dispose(): void } | null = null;

  constructor(private readonly hub: HubView) {}

  /** Each is made when it first shows. */
  refresh() {
    const { nodeGridAdNode, gameIcon, panelName, isFocus } = this.hub;
    if (nodeGridAdNode.visible) {
      this.gridNode ??= nodeGridAdNode.addChild(new registry.vGridAdNode(GRID_SLOT, panelName));
    }
    if (gameIcon.visible) this.moreGameIcon ??= new registry.MoreGameIcon(gameIcon);
    this.showCrosses(isFocus);
  }

  /** The channel draws its recommendations over everything, so they go when another screen covers the hub. */
  showCrosses(isShown: boolean) {
    const { cross1, cross2 } = this.hub;
    cross1.visible = cross2.visible = db.cop.isSupportRecommendationBtn;
    if (!db.cop.isSupportRecommendationBtn) return;
    const { GameCross } = registry;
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
