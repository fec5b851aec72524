import { mgrPart } from '../../avatar/parts/mgrPart';
import type { Done } from '../../contracts/shared';
import { Label } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { addScrollViewClick } from '../../ui/helper/taps';
import type { Board } from './boards';
import { outfitOf } from './outfitOf';
import type { RankRow } from './saved';

/** A ranked player: a row of the list, or a node of the panel, which may lack some of the texts. A tap shows her outfit. */
export class RankItem extends ViewBase<void> {
  private row: RankRow | null = null;
  private board: Board = 0;

  /** `leave` closes the panel once the outfit's page covers it. */
  constructor(private readonly leave: Done) {
    super();
  }

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => {
      if (this.row) mgrPart.openPanelSuitDetal(outfitOf(this.row, this.board), false, undefined, this.leave);
    });
  }

  setData(row: RankRow, board: Board) {
    this.row = row;
    this.board = board;
    this.callIfLoaded(() => {
      this.write('rank', row.rank);
      this.write('name', row.name);
      this.write('desc', row.score);
      this.getChild('head')?.loadImage(`res/icon_head/${row.headUrl}.png`);
      this.getChild('own')?.setVisible(!!row.selfFlag);
    });
  }
  setMyRank(rank: number) {
    this.write('name', `我的排名：第${rank}名`);
  }
  private write(name: string, text: string | number) {
    const label = this.getChild(name);
    if (label instanceof Label) label.text = `${text}`;
  }
}
