/**
 * The result of a paid test waits until the player has seen it: she may turn back while it loads, or close the page. It
 * is then shown as soon as she opens the test again.
 */
import type { RoleTestRow } from '../../../contracts/rows';
import type { Done, ItemInfo } from '../../../contracts/shared';
import { FileRecord } from '../../../core/save/FileRecord';
import { db } from '../../../data/tables/db';
import { SAVED } from '../saved';
import { PanelRoleTestOver } from './PanelRoleTestOver';

export function keepResult({ id }: RoleTestRow, gift: ItemInfo | null) {
  FileRecord.setData(SAVED.fate_result_due, { id, gift });
}
/** Shows the result that waits, and returns whether there is one. `covered` runs when the curtain is closed. */
export function showPaidResult(covered: Done): boolean {
  const due = FileRecord.getData(SAVED.fate_result_due);
  const roleTestData = due && db.get_role_test_map()[due.id];
  if (!roleTestData) return false;
  PanelRoleTestOver.openPanel(covered, { roleTestData, gift: due.gift });
  return true;
}
