import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import type { PanelBase } from '../../ui/base/PanelBase';
import { mgrGame } from '../game/mgrGame';

/** Closes a screen. Where nothing lies below it, as after a jump that has closed the hub, it leads to the hub first. */
export function closeOrGoHome(screen: PanelBase) {
  const hasScreenBelow = mgrPanel
    .getDialogViewStack()
    .some((panel) => panel !== screen && !panel.isClosing && panel.panelLayer === PANEL_LAYER.UI);
  if (hasScreenBelow) screen.close();
  else mgrGame.tryEnterMain(() => screen.close());
}
