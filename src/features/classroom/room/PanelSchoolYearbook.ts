/*
 * Shows one entry for each student row, with the number of unlocked students on the left and the
 * total on the right. The rows are read and sorted once, and a single refresh function redraws the
 * entries and the left count. A timer, a level change and two kinds of watched ads all lead to
 * that function.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrClassRoom } from '../mgrClassRoom';
import { schoolYearbookItem } from './schoolYearbookItem';

const NODES = {
  cc_scrollView: listOf<schoolYearbookItem>(),
  cc_labelLeft: 'Label',
  cc_labelRight: 'Label',
} as const;

/** All students of the school, and how many of them come to class. */
export class PanelSchoolYearbook extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    // Highest order first: 3, 7, 5 becomes 7, 5, 3. The list looks up entries by their index in
    // this array, so it must keep its order while the panel is open.
    const students = Object.values(db.get_class_room_role_db_map()).sort((one, other) => other.order - one.order);
    const refresh = () => {
      this.scrollView.updateItems();
      this.labelLeft.text = `${students.filter(({ id }) => !mgrClassRoom.isLocked(id)).length}`;
    };
    this.scrollView.onItemCreate = () => fadeInEntry(new schoolYearbookItem());
    this.scrollView.onItemChange = (entry, index) => entry.refreshItem(students[index]!);
    // Both item handlers are set before the list learns its length, so that it can create and fill
    // entries.
    this.scrollView.updateList(students.length);
    this.labelRight.text = `${students.length}`;
    refresh();
    // Students may arrive while the book is open.
    this.schedule(1, refresh);
    mgrAdv.offer('class_role_summon');
    this.registerMsg({
      JUMP_PANEL: () => this.close(),
      CLASS_ROLE_LEVEL_CHANGE: refresh,
      ADV_SHOW_SUC: ({ advName }) => {
        if (advName === 'class_role_unlock' || advName === 'class_role_summon') refresh();
      },
    });
  }
}
