import { Logger } from '../../core/Logger';
import { fromBase64, fromUtf8, type NativeShell } from '../../platform';
import type { Controller } from './Controller';

/** How to call each system's shell: its class, the ending of its method names, and how it calls back. */
const SHELLS = {
  android: {
    className: 'demo/CVNativeController',
    ending: '',
    callback: 'JAVACALLBACK',
    setCallback: { method: 'setCallFuncName', text: 'JAVACALLBACK' },
  },
  ios: {
    className: 'CVNativeController',
    ending: ':',
    callback: 'OCCALLBACK',
    setCallback: { method: 'setCallbackName', text: '{"callbackName":"OCCALLBACK"}' },
  },
} as const;

/** The way to the channel through the native shell, which answers in Base64. */
export class CVNativeController implements Controller {
  constructor(private readonly shell: Pick<NativeShell, 'system' | 'call' | 'register'>) {}

  start(receive: (text: string) => void) {
    const { callback, setCallback } = SHELLS[this.shell.system];
    this.shell.register(callback, (text) => {
      const bytes = fromBase64(text);
      if (!bytes) Logger.log(`${callback} decode base64 faild! direct use base64JsonStr`);
      receive(bytes ? fromUtf8(bytes) : text);
    });
    this.call(setCallback.method, setCallback.text);
    this.call('initCVSDK', '{}');
  }

  sendMsgToSdk(text: string) {
    this.call('sendMsgToSdk', text);
  }

  isAllowStartGame() {
    return true;
  }

  /** What the shell cannot handle is lost; the game continues. */
  private call(method: string, text: string) {
    const { className, ending } = SHELLS[this.shell.system];
    try {
      this.shell.call(className, method + ending, text);
    } catch (error) {
      Logger.warn('CVNativeController.call', method, error);
    }
  }
}
