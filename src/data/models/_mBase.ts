import type { MessageName, Messages } from '../../contracts/messages';
import { _G } from '../../core/_G';
import type { Handlers, MsgHandler, Sending } from '../../core/MsgHandler';
import '../../core/pool/Pool';

/** Base of the data models: each listens on the bus with a set of handlers of its own. */
export class _mBase {
  constructor(private readonly m_MsgHandler: MsgHandler) {}

  /** Reads the state. No model may ask another one before all have loaded, unless that one was made earlier. */
  onload() {}
  /** Runs once all models have loaded. */
  start() {}
  stop() {}

  /** Registers the handlers, which listen at once. */
  registerMsg(handlers: Handlers) {
    this.m_MsgHandler.registerListeners(handlers);
    this.startProcMsg();
  }
  startProcMsg() {
    this.m_MsgHandler.startProcMsg();
  }
  stopProcMsg() {
    this.m_MsgHandler.stopProcMsg();
  }

  sendMsg<Name extends MessageName>(name: Name, ...value: Sending<Messages[Name]>) {
    this.m_MsgHandler.sendMsg(name, ...value);
  }
  /** Lends a record to be sent. It is used again afterwards: who handles the message copies what it keeps. */
  protected withRecord<Value extends object>(kind: string, value: Value, send: (record: Value) => void) {
    const record = Object.assign(_G.pool.getObject(kind), value);
    send(record);
    _G.pool.put(record);
  }
}
