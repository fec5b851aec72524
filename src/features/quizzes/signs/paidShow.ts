/**
 * A paid show waits until the player has seen how it starts: she may turn back while it loads, or close the page. It is
 * then shown as soon as she opens the book again.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { FileRecord } from '../../../core/save/FileRecord';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrConstellationTest } from './mgrConstellationTest';
import { SAVED } from './saved';

/** Saves the show, together with the chosen sign and age. */
export function keepShow(show: PanelContexts['PanelConstellationTestOver']) {
  const sign = mgrConstellationTest.getConstellationId();
  const age = mgrConstellationTest.getConstellationAge();
  FileRecord.setData(SAVED.sign_show_due, { ...show, sign, age });
}
/** Opens the show that waits, and returns whether there is one. `covered` runs when the curtain is closed. */
export function openPaidShow(covered: Done): boolean {
  const due = FileRecord.getData(SAVED.sign_show_due);
  if (!due) return false;
  const { sign, age, ...show } = due;
  mgrConstellationTest.setConstellationId(sign);
  mgrConstellationTest.setConstellationAge(age);
  mgrAlert.openGameLoading('PanelConstellationTestOver', show, covered);
  return true;
}
