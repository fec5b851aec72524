/** Finds the classes of panels by their names. */
import type { PanelContexts, PanelName } from '../../contracts/panels';
import { Logger } from '../../core/Logger';
import type { ClassOf } from '../../platform';
import type { PanelBase } from './PanelBase';

type PanelClass = ClassOf<PanelBase>;
/** What a file exports. If it creates many panels from a table, they are in `PANELS`. */
export interface Exports {
  readonly [name: string]: unknown;
  readonly PANELS?: Readonly<Record<string, unknown>>;
}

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

/** Registers the panels of these files, by their paths. The panel of a file is the class named like it. */
export function registerPanels(modules: Readonly<Record<string, Exports>>) {
  for (const [path, exports] of Object.entries(modules)) {
    const file = path.replace(/^.*\/|\.ts$/g, '');
    const fromTable = exports.PANELS ?? {};
    for (const [name, type] of Object.entries({ ...exports, ...fromTable })) {
      if (typeof type !== 'function') continue;
      // Panels and other views find their files by their class names, which the build would shorten.
      Object.defineProperty(type, 'name', { value: name });
      if (name === file || name in fromTable) panels[name] = type as PanelClass;
    }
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
