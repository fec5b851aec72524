/*
 * Shows one month and hands its number to the `fonClick` of its context when tapped; the caller of
 * `fillData` decides whether it is marked.
 */
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';

const NODES = { cc_btnMonth: 'Sprite', cc_spriteClick: 'Sprite', cc_labelMonth: 'Label' } as const;

/** A month to choose. */
export class AnniversarMonthItem extends withNodes(ViewBase<{ readonly fonClick: (month: number) => void }>, NODES) {
  private month = 0;

  override onCreateComplete() {
    addScrollViewClick(this.btnMonth, () => this.context.fonClick(this.month));
  }
  fillData(month: number, isChosen: boolean) {
    this.callIfLoaded(() => {
      // The handler passes on the bare number: for 5 the label reads 5月, but `fonClick` gets 5.
      this.month = month;
      this.labelMonth.text = `${month}月`;
      this.spriteClick.visible = isChosen;
    });
  }
}
