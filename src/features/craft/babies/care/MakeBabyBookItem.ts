import { db } from '../../../../data/tables/db';
import type { BabyId } from '../../../../tables/make-baby';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrMakeBaby } from '../mgrMakeBaby';

const NODES = { cc_imageIcon: 'Sprite', cc_owend: 'Sprite' } as const;

/** A kind of baby in the book. It is grey until the player has had one. */
export class MakeBabyBookItem extends withNodes(ViewBase, NODES) {
  setData(babyId: BabyId) {
    const isOwned = mgrMakeBaby.getBabyDatas().some((baby) => baby.babyId === babyId);
    this.callIfLoaded(() => {
      this.imageIcon.loadImage(db.get_make_baby_baby_db(babyId)?.icon);
      this.imageIcon.gray = !isOwned;
      this.owend.visible = isOwned;
    });
  }
}
