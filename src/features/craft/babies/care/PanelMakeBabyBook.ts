import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { MakeBabyBookItem } from './MakeBabyBookItem';

const NODES = { cc_scrollView: listOf<MakeBabyBookItem>() } as const;

/** The book with all babies that fairies can have. */
export class PanelMakeBabyBook extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = false;

  override buildUi() {
    const babies = Object.values(db.get_make_baby_baby_db_map());
    this.scrollView.onItemCreate = () => fadeInEntry(new MakeBabyBookItem());
    this.scrollView.onItemChange = (item, index) => item.setData(babies[index]!);
    this.scrollView.updateList(babies.length);
  }
}
