import { Label } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { RANK_TYPE, type RankEntry } from '../saved';

/** A player on the arena's ranking: a row of the list, or a node of the panel, which may lack some of the texts. */
export class RankCardPvpItem extends ViewBase<void> {
  setData({ rank, name, winCount, headUrl, type }: RankEntry) {
    this.callIfLoaded(() => {
      this.write('rank', rank);
      this.write('name', name);
      this.write('desc', winCount);
      this.getChild('head')?.loadImage(`res/icon_head/${headUrl}.png`);
      this.getChild('own')?.setVisible(type === RANK_TYPE.player);
    });
  }
  setMyRank(rank: number) {
    this.write('name', `当前我的排名：第${rank}名`);
  }
  private write(name: string, text: string | number) {
    const label = this.getChild(name);
    if (label instanceof Label) label.text = `${text}`;
  }
}
