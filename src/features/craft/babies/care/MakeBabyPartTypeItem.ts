import { db } from '../../../../data/tables/db';
import type { BabyPartTypeId } from '../../../../tables/make-baby';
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
  setData(type: BabyPartTypeId, isSelected: boolean) {
    this.type = type;
    const row = db.get_make_baby_part_type_db(type);
    this.callIfLoaded(() => {
      this.spriteIcon.loadImage(row?.icon);
      this.focus.loadImage(row?.iconFocus);
      this.focus.visible = isSelected;
    });
  }
}
