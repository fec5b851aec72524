/** Opening other panels, and waiting for files. */
import type { ContextOf, PanelContexts, PanelTarget } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrRes } from '../../core/load/mgrRes';
import type { ResLoader } from '../../core/load/ResLoader';
import { type Ended, mgrPanel } from '../../core/panel/mgrPanel';
import { PoolManager } from '../../core/pool/PoolManager';
import { registry } from '../../core/registry';
import type { ResourceType, ResourceTypes } from '../../platform';
import type { PanelBase } from '../../ui/base/PanelBase';
import { PanelPanelLoading } from '../../ui/loading/PanelPanelLoading';
import { PanelSPELoading } from '../../ui/loading/PanelSPELoading';
import { beginWait, endAfter, ifSilent, waitFor } from '../../ui/loading/waits';
import { openWhereAsked } from '../game/afterGame';

/**
 * Opens a panel in the usual way. A loading screen only appears if this takes long. `opened` runs when the panel is
 * loaded, before it is built; the opener closes itself there. Without a connection, the player may turn back to where
 * she was. `lost` runs then: a caller that has taken something for the panel gives it back.
 *
 * What an ad brings opens where the player asked for it: if she is elsewhere when the ad ends, it waits for her.
 */
export function openPanelLoading<Target extends PanelTarget>(
  panelClass: Target,
  context?: ContextOf<Target>,
  opened?: Done | null,
  lost?: Done,
) {
  const open = (callback?: Ended) => mgrPanel.openPanel(PanelPanelLoading, { panelClass, context, callback });
  openWhereAsked(() => mgrPanel.goBackOr(open, panelClass, context, mgrPanel.follow(opened, lost)));
}

/**
 * Opens a panel in place of another. If the player turns back, she gets to the hub, because the other panel may have no
 * second way out.
 */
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
 * Opens a whole game behind the curtain, which stays closed for at least 2.5 s. `covered` runs when the curtain hides
 * the screen. What the last game has left in memory can be freed then.
 */
export function openGameLoading<Target extends PanelTarget>(
  panel: Target,
  context?: ContextOf<Target>,
  covered?: Done | null,
) {
  _G.poolManager.autoReleaseRes(PoolManager.memoryBudget);
  openCustLoading('PanelGameLoading1', undefined, panel, context, null, covered);
}
/** Opens a panel behind a loading panel that the caller chooses. */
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
/**
 * Shows the loader's progress on a bar, then opens the panel. @public For screens with a loading screen of their own.
 */
export function openSPELoading<Target extends PanelTarget>(
  loader: ResLoader,
  panel: Target,
  context?: ContextOf<Target>,
  opened?: Done,
) {
  mgrPanel.openPanel(PanelSPELoading, { loader, panel, context }, false, opened);
}

/**
 * Waits for the loader. `done` also runs if something has failed; it gets false if the player has given up waiting. The
 * returned function cancels the wait, when the files are no longer needed.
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
