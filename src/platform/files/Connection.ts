import { system } from '#system';

/**
 * After this many ms of failed tries on a working connection, a file is lost: something blocks only this one. The time
 * spent waiting in the queue does not count, because among many files even a few failed tries take long.
 */
const REFUSED_MS = 18_000;

interface Refused {
  /** The ms spent on it until its last failed try, and the number of requests at that time. */
  readonly spent: number;
  readonly asked: number;
  /** The ms spent while later requests were answered. */
  readonly ms: number;
}

/**
 * Distinguishes a dead connection, for which the game waits, from a single file that is held back by a blocker or a
 * broken server.
 */
export class Connection {
  /**
   * Requests are numbered. The latest one with a response matters most, because a slow connection serves them in order.
   */
  private asked = 0;
  private answered = 0;
  /** The smallest file that has arrived. It is requested again to check whether the connection works. */
  private smallest = { address: '', size: Infinity };
  private isProbing = false;
  /** Whether a file has failed after the last check was sent. Then the check's response says nothing about it. */
  private needsProbe = false;
  private refused = new WeakMap<object, Refused>();
  /** The addresses of lost files. Requesting one again allows only one try. */
  private readonly lost = new Set<string>();

  /** `onSign` runs when a check has shown that the connection works. */
  constructor(private readonly onSign: () => void) {
    // A hidden page may be frozen, and its requests end without a response. That says nothing about the files.
    system.on('visibilitychange', () => {
      this.refused = new WeakMap();
    });
  }

  /** Counts a request, and returns its number. */
  ask(): number {
    this.asked += 1;
    return this.asked;
  }
  /** Runs when a file has arrived, or the server has said that it does not exist. */
  hear(number: number, address: string, bytes: Uint8Array | null): void {
    this.answered = Math.max(this.answered, number);
    this.lost.delete(address);
    if (bytes && bytes.length < this.smallest.size) this.smallest = { address, size: bytes.length };
  }

  /** Notes a failed try, after this many ms spent on the file. Returns true if the file is lost. */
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
    // The page may cache what it has loaded. A new address forces a real request.
    system.readFile(`${address}?${number}`, (_status, bytes) => {
      this.isProbing = false;
      if (this.needsProbe) this.probe();
      if (!bytes) return;
      this.answered = Math.max(this.answered, number);
      this.onSign();
    });
  }
}
