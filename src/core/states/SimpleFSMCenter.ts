import { type Handlers, MsgHandler } from '../MsgHandler';
import { SimpleFSM } from './SimpleFSM';

/**
 * A state machine that listens to messages and contains other machines.
 * @public For a game with figures that have their own states.
 */
export class SimpleFSMCenter extends SimpleFSM {
  private static nextId = 1;

  private readonly m_MsgHandler = new MsgHandler();
  /** The machines it contains, in the order of their ids. */
  private readonly children = new Map<number, SimpleFSM>();
  private readonly removed: SimpleFSM[] = [];

  /** Registers message handlers, which start to listen at once. */
  registerMsg(handlers: Handlers) {
    this.m_MsgHandler.registerMsg(handlers, this);
  }
  startProcMsg() {
    this.m_MsgHandler.startProcMsg();
  }
  stopProcMsg() {
    this.m_MsgHandler.stopProcMsg();
  }

  addFSM(machine: SimpleFSM) {
    machine.fsmObjectId = SimpleFSMCenter.nextId;
    SimpleFSMCenter.nextId += 1;
    this.children.set(machine.fsmObjectId, machine);
  }
  /** Removes a machine at the end of the next `updateFsms`. */
  removeFSM(machine: SimpleFSM) {
    if (machine.fsmObjectId) this.removed.push(machine);
  }
  pendingRemove() {
    for (const machine of this.removed.splice(0)) {
      this.children.delete(machine.fsmObjectId);
      machine.fsmObjectId = 0;
    }
  }

  /** Updates the contained machines. Its own states are updated by `updateState`. */
  updateFsms(seconds: number) {
    for (const machine of [...this.children.values()]) machine.updateState(seconds);
    this.pendingRemove();
  }

  override dispose() {
    this.pendingRemove();
    for (const machine of this.children.values()) machine.dispose();
    this.children.clear();
    super.dispose();
  }
}
