import type { BabyPartTypeId, MakeBabyPartTypeRow } from '../../../../tables/make-baby';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';

interface Context {
  readonly fOnClickType: (type: BabyPartTypeId) => void;
}

const NODES = { cc_spriteIcon: 'Sprite', cc_focus: 'Sprite' } as const;

/** The tab of a kind of ornament. */
export class MakeBabyPartTypeItem extends withNodes(ViewBase<Context>, NODES) {
  private type: BabyPartTypeId = '';

  override onCreateComplete() {
    addScrollViewClick(this.node, () => this.context.fOnClickType(this.type));
  }
  setData({ id, icon, iconFocus }: Readonly<MakeBabyPartTypeRow>, isSelected: boolean) {
    this.type = id;
    this.callIfLoaded(() => {
      this.spriteIcon.loadImage(icon);
      this.focus.loadImage(iconFocus);
      this.focus.visible = isSelected;
    });
  }
}
