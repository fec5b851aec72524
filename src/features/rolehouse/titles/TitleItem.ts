/*
 * Shows one title in a scroll list and reports taps on it. The owner passes a callback when it
 * creates the view, then calls `refreshItem` with the title to show.
 */
import type { ItemId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import type { RoleHouseStageTitleRow } from '../../../tables/role-house';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';

const NODES = {
  cc_bg: 'Sprite',
  cc_focus: 'Sprite',
  cc_imageIcon: 'Sprite',
  cc_lockNode: 'Sprite',
  cc_selected: 'Sprite',
  cc_flagSpecial: 'Sprite',
} as const;

/** A title in a list. */
export abstract class TitleItem extends withNodes(ViewBase, NODES) {
  private titleId: ItemId = '';

  constructor(private readonly choose: (titleId: ItemId) => void) {
    super();
  }
  override onCreateComplete() {
    // The id is read at the tap, not when the handler is added, so a view that was refreshed with
    // another title reports the new one.
    addScrollViewClick(this.resNode, () => this.choose(this.titleId));
  }

  refreshItem({ id, textureUrl, bSpecial = false }: Readonly<RoleHouseStageTitleRow>, isFocused: boolean) {
    this.titleId = id;
    this.callIfLoaded(() => {
      this.bg.visible = !isFocused;
      this.focus.visible = isFocused;
      this.imageIcon.loadImage(textureUrl);
      // Worn and owned are looked up during a refresh and not kept, so the view needs another
      // refresh after either changes.
      this.selected.visible = mgrRoleHouseStage.getWearTitleId() === id;
      this.lockNode.visible = !models.mItem.isOwned(id);
      this.flagSpecial.visible = bSpecial;
    });
  }
}
