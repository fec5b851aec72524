import { MsgHandler } from '../../core/MsgHandler';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { whenHome } from '../../hub/game/afterGame';
import { host, loader, timer } from '../../platform';

/** Many files may fail at once. The server is asked when no other one has failed for this many milliseconds. */
const PAUSE = 1000;

/** Whether the player has left the title. Behind a curtain and during a ceremony no screen is open that would tell. */
let hasBegun = false;

/**
 * After an update the server may no longer have the files of this page, which is open or was kept by the browser. Then
 * the game starts again: at once, or when the player is home, where she loses nothing.
 */
export function restartAfterUpdate() {
  new MsgHandler().registerMsg({
    PANEL_STACK_CHANGED: () => {
      const screen = mgrPanel.peekStack(PANEL_LAYER.UI);
      hasBegun ||= !!screen && screen.panelName !== 'PanelSplash';
    },
  });
  loader.onLoss = () => timer.once(PAUSE, loader, lookForUpdate);
  lookForUpdate();
}

function lookForUpdate() {
  host.findNewBuild(() => {
    if (hasBegun) whenHome(() => host.reload());
    else host.reload();
  });
}
