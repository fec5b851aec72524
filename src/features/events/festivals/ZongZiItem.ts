import { db } from '../../../data/tables/db';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';

const NODES = { cc_spriteClick: 'Sprite', cc_spriteBg: 'Sprite', cc_spriteIcon: 'Sprite' } as const;

interface Context {
  readonly onTap: (id: number, index: number) => void;
}

/** A filling, a flavour or a shape to choose. */
export class ZongZiItem extends withNodes(ViewBase<Context>, NODES) {
  private id = 0;
  private index = 0;

  override onCreateComplete() {
    addClickEvent(this.resNode, () => this.context.onTap(this.id, this.index));
  }

  refreshItem(id: number, index: number, isChosen: boolean) {
    this.callIfLoaded(() => {
      this.id = id;
      this.index = index;
      this.spriteIcon.loadImage(db.get_make_zongzi_db(id)?.icon);
      this.spriteClick.visible = isChosen;
      this.spriteBg.visible = !isChosen;
    });
  }
}
