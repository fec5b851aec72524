/** Counts ids from `min` + 1 up to `max` - 1, then starts again. @public For things that need a number of their own. */
export class UUID {
  private static readonly shared = new UUID();

  constructor(
    private readonly max = 1_000_000_000_000,
    private readonly min = 0,
    private index = min,
  ) {}

  /** The next id from the shared counter. */
  static nextId() {
    return UUID.shared.next();
  }

  next() {
    this.index += 1;
    if (this.index >= this.max) this.index = this.min + 1;
    return this.index;
  }
  /** @public For code that saves where the numbers ended. */
  getCurIndex() {
    return this.index;
  }
}
