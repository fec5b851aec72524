import type { Span } from '../../files3d/format';

/** Numbers that look like chance and are the same each time. */
export class Chance {
  private state = 0;

  constructor(private readonly seed: number) {
    this.restart();
  }
  restart() {
    // The product puts the state far from that of the next seed.
    this.state = Math.imul(this.seed, 2654435761) >>> 0;
  }
  next() {
    this.state = (this.state + 0x6d2b79f5) >>> 0;
    // With simpler mixing the next number depends on this one, and swarms clot.
    let mixed = Math.imul(this.state ^ (this.state >>> 15), this.state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  between([min, max]: Span) {
    return min + (max - min) * this.next();
  }
}
