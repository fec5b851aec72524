/** Finds the classes of panels by their names. */
import type { PanelContexts, PanelName } from '../../contracts/panels';
import { Logger } from '../../core/Logger';
import type { ClassOf } from '../../platform';
import type { PanelBase } from './PanelBase';

type PanelClass = ClassOf<PanelBase>;
/** What the files of panels export, by path. */
type Modules = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

/** These panels are opened by their class, not by their name. */
const WITHOUT_NAME: Record<Exclude<keyof PanelContexts, PanelName>, true> = {
  DebugBanner: true,
  DebugColorSelector: true,
  DebugInput: true,
  DebugList: true,
  DebugSelect: true,
  PanelDialogCat: true,
  PanelDialogCatResult: true,
  PanelDialogEgg: true,
  PanelLoadingBase: true,
  PanelOverNormal: true,
  PanelPanelLoading: true,
  PanelPvpOverReady: true,
  PanelResLoaderLoading: true,
  PanelRoleLvupShow: true,
  PanelSPELoading: true,
  PanelTip: true,
  PanelWait: true,
};

const panels: Record<string, PanelClass> = {};

/**
 * The panels in each file, by name: the class named like the file, or the classes in its `PANELS` if it creates many
 * from a table.
 */
function panelsIn(modules: Modules): (readonly [name: string, type: unknown])[] {
  return Object.entries(modules).flatMap(([path, exports]) => {
    const name = path.replace(/^.*\/|\.ts$/g, '');
    return [[name, exports[name]] as const, ...Object.entries(exports.PANELS ?? {})];
  });
}

export function registerPanels(modules: Modules) {
  for (const [name, type] of panelsIn(modules)) {
    if (typeof type !== 'function') continue;
    panels[name] = type as PanelClass;
    // Panels find their views by their class names, which the build would shorten.
    Object.defineProperty(type, 'name', { value: name });
  }
}
/** All panels, including those opened by their class, and the other classes that are named like their file. */
export const allPanels = () => Object.entries(panels);

/** The class of a panel, or null for an unknown name, which is logged as an error. */
export function requireModule(name: PanelName): PanelClass | null {
  const type = name in WITHOUT_NAME ? undefined : panels[name];
  if (!type) Logger.error('requireModule 找不到面板:', name);
  return type ?? null;
}
