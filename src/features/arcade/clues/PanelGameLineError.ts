import type { PanelContexts } from '../../../contracts/panels';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { showRole } from './Suspects';

const NODES = {
  ...numbered('cc_imageRole', [1, 2, 3], 'Sprite'),
  ...numbered('cc_imageCell', [1, 2, 3], 'Sprite'),
  cc_buttonSure: 'UIButton',
} as const;

/** Shows which thing belongs to whom. No way leads here yet. */
export class PanelGameLineError extends withNodes(PanelBase<PanelContexts['PanelGameLineError']>, NODES) {
  override buildUi() {
    const roles = [this.imageRole1, this.imageRole2, this.imageRole3];
    const cells = [this.imageCell1, this.imageCell2, this.imageCell3];
    for (const [place, key] of this.context.ids.entries()) {
      const row = db.get_game_line_item_db(key);
      if (!row || !roles[place]) continue;
      showRole(roles[place], row.roleID);
      cells[place]!.loadImage(row.itemUrl);
    }
  }

  on_click_buttonSure() {
    this.closeWith(this.context.callback);
  }
}
