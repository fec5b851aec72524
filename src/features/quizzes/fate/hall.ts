/** Ways back from the fate test, which may have been opened from the hall of the tests. */
import type { Done } from '../../../contracts/shared';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { mgrGame } from '../../../hub/game/mgrGame';

const findHall = () => mgrPanel.findViewByName('PanelRoleTestPreview');

export const isHallOpen = () => !!findHall();

/** Leads to the hub. An open hall leads there by itself when it closes, and must not stay behind. */
export function leaveForHub(close: Done) {
  const hall = findHall();
  if (!hall) return mgrGame.tryEnterMain(close);
  close();
  hall.close();
}
