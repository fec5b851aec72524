/*
 * Presents one item, whose id comes with the context, with its icon, a turning light and a
 * celebration. The yes button closes the panel and leads on to the title page.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playTurning } from '../../../ui/effects/loops';

const CAT_SLOT = 14;

const NODES = {
  cc_spriteLight: 'Sprite',
  cc_imageIcon: 'Sprite',
  cc_buttonYes: 'UIButton',
} as const;

/** The player has a new title, and can put it on at once. */
export class PanelRoleHouseStageTitleGet extends withNodes(
  PanelBase<PanelContexts['PanelRoleHouseStageTitleGet']>,
  NODES,
) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    const item = db.get_item_db(this.context.itemId);
    // Without an item row there is nothing to present, so the panel closes and the light, the
    // celebration and the cat dialog are skipped.
    if (!item) return this.close(true);
    playTurning(this.spriteLight);
    this.imageIcon.loadImage(item.icon);
    mgrAlert.celebrateThing(this.imageIcon);
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  }
  on_click_buttonYes() {
    // No id is handed over: the title page starts at the worn title, or else at the first in its
    // own order.
    this.closeWith(() => mgrAlert.openPanelLoading('PanelRoleHouseStageTitle'));
  }
}
