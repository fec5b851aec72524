import { system } from '#system';
import { Line } from './Line';

/**
 * What follows when no answer comes. The game's own files are asked for `untilItComes`, since the game cannot go on
 * without them, unless others come and only this one does not; those of other servers `aFewTimes`.
 */
export type Retries = 'never' | 'aFewTimes' | 'untilItComes';

export interface Download {
  readonly url: string;
  readonly address: string;
  readonly retries: Retries;
  readonly done: (status: number, bytes: Uint8Array | null) => void;
  readonly report: (progress: number) => void;
  tries: number;
  /** Ms spent in tries, and between them. */
  asked: number;
  paused: number;
}

/** Each pause is longer than the one before, up to this many ms. */
const LONGEST_PAUSE = 2000;
/** Ms of pauses after which a file of another server counts as missing, however many tries are left. */
const PATIENCE = 180_000;
/**
 * How many requests run side by side after one that stayed without an answer, and after how many answers one more does.
 * On a slow line the browser keeps the others waiting for their turn, until their patience is over.
 */
const CAREFUL_LOADS = 4;
const ANSWERS_FOR_MORE = 4;
/** When nothing has come for this many ms, the page tells the player that the game waits for the network. */
const SILENCE = 3000;

/** No answer, a slow or busy server, a broken one: another try may help. */
export const isPassing = (status: number) => status === 0 || status === 408 || status === 429 || status >= 500;

/** The server is there, and asks for patience. */
const isBusy = (status: number) => status === 429 || status === 503;

/** Fetches the bytes of files: this many side by side, and again when no answer came. */
export class Downloads {
  retryCount = 3;
  retryDelay = 500;
  parallelLoads = 16;
  /** Failed tries by url, for files still missing. A busy server has not failed. */
  readonly failCounts: Record<string, number> = {};

  private readonly waiting: Download[] = [];
  private running = 0;
  /** How many requests the line seems to bear side by side. */
  private bearable = Number.POSITIVE_INFINITY;
  /** The game's own files that have not come yet. */
  private readonly awaited = new Set<Download>();
  private silenceTimer = 0;
  /** Whether nothing has come for a while, though something is awaited. */
  isSilent = false;
  private readonly line = new Line(() => this.endSilence());

  /** `bytes` is null when the file fails to load, for the reason that `status` tells; 0 stands for no answer. */
  get(order: Omit<Download, 'tries' | 'asked' | 'paused'>): void {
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
    while (this.running < Math.max(1, Math.min(this.parallelLoads, this.bearable))) {
      const file = this.waiting.shift();
      if (!file) return;
      this.running += 1;
      const report = (progress: number) => {
        this.endSilence();
        file.report(progress);
      };
      const number = this.line.ask();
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
    const isOwn = this.awaited.has(file);
    const isAnswered = !!bytes || !isPassing(status);
    if (isAnswered && isOwn) this.line.hear(number, file.address, bytes);
    const wasBusy = isBusy(status);
    if (wasBusy && isOwn) this.endSilence();
    const isLost = !isAnswered && isOwn && !wasBusy && this.line.hasLost(file, file.asked + file.paused);
    if (isAnswered || isLost) delete this.failCounts[file.url];
    const isPending = !isAnswered && !isLost && file.retries !== 'never' && this.tryAgain(file, wasBusy);
    if (!isPending && this.awaited.delete(file)) this.endSilence();
    this.next();
    if (!isPending) file.done(status, bytes);
  }
  /** False when the file has had all of its tries. */
  private tryAgain(file: Download, wasBusy: boolean): boolean {
    if (!wasBusy) this.failCounts[file.url] = (this.failCounts[file.url] ?? 0) + 1;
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

  /** Hides the notice and counts the silence anew, since the line is alive or nothing was asked of it until now. */
  private endSilence() {
    this.tellSilence(false);
    system.clearTimeout(this.silenceTimer);
    if (this.awaited.size === 0) return;
    this.silenceTimer = system.setTimeout(() => this.tellSilence(true), SILENCE);
  }
  private tellSilence(isSilent: boolean) {
    this.isSilent = isSilent;
    system.showNotice('waiting', isSilent);
  }
}
