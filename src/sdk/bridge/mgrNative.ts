import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { host, native } from '../../platform';
import type { Controller } from './Controller';
import { CVNativeController } from './CVNativeController';
import { CVNativeControllerHtml5 } from './CVNativeControllerHtml5';

/** An answer of the channel. */
export interface Reply {
  readonly cmd: string;
  readonly data: Record<string, unknown>;
}

const FRAME = 1 / 60;

/** Chooses who talks to the channel, and passes its answers to the game in the game's own frames, in order. */
export class mgrNative {
  private static controller: Controller | null = null;
  private static readonly nativeCallbackPending: Reply[] = [];

  /** Starts the channel. Its answers never come inside the call that requested them. */
  static onLoad(receiver: (reply: Reply) => void) {
    const shell = this.isHtml5Platform() ? null : native;
    this.controller = shell ? new CVNativeController(shell) : new CVNativeControllerHtml5();
    this.controller.start((text) => this.onNativeCallback(text));
    Timer.callLoop(FRAME, () => this.deliver(receiver));
  }

  private static onNativeCallback(text: string) {
    try {
      const reply: Partial<Reply> | null = JSON.parse(text);
      // A native channel sends its notices without any data.
      if (reply) this.nativeCallbackPending.push({ cmd: reply.cmd ?? '', data: reply.data ?? {} });
    } catch {
      Logger.warn('mgrNative.onNativeCallback: the answer is no JSON', text);
    }
  }

  /** If the receiver throws, the remaining answers come in the next frame. */
  private static deliver(receiver: (reply: Reply) => void) {
    for (let reply = this.nativeCallbackPending.shift(); reply; reply = this.nativeCallbackPending.shift()) {
      receiver(reply);
    }
  }

  static sendMsgToSdk(cmd: string, data?: object) {
    this.controller?.sendMsgToSdk(JSON.stringify({ cmd, data }));
  }

  /** Whether the SDK runs inside the game, as in pages and in the runtimes of mini-games. */
  static isHtml5Platform() {
    return native === null || host.isMiniGame;
  }

  /** The main scene waits until this is true. */
  static isAllowStartGame() {
    return this.controller?.isAllowStartGame() ?? false;
  }
}

registry.mgrNative = mgrNative;
declare module '../../core/registry' {
  interface Registry {
    mgrNative: typeof mgrNative;
  }
}
