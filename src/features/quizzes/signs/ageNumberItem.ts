/*
 * Shows a digit on a key and reports a tap through fOnClickItem; the owner decides which key looks
 * pressed and says so in setData.
 */
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';

const NODES = { cc_btnClick: 'Sprite', cc_spriteClick: 'Sprite', cc_labelAge: 'Label' } as const;

interface Context {
  readonly fOnClickItem: (num: number) => void;
}

/** A key with a digit. */
export class ageNumberItem extends withNodes(ViewBase<Context>, NODES) {
  private num = 0;

  override onCreateComplete() {
    addClickEvent(this.btnClick, () => this.context.fOnClickItem(this.num));
  }
  setData(num: number, isPressed: boolean) {
    // Set at once, not when loading is done, so that a tap reports the latest digit.
    this.num = num;
    this.callIfLoaded(() => {
      this.spriteClick.visible = isPressed;
      this.labelAge.text = `${num}`;
    });
  }
}
