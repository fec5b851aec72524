import { system } from '#system';
import { Connection } from './Connection';

/**
 * What happens if there is no response. The game's own files are requested `untilItComes`, because the game cannot
 * continue without them, unless other files arrive and only this one does not; files of other servers are requested
 * `aFewTimes`.
 */
export type Retries = 'never' | 'aFewTimes' | 'untilItComes';

export interface Order {
  readonly url: string;
  readonly address: string;
  readonly retries: Retries;
  readonly done: (status: number, bytes: Uint8Array | null) => void;
  readonly report: (progress: number) => void;
}
interface Download extends Order {
  tries: number;
  /** Ms spent on tries, and between them. */
  asked: number;
  paused: number;
}

/** Each pause is longer than the previous one, up to this many ms. */
const LONGEST_PAUSE = 2000;
/** After this many ms of pauses, a file of another server counts as missing, however many tries are left. */
const PATIENCE = 180_000;
/**
 * After a request without a response, only this many run in parallel; after this many responses, one more is allowed.
 * On a slow connection the browser makes the others wait for their turn, until they time out.
 */
const CAREFUL_LOADS = 4;
const ANSWERS_FOR_MORE = 4;
/** If nothing has arrived for this many ms, the page tells the player that the game is waiting for the network. */
const SILENCE = 3000;

/** No response, a slow or busy server, or a broken one: another try may help. */
export const isPassing = (status: number) => status === 0 || status === 408 || status === 429 || status >= 500;

/** The server is there, but asks for patience. */
const isBusy = (status: number) => status === 429 || status === 503;

/** Fetches the bytes of files: this many in parallel, and again if there was no response. */
export class Downloads {
  retryCount = 3;
  retryDelay = 500;
  parallelLoads = 16;
  /** Failed tries by url, for files that are still missing. A busy server does not count as a failure. */
  readonly failCounts: Record<string, number> = {};

  private readonly waiting: Download[] = [];
  private running = 0;
  /** How many parallel requests the connection seems to handle. */
  private bearable = Infinity;
  /** The game's own files that have not arrived yet. */
  private readonly awaited = new Set<Download>();
  private silenceTimer = 0;
  /** When something last arrived, or the first file was requested. */
  private lastSign = 0;
  private readonly connection = new Connection(() => this.endSilence());

  /** For how many ms nothing has arrived, although something is expected. */
  get silence(): number {
    return this.awaited.size > 0 ? system.runningTime() - this.lastSign : 0;
  }
  /** Whether the page says that it is waiting. */
  get isSilent(): boolean {
    return this.silence >= SILENCE;
  }

  /** `bytes` is null if the file fails to load; `status` tells why, and 0 means no response. */
  get(order: Order): void {
    const file = { ...order, tries: 1, asked: 0, paused: 0 };
    delete this.failCounts[file.url];
    if (file.retries === 'untilItComes') {
      this.awaited.add(file);
      if (this.awaited.size === 1) this.endSilence();
    }
    this.waiting.push(file);
    this.next();
  }

  private next() {
    while (this.running < Math.min(this.parallelLoads, this.bearable)) {
      const file = this.waiting.shift();
      if (!file) return;
      this.running += 1;
      const report = (progress: number) => {
        this.endSilence();
        file.report(progress);
      };
      const number = this.connection.ask();
      const begun = system.runningTime();
      const answer = (status: number, bytes: Uint8Array | null) => {
        file.asked += system.runningTime() - begun;
        this.answer(file, number, status, bytes);
      };
      system.readFile(file.address, answer, report);
    }
  }

  private answer(file: Download, number: number, status: number, bytes: Uint8Array | null) {
    this.running -= 1;
    if (status === 0) this.bearable = CAREFUL_LOADS;
    else this.bearable += 1 / ANSWERS_FOR_MORE;
    if (isPassing(status)) {
      if (this.tryAgain(file, isBusy(status))) return this.next();
    } else {
      delete this.failCounts[file.url];
      if (this.awaited.has(file)) this.connection.hear(number, file.address, bytes);
    }
    if (this.awaited.delete(file)) this.endSilence();
    this.next();
    file.done(status, bytes);
  }
  /** Returns false if the file is lost, or has used up all its tries. */
  private tryAgain(file: Download, wasBusy: boolean): boolean {
    if (file.retries === 'never') return false;
    const isOwn = this.awaited.has(file);
    if (wasBusy) {
      if (isOwn) this.endSilence();
    } else if (isOwn && this.connection.hasLost(file, file.asked + file.paused)) {
      delete this.failCounts[file.url];
      return false;
    } else {
      this.failCounts[file.url] = (this.failCounts[file.url] ?? 0) + 1;
    }
    const pause = Math.min(this.retryDelay * file.tries, LONGEST_PAUSE);
    const isWornOut = file.tries > this.retryCount || file.paused + pause > PATIENCE;
    if (file.retries === 'aFewTimes' && isWornOut) return false;
    file.tries += 1;
    file.paused += pause;
    system.setTimeout(() => {
      this.waiting.push(file);
      this.next();
    }, pause);
    return true;
  }

  /**
   * Hides the notice and restarts the silence timer, because the connection works or nothing has been requested until
   * now.
   */
  private endSilence() {
    this.lastSign = system.runningTime();
    system.showNotice('waiting', false);
    system.clearTimeout(this.silenceTimer);
    if (this.awaited.size === 0) return;
    this.silenceTimer = system.setTimeout(() => system.showNotice('waiting', true), SILENCE);
  }
}
