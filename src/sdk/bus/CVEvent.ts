import type { Command, Commands, ReturnValue } from './commands';

/** A command on its way from listener to listener. */
export class CVEvent<Name extends Command = Command> {
  private isStopped = false;
  private returnValue: ReturnValue<Name> | null = null;

  constructor(
    readonly type: Name,
    readonly data: Commands[Name],
  ) {}

  /** Hides the command from all later listeners. */
  stopImmediatePropagation() {
    this.isStopped = true;
  }

  isPropagationStoped() {
    return this.isStopped;
  }

  /** Answers the question, which stops it here. Null is no answer, and the question goes on to the next listener. */
  setReturnValue(value: ReturnValue<Name> | null) {
    if (value === null) return;
    this.returnValue = value;
    this.stopImmediatePropagation();
  }

  /** Sets an answer to which later listeners may add. */
  setReturnValueSoFar(value: ReturnValue<Name>) {
    this.returnValue = value;
  }

  getReturnValue() {
    return this.returnValue;
  }
}
