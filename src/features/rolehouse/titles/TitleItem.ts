import type { ItemId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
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
    addScrollViewClick(this.resNode, () => this.choose(this.titleId));
  }

  refreshItem(titleId: ItemId, isFocused: boolean) {
    this.titleId = titleId;
    this.callIfLoaded(() => {
      const { textureUrl, bSpecial = false } = db.get_role_house_stage_title_db_map()[titleId] ?? {};
      this.bg.visible = !isFocused;
      this.focus.visible = isFocused;
      if (textureUrl) this.imageIcon.loadImage(textureUrl);
      this.selected.visible = mgrRoleHouseStage.getWearTitleId() === titleId;
      this.lockNode.visible = !models.mItem.isOwned(titleId);
      this.flagSpecial.visible = bSpecial;
    });
  }
}
