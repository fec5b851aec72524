/** Ways into another panel, and waiting for files. */
import type { ResLoader as Loader } from '../../contracts/faces/loading';
import type { PanelBase } from '../../contracts/faces/ui';
import type { ContextOf, PanelContexts, PanelName } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrRes } from '../../core/load/mgrRes';
import { mgrPanel } from '../../core/panel/mgrPanel';
import type { ClassOf, ResourceType, ResourceTypes } from '../../platform';
import { PanelPanelLoading } from '../../ui/loading/PanelPanelLoading';
import { PanelSPELoading } from '../../ui/loading/PanelSPELoading';
import { PanelWait } from '../../ui/loading/PanelWait';

type Loaded = ((created: boolean) => void) | null;

/** The usual way: nothing shows unless the panel takes long. */
export function openPanelLoading<Name extends PanelName>(panel: Name, context?: ContextOf<Name>, loaded?: Loaded): void;
export function openPanelLoading(panel: ClassOf<PanelBase>, context?: unknown, loaded?: Loaded): void;
export function openPanelLoading(panelClass: PanelName | ClassOf<PanelBase>, context?: unknown, loaded?: Loaded) {
  if (!mgrPanel.canOpen(panelClass)) return;
  mgrPanel.openPanel(PanelPanelLoading, { panelClass, context, callback: loaded ?? undefined });
}

/** Behind the curtain. What the last game has left in memory may go meanwhile. */
export function openGameLoading(panel: PanelName | ClassOf<PanelBase>, context?: unknown, covered?: Done | null) {
  _G.poolManager.autoReleaseRes();
  openCustLoading('PanelGameLoading1', undefined, panel, context, null, covered);
}
/** Behind a loading panel of your choice. */
export function openCustLoading(
  loadingPanel: PanelName | ClassOf<PanelBase>,
  loader: Loader | undefined,
  panel: PanelName | ClassOf<PanelBase>,
  context?: unknown,
  opened?: Loaded,
  covered?: Done | null,
) {
  if (!mgrPanel.canOpen(panel)) return;
  const order = { loader, panel, context, onOpenBefore: covered ?? undefined };
  mgrPanel.openPanel(loadingPanel, order satisfies PanelContexts['PanelGameLoading1'], false, opened ?? undefined);
}
export function openSPELoading(loader: Loader, panel: PanelName, context?: unknown, opened?: Done) {
  if (!mgrPanel.canOpen(panel)) return;
  mgrPanel.openPanel(PanelSPELoading, { loader, panel, context }, false, () => opened?.());
}

export function openWaitPanel() {
  mgrPanel.openPanelWithSingleton(PanelWait);
}
export function closeWaitPanel() {
  _G.sendMsg('RES_LOAD_END');
}
export function openWait(loader: Loader, done: Done) {
  openWaitPanel();
  loader.setLoadingCallback(() => {
    closeWaitPanel();
    done();
  });
  loader.loadAll();
}
export function openResWait<Type extends ResourceType>(
  url: string,
  type: Type,
  done: (resource: ResourceTypes[Type] | null) => void,
) {
  openWaitPanel();
  mgrRes.loadRes(url, type, (resource) => {
    closeWaitPanel();
    done(resource);
  });
}
