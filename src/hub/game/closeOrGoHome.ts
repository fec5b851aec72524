import { mgrPanel } from '../../core/panel/mgrPanel';
import type { PanelBase } from '../../ui/base/PanelBase';
import { mgrGame } from './mgrGame';

/** Closes a screen. Where nothing lies below it, as after a jump that has closed the hub, it leads to the hub first. */
export function closeOrGoHome(panel: PanelBase) {
  if (mgrPanel.getDialogViewStack().some((other) => other !== panel)) panel.close();
  else mgrGame.tryEnterMain(() => panel.close());
}
