import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVModuleVuzirUrur } from '../demo/CVModuleVuzirUrur';
import type { CVModuleBase } from './CVModuleBase';
import { CVModuleCdk } from './CVModuleCdk';
import { CVModuleClipboard } from './CVModuleClipboard';
import { CVModuleMegadata } from './CVModuleMegadata';
import { CVModuleUserData } from './CVModuleUserData';

export type ModuleClass = new (sdk: CVSdkManager) => CVModuleBase;

/** These modules serve every channel. */
export const GENERAL_MODULES: readonly ModuleClass[] = [
  CVModuleCdk,
  CVModuleMegadata,
  CVModuleUserData,
  CVModuleClipboard,
];

/** The module of the channel comes last. This build has the demo channel. */
export const BUILD_MODULES: readonly ModuleClass[] = [...GENERAL_MODULES, CVModuleVuzirUrur];

/** Starts the modules in order, each followed by its sub-modules. One that fails does not keep back the others. */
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
