import type { Done } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import type { Sprite } from '../../../platform';
import { STOP_CMD_EVENT } from '../constants';
import type { HousePartBase } from '../scene/HousePartBase';

/** A step calls `next` when it is done, at once or later. */
type Step = (next: Done) => void;

/** What a part does one after the other, in one run of an action. */
export class HouseCmd {
  /** The node on which the next steps act. */
  node: Sprite;
  /** No other action hears of the moment that this one answers. */
  isStopPropagation = false;
  private readonly steps: Step[] = [];
  private isStart = false;
  private isOver = false;

  /** `cause` is the other part, the container or the new parent that the part answers. */
  constructor(
    readonly part: HousePartBase,
    readonly cause: Sprite | null = null,
  ) {
    this.node = part;
    part.on(STOP_CMD_EVENT, this, this.onStopRequest);
  }

  add(step: Step) {
    this.steps.push(step);
  }
  /** Adds a step that takes no time. */
  addNow(act: Done) {
    this.add((next) => {
      act();
      next();
    });
  }

  start() {
    if (this.isStart) {
      Logger.error('指令已启动!');
      return;
    }
    this.isStart = true;
    this.process();
  }
  private process() {
    const step = this.steps.shift();
    if (!step) this.end();
    else if (this.node.destroyed) this.end();
    else step(() => this.process());
  }
  /** Whether steps are still to come. */
  get isRunning() {
    // Nothing wakes the steps of a node that was destroyed while they waited.
    return this.isStart && !this.isOver && !this.node.destroyed;
  }

  /** Leaves out all steps that have not begun. */
  private clear() {
    this.steps.length = 0;
  }
  private end() {
    this.clear();
    this.isOver = true;
    this.part.off(STOP_CMD_EVENT, this, this.onStopRequest);
  }
  private onStopRequest(sender: object) {
    if (sender !== this) this.clear();
  }
  /** The other queues of the node finish what they are at, and end. */
  stopOthers() {
    this.node.event(STOP_CMD_EVENT, this);
  }

  /** Starts a motion and goes on when it has ended. Who stops the node on its way also ends the queue. */
  waitFor(node: Sprite, motion: (arrived: Done) => void, next: Done) {
    let isOver = false;
    motion(() => {
      isOver = true;
      node.off('MOTION_STOPPED', this, this.end);
      next();
    });
    // Only now: the motion may have stopped another one.
    if (!isOver) node.on('MOTION_STOPPED', this, this.end);
  }
}
