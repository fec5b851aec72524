import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import type { PanelBase } from '../../ui/base/PanelBase';
import { mgrGame } from '../game/mgrGame';

/**
 * Closes a screen. If no screen lies below it, for example after a jump that closed the hub, it opens the hub first.
 */
export function closeOrGoHome(screen: PanelBase) {
  const hasScreenBelow = mgrPanel
    .getDialogViewStack()
    .some((panel) => panel !== screen && !panel.isClosing && panel.panelLayer === PANEL_LAYER.UI);
  if (hasScreenBelow) screen.close();
  else mgrGame.tryEnterMain(() => screen.close());
}
