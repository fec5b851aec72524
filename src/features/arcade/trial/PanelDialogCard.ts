/*
 * Looks up the card row by the index in the context and shows its icon and text until the player
 * confirms. It holds no state of its own.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = {
  cc_spriteCard: 'Sprite',
  cc_descLabel: 'Label',
  cc_buttonSure: 'UIButton',
} as const;

/** The card that a key has turned over, with its text. */
export class PanelDialogCard extends withNodes(PanelBase<PanelContexts['PanelDialogCard']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    const row = db.get_part_select_game_card_db_map()[this.context.idx];
    // An index without a row closes the panel before any node is filled.
    if (!row) return this.close(true);
    this.spriteCard.loadImage(row.icon);
    this.descLabel.text = row.desc;
  }
  on_click_buttonSure() {
    this.close();
  }
}
