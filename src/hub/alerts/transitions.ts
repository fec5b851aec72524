/** Ways into another panel, and waiting for files. */

import type { ContextOf, PanelContexts, PanelTarget } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrRes } from '../../core/load/mgrRes';
import type { ResLoader } from '../../core/load/ResLoader';
import { type Ended, mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import type { ResourceType, ResourceTypes } from '../../platform';
import type { PanelBase } from '../../ui/base/PanelBase';
import { PanelPanelLoading } from '../../ui/loading/PanelPanelLoading';
import { PanelSPELoading } from '../../ui/loading/PanelSPELoading';
import { beginWait, endAfter, ifSilent, waitFor } from '../../ui/loading/waits';

/**
 * Opens a panel in the usual way: no loading screen shows unless the panel takes long. `opened` runs when it has loaded,
 * before it is built: the opener closes itself here. On a dead line she may turn back instead, to where she can ask again:
 * who has taken something for the panel gives it back in `lost`.
 */
export function openPanelLoading<Target extends PanelTarget>(
  panelClass: Target,
  context?: ContextOf<Target>,
  opened?: Done | null,
  lost?: Done,
) {
  const open = (callback?: Ended) => mgrPanel.openPanel(PanelPanelLoading, { panelClass, context, callback });
  mgrPanel.goBackOr(open, panelClass, context, mgrPanel.follow(opened, lost));
}

/** Opens a panel in the place of another. Who turns back comes home: the other may have no second way out. */
export function openInstead<Target extends PanelTarget>(
  old: PanelBase,
  panelClass: Target,
  context?: ContextOf<Target>,
) {
  openPanelLoading(
    panelClass,
    context,
    () => old.close(),
    () => registry.mgrGame.tryEnterMain(),
  );
}

/**
 * Opens a whole game behind the curtain, which stays at least 2.5 s. `covered` runs when it hides the screen. What
 * the last game has left in memory may go meanwhile.
 */
export function openGameLoading<Target extends PanelTarget>(
  panel: Target,
  context?: ContextOf<Target>,
  covered?: Done | null,
) {
  _G.poolManager.releaseIdle();
  openCustLoading('PanelGameLoading1', undefined, panel, context, null, covered);
}
/** Opens a panel behind a loading panel of the caller's choice. */
export function openCustLoading<Target extends PanelTarget>(
  loadingPanel: PanelTarget,
  loader: ResLoader | undefined,
  panel: Target,
  context?: ContextOf<Target>,
  opened?: Done | null,
  covered?: Done | null,
) {
  const order = { loader, panel, context, onOpenBefore: covered ?? undefined };
  mgrPanel.openPanel(loadingPanel, order satisfies PanelContexts['PanelGameLoading1'], false, opened ?? undefined);
}
/** Shows the loader's progress on a bar, then opens the panel. @public For a way with a loading screen of its own. */
export function openSPELoading<Target extends PanelTarget>(
  loader: ResLoader,
  panel: Target,
  context?: ContextOf<Target>,
  opened?: Done,
) {
  mgrPanel.openPanel(PanelSPELoading, { loader, panel, context }, false, opened);
}

/**
 * Waits for the loader; `done` follows even when something has failed. It gets false when the player has given up waiting.
 * The answer is for who no longer needs the files.
 */
export function openWait(loader: ResLoader, done: (hasWaited: boolean) => void): Done {
  let hasWaited = true;
  const giveUp = () => {
    hasWaited = false;
    loader.giveUp();
  };
  const endWait = beginWait(ifSilent(giveUp));
  loader.setLoadingCallback(() => endAfter(() => done(hasWaited), endWait));
  loader.loadAll();
  return () => {
    loader.dispose();
    endWait();
  };
}
export function openResWait<Type extends ResourceType>(
  url: string,
  type: Type,
  done: (resource: ResourceTypes[Type] | null) => void,
) {
  waitFor<ResourceTypes[Type]>((answer) => mgrRes.loadRes(url, type, answer), done);
}
