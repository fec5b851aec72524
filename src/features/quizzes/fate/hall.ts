/** The hall of the tests, which may be open below a test. */
import { mgrPanel } from '../../../core/panel/mgrPanel';
import type { PanelBase } from '../../../ui/base/PanelBase';
import { PanelRoleTestPreview } from './PanelRoleTestPreview';

const findHall = () => mgrPanel.findPanel(PanelRoleTestPreview);

export const isHallOpen = () => !!findHall();

/** Closes a test that leads to another scene. The hall also closes, because nobody would come back to it. */
export function closeWithHall(test: PanelBase) {
  test.close();
  findHall()?.makeWay();
}
