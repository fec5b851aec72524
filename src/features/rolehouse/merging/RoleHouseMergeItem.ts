/*
 * Draws one material in the machine's list and reports taps on it to the panel. The panel calls
 * `refreshItem` with a material and whether it is chosen, and the entry keeps that id for the next
 * tap.
 */
import type { MergeMaterialId } from '../../../tables/role-house';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addMaskFilter, removeColorMaskFilter } from '../../../ui/helper/pictures';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { iconOfMaterial } from './materials';

interface ItemContext {
  readonly fOnClickMaterial: (id: MergeMaterialId, item: RoleHouseMergeItem) => void;
}

const NODES = { cc_bg: 'Sprite', cc_icon: 'Sprite', cc_selected: 'Sprite' } as const;

/** A material in the list of the merging machine. Missing ones are grey outlines. */
export class RoleHouseMergeItem extends withNodes(ViewBase<ItemContext>, NODES) {
  private materialId: MergeMaterialId = '';

  override onCreateComplete() {
    // The id is read at the moment of the tap, because `refreshItem` can give the entry another
    // material later.
    addScrollViewClick(this.bg, () => this.context.fOnClickMaterial(this.materialId, this));
  }
  refreshItem(materialId: MergeMaterialId, isSelected: boolean) {
    this.materialId = materialId;
    this.callIfLoaded(() => {
      this.icon.loadImage(iconOfMaterial(materialId));
      this.selected.visible = isSelected;
      // An entry is refreshed many times, so the old filter goes first. Otherwise a material found
      // since then, or another one shown here, would stay grey.
      removeColorMaskFilter(this.icon);
      if (!mgrRoleHouse.isMergeMaterialUnlocked(materialId)) addMaskFilter(this.icon);
    });
  }
}
