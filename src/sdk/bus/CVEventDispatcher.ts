import { PRIORITY } from '../CVConst';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { dataForLog } from '../tools/forLog';
import { CVEvent } from './CVEvent';
import type { Command, Commands, ReturnValue } from './commands';

type Callback<Name extends Command> = (event: CVEvent<Name>) => void;

interface Listener<Name extends Command> {
  readonly priority: number;
  readonly callback: Callback<Name>;
  readonly bDispatchOnce: boolean;
}

/** The SDK's bus. It passes a command to its listeners, the highest priority first, until one of them stops it. */
export class CVEventDispatcher {
  /** A list is replaced when it changes, so that a running call continues with the list it started with. */
  private readonly allListeners = new Map<Command, readonly unknown[]>();

  /** Among equal priorities the oldest listener comes first. Returns false if the callback was not added. */
  addListener<Name extends Command>(command: Name, priority: number, callback: Callback<Name>): boolean {
    return this.add(command, { priority, callback, bDispatchOnce: false });
  }

  /** Adds a listener that receives the command only once. */
  once<Name extends Command>(command: Name, priority: number, callback: Callback<Name>): boolean {
    return this.add(command, { priority, callback, bDispatchOnce: true });
  }

  /** Adds a listener that keeps the command for itself: later ones do not receive it. */
  answer<Name extends Command>(command: Name, priority: number, handle: (data: Commands[Name]) => void) {
    this.addListener(command, priority, (event) => {
      event.stopImmediatePropagation();
      handle(event.data);
    });
  }

  removeListenerByCallback<Name extends Command>(command: Name, callback: Callback<Name>) {
    const others = this.listenersOf(command).filter((listener) => listener.callback !== callback);
    this.allListeners.set(command, others);
  }

  /** @public For the modules of channels. */
  removeListenersByType(command: Command) {
    this.allListeners.delete(command);
  }

  /** Returns true if some listener handled the command without an error. */
  dispatch<Name extends Command>(command: Name, data: Commands[Name]): boolean {
    return this.walk(new CVEvent(command, data));
  }

  /** Asks a question, and returns null if nobody answers it. */
  dispatchWithReturn<Name extends Command>(command: Name, data: Commands[Name]): ReturnValue<Name> | null {
    const event = new CVEvent(command, data);
    this.walk(event);
    return event.getReturnValue();
  }

  private listenersOf<Name extends Command>(command: Name) {
    return (this.allListeners.get(command) ?? []) as readonly Listener<Name>[];
  }

  private add<Name extends Command>(command: Name, listener: Listener<Name>) {
    if (listener.priority <= PRIORITY.DISABLE) {
      this.removeListenerByCallback(command, listener.callback);
      return false;
    }
    const listeners = this.listenersOf(command);
    if (listeners.some(({ callback }) => callback === listener.callback)) {
      CVSDK.console.warn('CVEventDispatcher._addListener callback already exists:', command);
      return false;
    }
    const before = listeners.filter(({ priority }) => priority >= listener.priority);
    this.allListeners.set(command, listeners.toSpliced(before.length, 0, listener));
    return true;
  }

  private walk<Name extends Command>(event: CVEvent<Name>) {
    const listeners = this.listenersOf(event.type);
    if (CVConfig.isInnerDebug()) {
      CVSDK.console.log(event.type, dataForLog(event.type, event.data));
      if (listeners.length === 0) CVSDK.console.log('  listeners not found');
    }
    let isTaken = false;
    for (const listener of listeners) {
      const wasRemoved = !this.listenersOf(event.type).includes(listener);
      if (wasRemoved) continue;
      if (listener.bDispatchOnce) this.removeListenerByCallback(event.type, listener.callback);
      try {
        listener.callback(event);
        isTaken = true;
      } catch (error) {
        CVSDK.console.error('CVEventListener.triggerCallback has exception!', error);
      }
      if (event.isPropagationStoped()) break;
    }
    return isTaken;
  }
}
