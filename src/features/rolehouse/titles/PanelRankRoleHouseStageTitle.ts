/*
 * Fills a scrolling list with the first places of the title ranking and shows the player's own
 * place in a label. The ranking is asked for once, while the panel is built, and the list
 * callbacks read from that result by index.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';
import { RankRoleHouseStageTitleItem } from './RankRoleHouseStageTitleItem';

/** How many players are in the ranking. */
const PLACES = 10;

const NODES = {
  cc_scroll: listOf<RankRoleHouseStageTitleItem>(),
  cc_labelMyRank: 'Label',
  cc_btnClose: 'UIButton',
} as const;

/** The ranking of the players with most titles. */
export class PanelRankRoleHouseStageTitle extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const rows = mgrRoleHouseStage.getRankDatas(1, PLACES);
    const { scroll } = this;
    scroll.onItemCreate = () => fadeInEntry(new RankRoleHouseStageTitleItem());
    scroll.onItemChange = (item, index) => item.refreshItem(rows[index]!);
    scroll.updateList(rows.length);
    // A player who is not in the ranking counts as rank 0. The range check then shows 未上榜 for 0 as
    // well as for 11, while 1 to 10 appear as numbers.
    const rank = mgrRoleHouseStage.findRankPlayer(mgrRank.uid)?.rank ?? 0;
    this.labelMyRank.text = rank >= 1 && rank <= PLACES ? `${rank}` : '未上榜';
  }
  on_click_btnClose() {
    this.close();
  }
}
