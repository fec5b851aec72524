import { system } from '#system';

/** A file that fails so often on a line that is alive is lost: something keeps back this one alone. */
const REFUSALS = 10;

interface Refused {
  /** The signs of life at the last failure. */
  signs: number;
  /** How many failures had a sign of life between them and the one before. */
  refusals: number;
}

/** Tells a dead line, for which the game waits, from a single file that a blocker or a broken server keeps back. */
export class Line {
  private signs = 0;
  /** The smallest file that has come. It is asked for again to see whether the line is alive. */
  private smallest = { address: '', size: Number.POSITIVE_INFINITY };
  private isProbing = false;
  private readonly refused = new WeakMap<object, Refused>();

  /** `onSign` runs when the line was asked whether it is alive, and is. */
  constructor(private readonly onSign: () => void) {}

  /** A file has come, or the server has said that there is none. */
  hear(address: string, bytes: Uint8Array | null): void {
    this.signs += 1;
    if (bytes && bytes.length < this.smallest.size) this.smallest = { address, size: bytes.length };
  }

  /** Notes a failed try. The answer is true when the file is lost. */
  hasLost(file: object): boolean {
    const { signs, refusals } = this.refused.get(file) ?? { signs: this.signs, refusals: 0 };
    const isAlive = this.signs > signs;
    this.probe();
    this.refused.set(file, { signs: this.signs, refusals: refusals + (isAlive ? 1 : 0) });
    return isAlive && refusals + 1 >= REFUSALS;
  }
  private probe() {
    const { address } = this.smallest;
    if (this.isProbing || !address) return;
    this.isProbing = true;
    // The page may keep what it has loaded. A new address makes it ask.
    system.readFile(`${address}?${this.signs}`, (_status, bytes) => {
      this.isProbing = false;
      if (!bytes) return;
      this.signs += 1;
      this.onSign();
    });
  }
}
