import type { CVSdkManager } from '../CVSdkManager';
import type { CheckerItem } from '../checker/CheckerItem';

/** A part of the SDK that answers commands. It listens from `init` on. */
export abstract class CVModuleBase {
  constructor(readonly sdk: CVSdkManager) {}

  init() {
    this.sdk.moduleCheckerManager.addSection(this.getCollectionModuleCheckerPriority(), () =>
      this.loadModuleCheckerConfig(),
    );
  }
  /** Its lines in the testers' debugger. */
  protected loadModuleCheckerConfig(): readonly CheckerItem[] {
    return [];
  }
  protected getCollectionModuleCheckerPriority() {
    return -1;
  }
}
