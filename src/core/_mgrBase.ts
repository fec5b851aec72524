import { type Handlers, MsgHandler } from './MsgHandler';

/** The base of the managers, which are classes of static members. Each has its own set of message handlers. */
export class _mgrBase {
  protected static m_MsgHandler: MsgHandler | undefined;

  /** Builds the state from the save record and the tables. */
  static onload() {}

  /** Starts the manager's work, after all managers of its group have loaded. */
  static start() {}

  /**
   * Does what a new day brings, except for the daily counts, which have been refilled before. Runs at the first start
   * of a day, once all managers have started, and also if a day starts while the page is open and the player is in the
   * hub.
   */
  static beginDay() {}

  /** Registers message handlers, which start to listen at once. */
  static registerMsg(handlers: Handlers) {
    this.m_MsgHandler ??= new MsgHandler();
    this.m_MsgHandler.registerMsg(handlers);
  }

  /** @public For a manager that rests for a while. */
  static startProcMsg() {
    this.m_MsgHandler?.startProcMsg();
  }
  /** @public For a manager that rests for a while. */
  static stopProcMsg() {
    this.m_MsgHandler?.stopProcMsg();
  }
}
