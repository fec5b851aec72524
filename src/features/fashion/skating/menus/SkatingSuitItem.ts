import type { SkatingSuitRow } from '../../../../tables/running';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrSkating } from '../mgrSkating';

const NODES = {
  cc_spriteBg: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_spriteSelect: 'Sprite',
  cc_spriteNew: 'Sprite',
  cc_nodeAd: 'Sprite',
} as const;

export const isLocked = ({ id, bAd }: SkatingSuitRow) => !!bAd && !mgrSkating.isUnlockSuit(id);

/** An outfit for skating. */
export class SkatingSuitItem extends withNodes(ViewBase<void>, NODES) {
  private row!: SkatingSuitRow;

  constructor(private readonly chosen: (row: SkatingSuitRow) => void) {
    super();
  }
  override onCreateComplete() {
    addScrollViewClick(this.spriteBg, () => this.chosen(this.row));
  }

  setData(row: SkatingSuitRow, isChosen: boolean) {
    this.callIfLoaded(() => {
      this.row = row;
      this.spriteIcon.loadImage(row.icon);
      this.labelName.text = row.name;
      this.spriteSelect.visible = isChosen;
      this.spriteNew.visible = !!row.bNew;
      this.nodeAd.visible = isLocked(row);
    });
  }
}
