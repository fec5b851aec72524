import { PRIORITY } from '../CVConst';
import type { CVSdkManager } from '../CVSdkManager';
import type { CheckerItem } from '../checker/items';

/** A module is a part of the SDK that answers commands. It listens from `init` on. */
export abstract class CVModuleBase {
  constructor(readonly sdk: CVSdkManager) {}

  init() {
    this.sdk.moduleCheckerManager.addSection(this.getCollectionModuleCheckerPriority(), () =>
      this.loadModuleCheckerConfig(),
    );
  }

  /** Gives the modules that start right after this one. */
  loadSubModules(): readonly CVModuleBase[] {
    return [];
  }

  /** Gives the module's lines in the testers' debugger. */
  protected loadModuleCheckerConfig(): readonly CheckerItem[] {
    return [];
  }

  /** Lines of a higher priority stand higher in the debugger. */
  protected getCollectionModuleCheckerPriority(): number {
    return PRIORITY.NONE;
  }
}
