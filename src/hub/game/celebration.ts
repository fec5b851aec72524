/**
 * What follows a game. The player first sees what she has won: the dance for a new level, and its present. The result of
 * the game and all that is offered to her wait until then.
 */
import type { PanelTarget } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { PanelPanelLoading } from '../../ui/loading/PanelPanelLoading';
import { PanelWait } from '../../ui/loading/PanelWait';

/** Seconds from a new level to its dance. */
const DELAY = 0.2;
interface Celebration {
  readonly show: Done;
  isDue: boolean;
}
const celebrations: Celebration[] = [];
const waiting: Done[] = [];
let isCelebrating = false;

/** Shows what she has won, as soon as she can see it. */
export function celebrate(show: Done) {
  const celebration = { show, isDue: false };
  celebrations.push(celebration);
  isCelebrating = true;
  Timer.callLater(DELAY, () => {
    celebration.isDue = true;
    goOn();
  });
}

/** Calls back at once, or when the player has seen what she has won. */
export function afterCelebration(call: Done) {
  if (isCelebrating) waiting.push(call);
  else call();
}

/** Begins or ends a celebration, if it is time. It is called whenever a panel has opened or closed. */
export function goOn() {
  if (!isCelebrating || isBusy()) return;
  const [next] = celebrations;
  if (next && !next.isDue) return;
  if (next) {
    celebrations.shift();
    return next.show();
  }
  isCelebrating = false;
  for (const call of waiting.splice(0)) call();
}
/** Something hides the screen, is on its way, or shows the last thing that she has won. */
function isBusy() {
  const screens: readonly PanelTarget[] = [
    'PanelGameLoading1',
    PanelPanelLoading,
    PanelWait,
    registry.PanelRoleLvupShow,
    'PanelRoleLvup',
  ];
  const hasDialog = mgrPanel.getDialogViewStack().some(({ panelLayer }) => panelLayer === PANEL_LAYER.DIALOG);
  return hasDialog || screens.some((screen) => mgrPanel.findViewByName(screen) !== null);
}
