import type { Done } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import type { Sprite } from '../../../platform';
import { STOP_CMD_EVENT } from '../constants';
import type { HousePartBase } from '../scene/HousePartBase';

/** A step calls `next` when it is done, at once or later. */
type Step = (next: Done) => void;

/** The commands of one action run, which a part executes one after the other. */
export class HouseCmd {
  /** The node that the next steps change. */
  node: Sprite;
  /** Whether other actions must not be told about this event. */
  isStopPropagation = false;
  private readonly steps: Step[] = [];
  private isStart = false;
  private isOver = false;

  /** `cause` is the other part, the container or the new parent to which the part reacts. */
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
    if (!step || this.node.destroyed) this.end();
    else step(() => this.process());
  }
  /** Whether there are steps left. */
  get isRunning() {
    // If the node was destroyed while steps were waiting, nothing continues them.
    return this.isStart && !this.isOver && !this.node.destroyed;
  }

  /** Removes all steps that have not begun. */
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
  /** Ends the other queues of the node after their current steps. */
  stopOthers() {
    this.node.event(STOP_CMD_EVENT, this);
  }

  /** Starts a motion, and continues when it has ended. If something stops the motion, the queue ends too. */
  waitFor(node: Sprite, motion: (arrived: Done) => void, next: Done) {
    let isOver = false;
    motion(() => {
      isOver = true;
      node.off('MOTION_STOPPED', this, this.end);
      next();
    });
    // Not earlier, because the start of the motion may have stopped another one.
    if (!isOver) node.on('MOTION_STOPPED', this, this.end);
  }
}
