/*
 * Fills a scroll list with one entry for each row of the predestination table, in the order that
 * `sort_db_by_order` gives.
 */
import { sort_db_by_order } from '../../../core/tools/lists';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { preDestinationItem } from './preDestinationItem';

const NODES = {
  cc_scrollView: listOf<preDestinationItem>(),
} as const;

/** All characters whom the fate test can find. */
export class PanelRolePreDestination extends withNodes(PanelBase<void>, NODES) {
  override buildUi() {
    const rows = Object.values(db.get_role_test_predestination_map()).sort(sort_db_by_order);
    // Both callbacks are set before `updateList`, which receives only a count. An entry finds its
    // row by index, so `rows` must keep its order.
    this.scrollView.onItemCreate = () => fadeInEntry(new preDestinationItem());
    this.scrollView.onItemChange = (item, index) => item.refreshItem(rows[index]!.contractIdx);
    this.scrollView.updateList(rows.length);
  }
}
