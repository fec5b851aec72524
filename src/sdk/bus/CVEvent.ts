import type { Command, Commands, ReturnValue } from './commands';

/** A command on its way from listener to listener. */
export class CVEvent<Name extends Command = Command> {
  private isStopped = false;
  private returnValue: ReturnValue<Name> | null = null;

  constructor(
    readonly type: Name,
    readonly data: Commands[Name],
  ) {}

  /** Nobody after this listener hears of it. */
  stopImmediatePropagation() {
    this.isStopped = true;
  }
  isPropagationStoped() {
    return this.isStopped;
  }

  /** An answer ends the walk, unless others may add to it. Null is none. */
  setReturnValue(value: ReturnValue<Name> | null, keepPropagating = false) {
    if (value === null) return;
    this.returnValue = value;
    if (!keepPropagating) this.stopImmediatePropagation();
  }
  getReturnValue() {
    return this.returnValue;
  }
}
