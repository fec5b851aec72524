import { host, stage } from '../../platform';
import type { CVSdkManager } from '../CVSdkManager';
import { SimulatedAds } from '../screen/SimulatedAds';
import type { CheckerItem } from './items';
import { SdkDebugger } from './SdkDebugger';

/**
 * The door from the SDK's parts to what it draws over the game. Only a build with `VITE_SDK_TAP_CODE` has the testers'
 * debugger; from all others the bundler drops its code, since nothing else leads to it.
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

  /** The marks of a channel's own drawings. Players see none. */
  get rects() {
    return this.debugger?.rects;
  }

  /** Adds lines to the debugger's panel. Those of a higher priority come first. */
  addSection(priority: number, items: () => readonly CheckerItem[]) {
    this.sdk.bus.addListener('/sdk/collectionModuleCheckerConfig', priority, (event) =>
      event.setReturnValueSoFar([...(event.getReturnValue() ?? []), ...items()]),
    );
  }

  /** Shows testers a red line over the game while a test mode is on. An empty text takes the line away. */
  setDebugInfo(key: string, text: string) {
    this.debugger?.setDebugInfo(key, text);
  }
}
