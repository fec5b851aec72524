import type { MakeBabyBabyRow } from '../../../../tables/make-baby';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrMakeBaby } from '../mgrMakeBaby';

const NODES = { cc_imageIcon: 'Sprite', cc_owend: 'Sprite' } as const;

/** A kind of baby in the book. It is grey until the player has had one. */
export class MakeBabyBookItem extends withNodes(ViewBase, NODES) {
  setData({ id, icon }: Readonly<MakeBabyBabyRow>) {
    const isOwned = mgrMakeBaby.getBabyDatas().some(({ babyId }) => babyId === id);
    this.callIfLoaded(() => {
      this.imageIcon.loadImage(icon);
      this.imageIcon.gray = !isOwned;
      this.owend.visible = isOwned;
    });
  }
}
