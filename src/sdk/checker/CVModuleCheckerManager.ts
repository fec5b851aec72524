import { host, stage } from '../../platform';
import type { CVSdkManager } from '../CVSdkManager';
import { SimulatedAds } from '../screen/SimulatedAds';
import type { CheckerItem } from './items';
import { SdkDebugger } from './SdkDebugger';

/**
 * Connects the parts of the SDK with what is drawn over the game. Only a build with `VITE_SDK_TAP_CODE` has the
 * testers' debugger; in all others the bundler removes its code, because nothing else uses it.
 */
export class CVModuleCheckerManager {
  readonly ads = new SimulatedAds();
  readonly debugger: SdkDebugger | null = null;

  constructor(private readonly sdk: CVSdkManager) {
    if (import.meta.env.VITE_SDK_TAP_CODE) this.debugger = new SdkDebugger(sdk, import.meta.env.VITE_SDK_TAP_CODE);
  }

  init() {
    stage.on('tap', this, () =>
      this.sdk.bus.dispatch('/sdk/touchScreenEnd', { lastTouchScreenEnd: host.now() / 1000 }),
    );
    this.debugger?.init();
  }

  /** The marks for a channel's own drawings. Players do not see them. */
  get rects() {
    return this.debugger?.rects;
  }

  /** Adds lines to the debugger's panel. Those with a higher priority come first. */
  addSection(priority: number, items: () => readonly CheckerItem[]) {
    this.sdk.bus.addListener('/sdk/collectionModuleCheckerConfig', priority, (event) =>
      event.setReturnValueSoFar([...(event.getReturnValue() ?? []), ...items()]),
    );
  }

  /** Shows testers a red line over the game while a test mode is on. An empty text removes the line. */
  setDebugInfo(key: string, text: string) {
    this.debugger?.setDebugInfo(key, text);
  }
}
