import { Logger } from './Logger';
import type { Handlers } from './MsgHandler';
import { MsgHandler } from './MsgHandler';

/** Base of the managers, which are classes of static members. Each has a set of message handlers of its own. */
export class _mgrBase {
  protected static m_MsgHandler: MsgHandler | undefined;

  /** Builds the state from the save record and the tables. */
  static onload() {
    Logger.warn('please override this function');
  }

  /** Begins the manager's work, after all managers of its group have loaded. */
  static start() {}

  /**
   * What a new day brings, besides the daily counts, which fill up by themselves before. It is called at the first start of
   * a day, once all managers have started, and again when a day begins while the page is open and the player at home.
   */
  static beginDay() {}

  /** Registers message handlers, which listen at once. */
  static registerMsg(handlers: Handlers) {
    this.m_MsgHandler ??= new MsgHandler();
    this.m_MsgHandler.registerListeners(handlers);
    this.startProcMsg();
  }

  static startProcMsg() {
    this.m_MsgHandler?.startProcMsg();
  }
  static stopProcMsg() {
    this.m_MsgHandler?.stopProcMsg();
  }
}
