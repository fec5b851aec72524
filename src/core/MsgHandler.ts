import type { MessageName, Messages } from '../contracts/messages';
import { EventDispatcher } from '../platform';
import { guarded } from './guarded';
import { Logger } from './Logger';

/** A list is wrapped in another list, because handlers get the first element of what is sent. */
type Sent<Value> = Value extends readonly unknown[] ? [Value] : Value;

/** The arguments that carry a value: none for `void`. */
export type Sending<Value> = [Value] extends [void]
  ? []
  : undefined extends Value
    ? [value?: Sent<Value>]
    : [value: Sent<Value>];

export type Handlers = { [Name in MessageName]?: (value: Messages[Name]) => void };

/** Values are checked where they are sent and where they are handled; in between, anything may pass. */
type Dispatcher = EventDispatcher<Record<string, object | string | number | boolean | null | undefined>>;

/** The game's only bus. */
const shared: Dispatcher = new EventDispatcher();

/** The listener that a `MsgHandler` attaches to the bus for one message name. */
class Listener {
  constructor(
    private readonly set: MsgHandler,
    private readonly handle: (value: never) => void,
    private readonly owner: { readonly destroyed: boolean } | undefined,
  ) {}

  receive(value: unknown) {
    if (this.owner?.destroyed) this.set.stopProcMsg();
    else this.handle(value as never);
  }
}

/**
 * A set of message handlers that starts and stops as a whole. Messages arrive at once, in the order in which the sets
 * were started. An error in a handler is reported and ends that send; the sender continues.
 */
export class MsgHandler {
  private readonly registered = new Map<MessageName, Listener>();
  private readonly started = new Map<MessageName, Listener>();
  private _bStarted = false;

  constructor(private readonly target: Dispatcher = shared) {}

  /** Registers one handler for each name. The handlers of a destroyed owner are removed automatically. */
  registerListeners(handlers: Handlers, owner?: { readonly destroyed: boolean }) {
    for (const [name, handle] of Object.entries(handlers) as [MessageName, (value: never) => void][]) {
      if (this.registered.has(name)) {
        Logger.warn(`[警告] MsgHandler.registerListeners msg重复注册！ msgName=${name}`);
      }
      this.registered.set(name, new Listener(this, handle, owner));
    }
    if (this._bStarted) this.startProcMsg();
  }

  /** Registers handlers, which start to listen at once. */
  registerMsg(handlers: Handlers, owner?: { readonly destroyed: boolean }) {
    this.registerListeners(handlers, owner);
    this.startProcMsg();
  }

  /** Starts to listen. A name that is registered again keeps its old handler until the set is stopped. */
  startProcMsg() {
    this._bStarted = true;
    for (const [name, listener] of this.registered) {
      if (this.started.has(name)) continue;
      this.target.on(name, listener, listener.receive);
      this.started.set(name, listener);
    }
  }

  stopProcMsg() {
    for (const [name, listener] of this.started) this.target.off(name, listener, listener.receive);
    this.started.clear();
    this._bStarted = false;
  }

  /** Sends a message. If the value is a list, the handlers get only its first element. */
  sendMsg<Name extends MessageName>(name: Name, ...[value]: Sending<Messages[Name]>) {
    this.deliver('sendMsg', name, Array.isArray(value) ? value[0] : value);
  }

  /** Sends a message whose handlers get the whole list. @public For lists that are sent as they are. */
  sendMsgWithArray<Name extends MessageName>(name: Name, list: Messages[Name] & readonly unknown[]) {
    this.deliver('sendMsgWithArray', name, list);
  }

  private deliver(operation: string, name: MessageName, value: unknown) {
    // A null counts as no value.
    guarded(`MsgHandler.${operation}:${name}`, () => this.target.event(name, value ?? undefined));
  }
}
