import { system } from '#system';

/**
 * A file on which this many ms were spent in vain, on a line that is alive, is lost: something keeps back this one alone.
 * The wait for its turn does not count, for among many files a few bad tries already take long.
 */
const REFUSED_MS = 18_000;

interface Refused {
  /** The ms spent on it until its last try failed, and what had been asked of the line by then. */
  readonly spent: number;
  readonly asked: number;
  /** Those spent while later requests were answered. */
  readonly ms: number;
}

/** Tells a dead line, for which the game waits, from a single file that a blocker or a broken server keeps back. */
export class Line {
  /** Requests are numbered. The latest that was answered tells more than any: a slow line serves them in turn. */
  private asked = 0;
  private answered = 0;
  /** The smallest file that has come. It is asked for again to see whether the line is alive. */
  private smallest = { address: '', size: Number.POSITIVE_INFINITY };
  private isProbing = false;
  /** A file has failed after the line was asked, so an answer to that tells nothing of it. */
  private needsProbe = false;
  private readonly refused = new WeakMap<object, Refused>();
  /** The addresses of lost files. Whoever asks for one again waits for one try only. */
  private readonly lost = new Set<string>();

  /** `onSign` runs when the line was asked whether it is alive, and is. */
  constructor(private readonly onSign: () => void) {}

  /** Something is asked for. The answer is its number. */
  ask(): number {
    this.asked += 1;
    return this.asked;
  }
  /** A file has come, or the server has said that there is none. */
  hear(number: number, address: string, bytes: Uint8Array | null): void {
    this.answered = Math.max(this.answered, number);
    this.lost.delete(address);
    if (bytes && bytes.length < this.smallest.size) this.smallest = { address, size: bytes.length };
  }

  /** Notes a failed try, after this many ms spent on the file. The answer is true when it is lost. */
  hasLost(file: { readonly address: string }, spent: number): boolean {
    const last = this.refused.get(file) ?? { spent, asked: this.asked, ms: 0 };
    const ms = last.ms + (this.answered > last.asked ? spent - last.spent : 0);
    this.refused.set(file, { spent, asked: this.asked, ms });
    this.probe();
    if (ms >= REFUSED_MS) this.lost.add(file.address);
    return this.lost.has(file.address);
  }
  private probe() {
    const { address } = this.smallest;
    this.needsProbe = this.isProbing;
    if (this.isProbing || !address) return;
    this.isProbing = true;
    const number = this.ask();
    // The page may keep what it has loaded. A new address makes it ask.
    system.readFile(`${address}?${number}`, (_status, bytes) => {
      this.isProbing = false;
      if (this.needsProbe) this.probe();
      if (!bytes) return;
      this.answered = Math.max(this.answered, number);
      this.onSign();
    });
  }
}
