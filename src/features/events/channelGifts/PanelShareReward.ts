/*
 * Lists the tasks for inviting friends, with the progress that the channel reports. The panel
 * holds the sorted tasks and the number of friends, and its list items are filled from both. An
 * answer from the channel or a newly taken reward leads back to the same refresh, which sorts
 * again and refills the list.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { db } from '../../../data/tables/db';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import type { ShareRewardRow } from '../../../tables/ads';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrShareReward } from './mgrShareReward';
import { ShareRewardItem } from './ShareRewardItem';

const NODES = { cc_listItem: listOf<ShareRewardItem>() } as const;

/** The tasks for inviting friends. The channel knows how many friends have come. */
export class PanelShareReward extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private tasks: readonly Readonly<ShareRewardRow>[] = [];
  private shareCount = 0;

  override buildUi() {
    this.listItem.onItemCreate = () => fadeInEntry(new ShareRewardItem());
    this.listItem.onItemChange = (item, index) => item.fillData(this.tasks[index]!, this.shareCount);
    // Shows the tasks with a count of 0 until the channel answers.
    this.refresh();
    this.registerMsg({
      SDK_QUERY_SHARE_RESULT: ({ count }) => {
        this.shareCount = count || 0;
        this.refresh();
      },
      SHARE_REWARD_RECEIVED: () => this.refresh(),
    });
    // Asked only after the handler is registered, so that the answer can't be missed.
    mgrSdk.queryShare();
  }
  /** Tasks that were rewarded come last. */
  private refresh() {
    const placeOf = ({ id }: Readonly<ShareRewardRow>) => (mgrShareReward.isRewardReceived(id) ? 1 : 0);
    const tasks = Object.values(db.get_share_reward_db_map());
    // Unrewarded tasks have place 0 and rewarded ones 1; equal places are ordered by id. With
    // tasks 1, 2, 3 and task 1 rewarded, the list shows 2, 3, 1.
    this.tasks = tasks.sort((one, other) => placeOf(one) - placeOf(other) || one.id - other.id);
    this.listItem.updateList(this.tasks.length);
  }
}
