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

  /** Returns the modules that start right after this one. */
  loadSubModules(): readonly CVModuleBase[] {
    return [];
  }

  /** Returns the module's lines for the testers' debugger. */
  protected loadModuleCheckerConfig(): readonly CheckerItem[] {
    return [];
  }

  /** Lines with a higher priority are higher up in the debugger. */
  protected getCollectionModuleCheckerPriority(): number {
    return PRIORITY.NONE;
  }
}
