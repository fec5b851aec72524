import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import type { ReplyName, RequestName } from '../bus/commands';
import { mgrNative, type Reply } from './mgrNative';

type Callback = (data: Record<string, unknown>) => void;

/** The game's way to the channel: requests are sent with a name, and answers come back with theirs. */
export class SDKBridge {
  private static readonly m_callbacks = new Map<string, Callback>();
  private static bInited = false;

  static init() {
    if (this.bInited) return;
    this.bInited = true;
    mgrNative.onLoad((reply) => this.recieveFromSdk(reply));
  }

  /** Each answer has one callback; a later one replaces it. */
  static registerCmd(cmd: ReplyName, callback: Callback) {
    if (this.m_callbacks.has(cmd)) Logger.warn('the cmd has registed:', cmd);
    this.m_callbacks.set(cmd, callback);
  }

  /** Sends a request. Requests before `init` are lost. */
  static sendToSdk(cmd: RequestName, data?: object) {
    mgrNative.sendMsgToSdk(cmd, data);
  }

  private static recieveFromSdk({ cmd, data }: Reply) {
    const callback = this.m_callbacks.get(cmd);
    if (callback) callback(data);
    else Logger.warn(`SDKBridge.recieveFromSdk can't find callback with cmd: ${cmd}`);
  }
}

registry.SDKBridge = SDKBridge;
declare module '../../core/registry' {
  interface Registry {
    SDKBridge: typeof SDKBridge;
  }
}
