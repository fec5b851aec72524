import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { CVEvent } from './CVEvent';
import type { Command, Commands, ReturnValue } from './commands';

/** Who hears of a command first: the channel, the general modules, then the managers. */
export const PRIORITY = { CHANNEL: 2, MODULE: 1, NONE: -1 } as const;

/** From this debug mode on the console shows every command. */
const EACH_STEP = 3;

type Callback<Name extends Command> = (event: CVEvent<Name>) => void;

interface Listener {
  readonly priority: number;
  readonly callback: (event: CVEvent) => void;
}

/** The bus of the SDK: brings a command to its listeners, the highest priority first, until one stops it. */
export class CVEventDispatcher {
  private readonly allListeners = new Map<Command, Listener[]>();

  /** Among equal priorities the first to come is the first to hear. */
  addListener<Name extends Command>(command: Name, priority: number, callback: Callback<Name>) {
    const listeners = this.allListeners.get(command) ?? [];
    const before = listeners.filter((listener) => listener.priority >= priority);
    const after = listeners.filter((listener) => listener.priority < priority);
    // The map keeps each callback under the name of its own events.
    const listener = { priority, callback: callback as unknown as Listener['callback'] };
    this.allListeners.set(command, [...before, listener, ...after]);
  }

  /** True when some listener took it without an error. */
  dispatch<Name extends Command>(command: Name, data: Commands[Name]): boolean {
    return this.walk(new CVEvent(command, data));
  }
  /** Asks a question; null when nobody answers. */
  dispatchWithReturn<Name extends Command>(command: Name, data: Commands[Name]): ReturnValue<Name> | null {
    const event = new CVEvent(command, data);
    this.walk(event);
    return event.getReturnValue();
  }

  private walk<Name extends Command>(event: CVEvent<Name>) {
    if (CVConfig.getConfig().i_sdk_debug_mode >= EACH_STEP) CVSDK.console.log(event.type, event.data);
    let isTaken = false;
    for (const { callback } of this.allListeners.get(event.type) ?? []) {
      try {
        callback(event as unknown as CVEvent);
        isTaken = true;
      } catch (error) {
        CVSDK.console.error('CVEventListener.triggerCallback has exception!', error);
      }
      if (event.isPropagationStoped()) break;
    }
    return isTaken;
  }
}
