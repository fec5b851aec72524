import { db } from '../../../../data/tables/db';
import type { BabyPartId } from '../../../../tables/make-baby';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addToggleClick } from '../../../../ui/helper/taps';
import { isPartLocked } from './wishes';

interface Context {
  readonly fOnClickPart: (partId: BabyPartId, isAdShown: boolean) => void;
}

const NODES = { cc_spriteIcon: 'Sprite', cc_adv: 'Sprite' } as const;

/** An ornament in the list. */
export class MakeBabyPartItem extends withNodes(ViewBase<Context>, NODES) {
  private partId: BabyPartId = '';

  override onCreateComplete() {
    addToggleClick(this.node, () => this.context.fOnClickPart(this.partId, this.adv.visible));
  }
  /** `bAdv` says whether an ad can unlock ornaments now. */
  setData(partId: BabyPartId, bAdv: boolean) {
    this.partId = partId;
    this.callIfLoaded(() => {
      this.spriteIcon.loadImage(db.get_make_baby_part_db(partId)?.icon);
      this.adv.visible = bAdv && isPartLocked(partId);
    });
  }
}
