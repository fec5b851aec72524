import { MsgHandler } from '../../core/MsgHandler';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { whenHome } from '../../hub/game/afterGame';
import { mgrAlert } from '../../hub/mgrAlert';
import { host, loader, timer } from '../../platform';

/** Many files may fail at once. The server is asked when no other one has failed for this many milliseconds. */
const PAUSE = 1000;

/** Whether the player has left the title. Behind a curtain and during a ceremony no screen is open that would tell. */
let hasBegun = false;
/** Whether the server has a newer build than this page. */
let isOutdated = false;

/**
 * After an update the server may no longer have the files of this page, which is open or was kept by the browser. Then
 * the game starts again: at once, or when the player is home, where she loses nothing. The publisher keeps older files
 * for a day, so a page that stays open asks for an update on each new day.
 */
export function restartAfterUpdate() {
  new MsgHandler().registerMsg({
    PANEL_STACK_CHANGED: () => {
      const screen = mgrPanel.peekStack(PANEL_LAYER.UI);
      hasBegun ||= !!screen && screen.panelName !== 'PanelSplash';
    },
    DAILY_SWITCH_ACTIVE: lookForUpdate,
  });
  loader.onLoss = () => timer.once(PAUSE, loader, lookForUpdate);
  lookForUpdate();
}

function lookForUpdate() {
  if (isOutdated) return restart();
  host.findNewBuild(() => {
    isOutdated = true;
    restart();
  });
}
const reload = () => host.reload();
function restart() {
  // Who has been told that only a restart helps can do nothing else.
  if (hasBegun && !mgrAlert.isRestartAsked) whenHome(reload);
  else reload();
}
