/** The steps of a frame that components take part in. */
import type { Component } from './Component';
import { guarded, loop } from './loop';

/** Running components that wait for one step of the frame, in the order in which they woke. */
export class StepList {
  private readonly list: Component[] = [];
  /** The index in the current run, otherwise 0. The components before it have had their turn. */
  private next = 0;

  constructor(private readonly step: (component: Component) => void) {}

  add(component: Component) {
    const index = this.indexOf(component);
    if (this.list[index] === component) return;
    this.list.splice(index, 0, component);
    if (index < this.next) this.next += 1;
  }
  remove(component: Component) {
    const index = this.indexOf(component);
    if (this.list[index] !== component) return;
    this.list.splice(index, 1);
    if (index < this.next) this.next -= 1;
  }
  /** The index of a component in the list, or where it would be. */
  private indexOf({ wakeNumber }: Component) {
    let low = 0;
    let high = this.list.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.list[middle]!.wakeNumber < wakeNumber) low = middle + 1;
      else high = middle;
    }
    return low;
  }

  /**
   * Runs the step, and returns whether any component took part. One that joins further down the list still takes part.
   */
  run(): boolean {
    if (this.list.length === 0) return false;
    while (this.next < this.list.length) {
      const component = this.list[this.next]!;
      this.next += 1;
      guarded(this.step, component);
    }
    this.next = 0;
    return true;
  }
}

const makeSteps = () => ({
  updates: new StepList((component) => component.stepUpdate()),
  lateUpdates: new StepList((component) => component.stepLateUpdate()),
});

export const steps2D = makeSteps();
export const steps3D = makeSteps();
/** Components of both kinds that have woken and not started yet. @internal */
export const starts = new StepList((component) => component.stepStart());

loop.on('update', () => {
  starts.run();
  steps2D.updates.run();
});

loop.on('lateUpdate', () => steps2D.lateUpdates.run());

loop.on('update3D', () => {
  starts.run();
  steps3D.updates.run();
});

loop.on('lateUpdate3D', () => steps3D.lateUpdates.run());
