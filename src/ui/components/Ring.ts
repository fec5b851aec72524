import { Mathf } from '../../core/tools/Mathf';

/** A few things that stand for many numbers: number `i` is always shown by thing `i` modulo their count. */
export class Ring<Thing> {
  /** The lowest number that is shown. */
  first = 0;

  constructor(
    readonly things: readonly Thing[],
    private readonly show: (thing: Thing, number: number) => void,
  ) {}

  /** The thing that shows this number, or that will show it when its turn comes. */
  at(number: number): Thing | undefined {
    return this.things[number % this.things.length];
  }
  /** The numbers that are shown now, in order. */
  get numbers() {
    return this.things.map((_, offset) => this.first + offset);
  }

  /**
   * Follows a window that starts at `start`, in units of `step` things. The things start at most one unit before the
   * window. Those that drop out at one end show the numbers that come in at the other.
   */
  follow(start: number, step = 1) {
    const unit = this.first / step;
    const target = Math.max(0, Mathf.clamp(unit, Math.ceil(start) - 1, Math.floor(start)));
    const before = this.first;
    this.first = target * step;
    for (const number of this.numbers) {
      const wasShown = number >= before && number < before + this.things.length;
      if (!wasShown) this.show(this.at(number)!, number);
    }
  }
}
