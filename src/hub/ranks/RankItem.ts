/*
 * Fills a ranked player's row or podium place and opens her outfit on a tap. `setData` keeps the
 * row and its board, and the tap reads them later, so a reused item opens the player it shows now.
 */
import { mgrPart } from '../../avatar/parts/mgrPart';
import type { Done } from '../../contracts/shared';
import { addScrollViewClick } from '../../ui/helper/taps';
import { BOARD, type Board } from './boards';
import { outfitOf } from './outfitOf';
import { RankRowView } from './RankRowView';
import type { RankRow } from './saved';

/** A ranked player. A tap shows her outfit. */
export class RankItem extends RankRowView {
  private row: RankRow | null = null;
  private board: Board = BOARD.duels;

  /** `leave` closes the panel once the outfit's page covers it. */
  constructor(private readonly leave: Done) {
    super();
  }

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => {
      // An item that got just `setMyRank` has no row, so its tap does nothing.
      if (this.row) mgrPart.openPanelSuitDetal(outfitOf(this.row, this.board), this.leave);
    });
  }

  setData(row: RankRow, board: Board) {
    this.row = row;
    this.board = board;
    const { rank, name, score, headUrl, selfFlag } = row;
    this.fill({ rank, name, desc: score, headUrl, isOwn: !!selfFlag });
  }
  setMyRank(rank: number) {
    this.write('name', `我的排名：第${rank}名`);
  }
}
