import type { Span } from '../../files3d/format';

/** Random-looking numbers that are the same each time. */
export class Chance {
  private state = 0;

  constructor(private readonly seed: number) {
    this.restart();
  }
  restart() {
    // The multiplication makes neighbouring seeds start with very different states.
    this.state = Math.imul(this.seed, 2654435761) >>> 0;
  }
  next() {
    this.state = (this.state + 0x6d2b79f5) >>> 0;
    // With simpler mixing each number would depend on the previous one, and swarms would clump.
    let mixed = Math.imul(this.state ^ (this.state >>> 15), this.state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  between([min, max]: Span = [0, 0]) {
    return min + (max - min) * this.next();
  }
}
