/*
 * Shows the picture pieces that `mgrShoe` reports as won for one character, and can fade a single
 * piece in. The abstract base does all the work, and each subclass supplies only a `type` and a
 * `count`. Creation has to come first, because it fills the list that `refresh` and
 * `playPieceAnim` read.
 */
import type { Done } from '../../../../contracts/shared';
import { findChild } from '../../../../core/tools/nodes';
import { SHOE_TYPE, type ShoeType } from '../../../../data/constants/features';
import type { Sprite } from '../../../../platform';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { fadeIn } from '../../../../ui/effects/entrances';
import { mgrShoe } from '../mgrShoe';

const NODES = { cc_buttonContract: 'UIButton' } as const;

/** The board of a character: her picture, which is put together from the pieces that the player wins. */
export abstract class PieceBoard extends withNodes(ViewBase<void>, NODES) {
  protected abstract readonly type: ShoeType;
  protected abstract readonly count: number;
  private pieces: readonly Sprite[] = [];

  override onCreateComplete() {
    // Node names count from 1 but indexes from 0, so index 0 is `cc_piece1`.
    this.pieces = Array.from({ length: this.count }, (_, index) => findChild(this.node, `cc_piece${index + 1}`)!);
  }
  /** Shows the pieces that have been won, except `hidden`, and returns whether all are visible. */
  refresh(hidden: number): boolean {
    // An index in range for `hidden` always makes the result false, even when every piece is won;
    // -1 holds nothing back.
    for (const [index, piece] of this.pieces.entries()) {
      piece.visible = index !== hidden && mgrShoe.checkPieceUnlock(this.type, index);
    }
    return this.pieces.every(({ visible }) => visible);
  }
  hideButton() {
    this.buttonContract.node.visible = false;
  }
  playPieceAnim(index: number, done: Done) {
    const piece = this.pieces[index];
    // An index without a piece still calls `done`, so the caller's sequence goes on.
    if (!piece) return done();
    fadeIn(piece, 0.2, 0.2, done);
  }
}

export class PieceWanJun extends PieceBoard {
  protected readonly type = SHOE_TYPE.WAN_JUN;
  protected readonly count = mgrShoe.totalWanJunPieceCount;
}
export class PieceRuiQiao extends PieceBoard {
  protected readonly type = SHOE_TYPE.RUI_QIAO;
  protected readonly count = mgrShoe.totalRuiQiaoPieceCount;
}
export class PieceShaoNvQiongQu extends PieceBoard {
  protected readonly type = SHOE_TYPE.SHAO_NV_QIONG_QU;
  protected readonly count = mgrShoe.totalShaoNvQiongQuPieceCount;
}
