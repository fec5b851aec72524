import { system } from '#system';

export interface Download {
  readonly url: string;
  readonly address: string;
  readonly mayRetry: boolean;
  readonly done: (status: number, bytes: Uint8Array | null) => void;
  readonly report: (progress: number) => void;
  tries: number;
  /** Ms spent between tries. */
  paused: number;
}

/** Each pause is longer than the one before, up to this many ms. */
const LONGEST_PAUSE = 5000;
/** Ms of pauses after which a file counts as missing, however many tries are left. */
const PATIENCE = 180_000;

/** No answer, a slow or busy server, a broken one: another try may help. */
export const isPassing = (status: number) => status === 0 || status === 408 || status === 429 || status >= 500;

/** Fetches the bytes of files: so many side by side, and again when no answer came. */
export class Downloads {
  retryCount = 3;
  retryDelay = 500;
  parallelLoads = 8;
  /** Failed tries by url, for files still missing. */
  readonly failCounts: Record<string, number> = {};

  private readonly waiting: Download[] = [];
  private running = 0;

  /** `bytes` is null when the file cannot be had, for the reason that `status` tells; 0 stands for no answer. */
  get(file: Omit<Download, 'tries' | 'paused'>): void {
    delete this.failCounts[file.url];
    this.waiting.push({ ...file, tries: 1, paused: 0 });
    this.next();
  }

  private next() {
    while (this.running < Math.max(1, this.parallelLoads)) {
      const file = this.waiting.shift();
      if (!file) return;
      this.running += 1;
      system.readFile(file.address, (status, bytes) => this.answer(file, status, bytes), file.report);
    }
  }

  private answer(file: Download, status: number, bytes: Uint8Array | null) {
    this.running -= 1;
    if (bytes) delete this.failCounts[file.url];
    const triesAgain = !bytes && file.mayRetry && isPassing(status) && this.noteFailure(file);
    this.next();
    if (!triesAgain) file.done(status, bytes);
  }
  /** True when the file will be tried again. */
  private noteFailure(file: Download): boolean {
    this.failCounts[file.url] = (this.failCounts[file.url] ?? 0) + 1;
    const pause = Math.min(this.retryDelay * file.tries, LONGEST_PAUSE);
    if (file.tries > this.retryCount || file.paused + pause > PATIENCE) return false;
    file.tries += 1;
    file.paused += pause;
    system.setTimeout(() => {
      this.waiting.push(file);
      this.next();
    }, pause);
    return true;
  }
}
