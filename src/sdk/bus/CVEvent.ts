import type { Command, Commands, ReturnValue } from './commands';

/** A command on its way from listener to listener. */
export class CVEvent<Name extends Command = Command> {
  private isStopped = false;
  private returnValue: ReturnValue<Name> | null = null;

  constructor(
    readonly type: Name,
    readonly data: Commands[Name],
  ) {}

  /** Keeps the command from all later listeners. */
  stopImmediatePropagation() {
    this.isStopped = true;
  }

  isPropagationStoped() {
    return this.isStopped;
  }

  /** Answers the question, which ends its walk. Null is no answer, and the walk goes on. */
  setReturnValue(value: ReturnValue<Name> | null) {
    if (value === null) return;
    this.returnValue = value;
    this.stopImmediatePropagation();
  }

  /** Sets an answer that later listeners may add to. */
  setReturnValueSoFar(value: ReturnValue<Name>) {
    this.returnValue = value;
  }

  getReturnValue() {
    return this.returnValue;
  }
}
