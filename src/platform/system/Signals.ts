import type { SystemSignals } from './types';

type Calls = { [Name in keyof SystemSignals]?: ((value: SystemSignals[Name]) => void)[] };

/** Manages the listeners for the signals of the page. */
export class Signals {
  private readonly calls: Calls = {};

  on<Name extends keyof SystemSignals>(name: Name, call: (value: SystemSignals[Name]) => void) {
    const calls: ((value: SystemSignals[Name]) => void)[] = this.calls[name] ?? [];
    calls.push(call);
    this.calls[name] = calls as Calls[Name];
  }

  send<Name extends keyof SystemSignals>(name: Name, value: SystemSignals[Name]) {
    for (const call of this.calls[name] ?? []) call(value);
  }
}
