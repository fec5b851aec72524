import type { MessageName, Messages } from '../../contracts/messages';
import { _G } from '../../core/_G';
import type { Handlers, MsgHandler, Sending } from '../../core/MsgHandler';
import '../../core/pool/Pool';

/** The base of the data models: each has its own set of message handlers. */
export class _mBase {
  constructor(private readonly m_MsgHandler: MsgHandler) {}

  /** Reads the state. No model may use another one before all have loaded, unless that one was created earlier. */
  onload() {}
  /** Runs once all models have loaded. */
  start() {}
  /** @public For models that must end with the game. */
  stop() {}

  /** Registers the handlers, which start to listen at once. */
  registerMsg(handlers: Handlers) {
    this.m_MsgHandler.registerMsg(handlers);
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
  /** Lends a record for sending. It is reused afterwards, so handlers must copy what they want to keep. */
  protected withRecord<Value extends object>(kind: string, value: Value, send: (record: Value) => void) {
    const record = Object.assign(_G.pool.getObject(kind), value);
    send(record);
    _G.pool.put(record);
  }
}
