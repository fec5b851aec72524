import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVModuleVuzirUrur } from '../demo/CVModuleVuzirUrur';
import { CVModuleCdk } from './CVModuleCdk';
import { CVModuleMegadata } from './CVModuleMegadata';
import { CVResLogTracer } from './CVResLogTracer';

/** `CVModuleVuzirUrur` is the channel of this build. */
const MODULES = [CVModuleCdk, CVModuleMegadata, CVModuleVuzirUrur, CVResLogTracer];

/** One that fails does not keep back the others. */
export function initAllModules(sdk: CVSdkManager) {
  for (const Module of MODULES) {
    try {
      new Module(sdk).init();
    } catch (error) {
      CVSDK.console.error('CVSdkModuleLoader', error);
    }
  }
}
