/*
 * Shows one year as plain text and hands that number to the `fonClick` of its context when tapped;
 * the owner of the list decides which item is marked.
 */
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';

const NODES = { cc_btnAge: 'Sprite', cc_spriteClick: 'Sprite', cc_labelAge: 'Label' } as const;

/** A year to choose. */
export class AnniversarAgeItem extends withNodes(ViewBase<{ readonly fonClick: (age: number) => void }>, NODES) {
  private age = 0;

  override onCreateComplete() {
    addScrollViewClick(this.btnAge, () => this.context.fonClick(this.age));
  }
  fillData(age: number, isChosen: boolean) {
    this.callIfLoaded(() => {
      // The tap handler reads this field at the time of the tap, so an item that is filled again
      // reports its new year.
      this.age = age;
      this.labelAge.text = `${age}`;
      this.spriteClick.visible = isChosen;
    });
  }
}
