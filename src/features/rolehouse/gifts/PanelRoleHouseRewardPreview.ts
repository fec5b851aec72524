import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { RoleHouseRewardItem } from './RoleHouseRewardItem';

/** Statistics event: the list is opened. */
const OPENED = 20308;

const NODES = { cc_scrollView: listOf<RoleHouseRewardItem>() } as const;

/** All gifts that special quests can give. */
export class PanelRoleHouseRewardPreview extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    GameStatistics.statisCommonEvent(OPENED);
    const rewards = Object.values(db.get_role_house_special_event_reward_db_map());
    rewards.sort((one, other) => one.level - other.level);
    const { scrollView } = this;
    scrollView.onItemCreate = () => fadeInEntry(new RoleHouseRewardItem());
    scrollView.onItemChange = (item, index) => item.refreshItem(rewards[index]!.id);
    scrollView.updateList(rewards.length);
  }
}
