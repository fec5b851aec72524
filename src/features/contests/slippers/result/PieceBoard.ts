import type { Done } from '../../../../contracts/shared';
import { PROP, tween } from '../../../../core/motion/tween';
import { SHOE_TYPE, type ShoeType } from '../../../../data/constants/features';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { mgrShoe } from '../mgrShoe';

/** The board of a character: her picture, which fills up with the pieces that the player wins. */
export abstract class PieceBoard extends ViewBase<void> {
  protected abstract readonly type: ShoeType;
  protected abstract readonly count: number;

  private piece(index: number) {
    return this.node.getChildByName(`cc_piece${index + 1}`);
  }
  /** Shows the pieces that have been won but for one, and answers whether all show. */
  refresh(hidden = -1): boolean {
    const shown = Array.from({ length: this.count }, (_, index) => {
      const isShown = index !== hidden && mgrShoe.checkPieceUnlock(this.type, index);
      const piece = this.piece(index);
      if (piece) piece.visible = isShown;
      return isShown;
    });
    return shown.every((isShown) => isShown);
  }
  hideButton() {
    const button = this.node.getChildByName('cc_buttonContract');
    if (button) button.visible = false;
  }
  playPieceAnim(index: number, done: Done) {
    const piece = this.piece(index);
    if (!piece) return done();
    Object.assign(piece, PROP.ALPHA0, { visible: true });
    tween(piece, true).delay(0.2).to(0.2, PROP.ALPHA1).call(done).start();
  }
}

export class PieceWanJun extends PieceBoard {
  override resourceName = 'res/prefab/PieceWanJun.json';
  protected readonly type = SHOE_TYPE.WAN_JUN;
  protected readonly count = mgrShoe.totalWanJunPieceCount;
}
export class PieceRuiQiao extends PieceBoard {
  override resourceName = 'res/prefab/PieceRuiQiao.json';
  protected readonly type = SHOE_TYPE.RUI_QIAO;
  protected readonly count = mgrShoe.totalRuiQiaoPieceCount;
}
export class PieceShaoNvQiongQu extends PieceBoard {
  override resourceName = 'res/prefab/PieceShaoNvQiongQu.json';
  protected readonly type = SHOE_TYPE.SHAO_NV_QIONG_QU;
  protected readonly count = mgrShoe.totalShaoNvQiongQuPieceCount;
}
