/*
 * Fills a podium of three fixed nodes, a scrolling list for the places after it up to 100, and one
 * row that tells the player's own rank. The same row class draws all of them: it is wrapped around
 * nodes that the panel already has, while the list creates its rows itself.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { playPodium } from '../../../hub/ranks/podium';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrCard } from '../mgrCard';
import { RankCardPvpItem } from './RankCardPvpItem';

const PODIUM = 3;
const LAST = 100;

const NODES = {
  cc_btnClose: 'UIButton',
  ...numbered('cc_rank', [1, 2, 3], 'Sprite'),
  cc_scroll: listOf<RankCardPvpItem>(),
  cc_myRankItem: 'Sprite',
} as const;

/** The arena's ranking by total wins. */
export class PanelRankCardPvp extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    // With fewer than three entries, the remaining podium nodes are not filled.
    for (const [place, entry] of mgrCard.getRankDatas(1, PODIUM).entries()) {
      const node = [this.rank1, this.rank2, this.rank3][place]!;
      new RankCardPvpItem().createFromNode(node).setData(entry);
    }
    playPodium(this.rank1, this.rank2, this.rank3);

    const others = mgrCard.getRankDatas(PODIUM + 1, LAST);
    this.scroll.onItemCreate = () => fadeInEntry(new RankCardPvpItem());
    // The list counts from 0 while `others` starts after the podium, so index 0 asks for place 4.
    this.scroll.onItemChange = (item, index) => item.setData(others[index]!);
    this.scroll.updateList(others.length, 0);

    const own = mgrCard.findRankPlayer(mgrRank.uid);
    if (own) new RankCardPvpItem().createFromNode(this.myRankItem).setMyRank(own.rank);
  }

  on_click_btnClose() {
    this.close();
  }
}
