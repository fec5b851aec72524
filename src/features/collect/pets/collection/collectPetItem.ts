/*
 * Shows one pet's icon and a focus mark that the list switches on and off, holding back both until
 * the prefab has loaded.
 */
import { db } from '../../../../data/tables/db';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = { cc_spriteIcon: 'Sprite', cc_spriteFocus: 'Image' } as const;

/** A pet in the list of its page. */
export class collectPetItem extends withNodes(ViewBase<void>, NODES) {
  static readonly RESOURCE = 'res/prefab/collectPetItem.json';

  constructor(petId: number) {
    super();
    this.create();
    this.callIfLoaded(() => this.spriteIcon.loadImage(db.get_collect_pet_db(petId)?.collectIcon));
    this.isFocus = false;
  }
  /**
   * May be set before loading has finished: the change then waits in callIfLoaded.
   */
  set isFocus(isFocus: boolean) {
    this.callIfLoaded(() => {
      this.spriteFocus.visible = isFocus;
    });
  }
}
