import { Logger } from '../Logger';

type StateName = string | number;

interface State {
  enter(data: unknown): void;
  execute(seconds: number): void;
  leave(): void;
}

const NONE = 'None';
const idle = () => {};

/**
 * A state machine. Call `updateState` in every frame: it first makes the requested switch, then runs the current state.
 * An immediate machine switches inside `setNextState`.
 */
export class SimpleFSM {
  /** The `SimpleFSMCenter` that holds the machine gives it this id. */
  fsmObjectId = 0;
  /** This flag lets the machine own timers and message handlers. */
  destroyed = false;

  private readonly states = new Map<StateName, State>([[NONE, { enter: idle, execute: idle, leave: idle }]]);
  private current: StateName = NONE;
  private next: StateName = NONE;
  private last: StateName | undefined;
  private data: unknown;
  private isLeaving = false;

  constructor(private readonly immediate = false) {}

  getState() {
    return this.current;
  }
  /** @public For a state that leads back to the previous one. */
  getLastState() {
    return this.last;
  }
  /** Whether the next update leaves the current state. */
  get isSwitching() {
    return this.next !== this.current;
  }

  registerState<Owner extends object>(
    name: StateName,
    owner: Owner,
    enter?: ((this: Owner, data: never) => void) | null,
    execute?: ((this: Owner, seconds: number) => void) | null,
    leave?: ((this: Owner) => void) | null,
  ) {
    if (this.states.has(name)) Logger.warn('警告] FSMObject.registerState state override!', name);
    this.states.set(name, {
      enter: (data) => enter?.call(owner, data as never),
      execute: (seconds) => execute?.call(owner, seconds),
      leave: () => leave?.call(owner),
    });
  }
  /** @public For a step that a game leaves out. */
  removeState(name: StateName) {
    this.states.delete(name);
  }

  /** Requests a switch; the last request counts. It is refused for an unknown state and inside a leave step. */
  setNextState(name: StateName, data?: unknown) {
    if (this.destroyed) return;
    if (this.isLeaving) return Logger.warn(`FSM.setNextState [${this.next}] is busy.`);
    if (!this.states.has(name)) return Logger.warn(`FSM.setNextState [${name}] is not exist.`);
    this.next = name;
    this.data = data;
    if (this.immediate) this.checkNextState();
  }

  /** Makes the requested switch. */
  checkNextState() {
    if (!this.isSwitching) return;
    this.isLeaving = true;
    try {
      this.states.get(this.current)?.leave();
    } finally {
      this.isLeaving = false;
    }
    if (this.destroyed) return;
    this.last = this.current;
    this.current = this.next;
    const { data } = this;
    this.data = undefined;
    this.states.get(this.current)?.enter(data);
  }

  updateState(seconds: number) {
    this.checkNextState();
    if (!this.isSwitching) this.states.get(this.current)?.execute(seconds);
  }

  dispose() {
    this.destroyed = true;
    this.states.clear();
  }
}
