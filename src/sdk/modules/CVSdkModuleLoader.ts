import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVModuleVuzirUrur } from '../demo/CVModuleVuzirUrur';
import type { CVModuleBase } from './CVModuleBase';
import { CVModuleCdk } from './CVModuleCdk';
import { CVModuleClipboard } from './CVModuleClipboard';
import { CVModuleMegadata } from './CVModuleMegadata';
import { CVModuleUserData } from './CVModuleUserData';

export type ModuleClass = new (sdk: CVSdkManager) => CVModuleBase;

/** These modules work with every channel. */
export const GENERAL_MODULES: readonly ModuleClass[] = [
  CVModuleCdk,
  CVModuleMegadata,
  CVModuleUserData,
  CVModuleClipboard,
];

/** The channel's module comes last. This build has the demo channel. */
export const BUILD_MODULES: readonly ModuleClass[] = [...GENERAL_MODULES, CVModuleVuzirUrur];

/** Starts the modules in order, each followed by its sub-modules. If one fails, the others still start. */
export function initAllModules(sdk: CVSdkManager, classes: readonly ModuleClass[]) {
  const modules = classes.map((Module) => new Module(sdk)).flatMap((module) => [module, ...module.loadSubModules()]);
  CVSDK.console.log(
    'CVSdkModuleLoader--modules:',
    modules.map((module) => module.constructor.name),
  );
  for (const module of modules) {
    try {
      module.init();
    } catch (error) {
      CVSDK.console.error('CVSdkModuleLoader', error);
    }
  }
}
