import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../../core/panel/PANEL_LAYER';
import { mgrGame } from '../../../../hub/game/mgrGame';
import type { PanelBase } from '../../../../ui/base/PanelBase';

/** Closes a list. A jump leaves nothing below the list that it opens; then the way back leads home. */
export function leaveList(list: PanelBase) {
  const hasScreenBelow = mgrPanel
    .getDialogViewStack()
    .some((panel) => panel !== list && !panel.isClosing && panel.panelLayer === PANEL_LAYER.UI);
  if (hasScreenBelow) list.close();
  else mgrGame.tryEnterMain(() => list.close());
}
