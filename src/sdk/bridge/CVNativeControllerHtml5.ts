import { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import type { Controller } from './Controller';

/**
 * The way to the SDK that runs inside the game, in pages and in the runtimes of mini-games. Its errors are caught here.
 */
export class CVNativeControllerHtml5 implements Controller {
  private sdk: CVSdkManager | null = null;

  start(receive: (text: string) => void) {
    const sdk = new CVSdkManager(receive);
    this.sdk = sdk;
    this.guard(() => sdk.initCvsdk());
  }

  sendMsgToSdk(text: string) {
    this.guard(() => this.sdk?.onRequest(text));
  }

  isAllowStartGame() {
    return this.sdk?.bAllowStartGame ?? false;
  }

  private guard(call: () => void) {
    try {
      call();
    } catch (error) {
      CVSDK.console.error('CVNativeControllerHtml5', error);
    }
  }
}
