/**
 * Delayed calls. All times are in milliseconds.
 *
 * The order of a frame: pointer and keys; 2D updates, then 2D late updates; 2D skeletons; timers and tweens, oldest
 * first; 3D updates; animations and particles; 3D late updates; `callLater`; drawing. Components start before their
 * first update and before they are drawn. Responses to loads and requests arrive between frames.
 *
 * While the page is hidden there are no frames, and everything in this list stands still. So it does when the browser
 * stops the page without hiding it, except for the first second.
 */
import { guarded, loop, ROUNDING_MS } from './loop';

type Call = (this: never, ...args: never[]) => void;

interface PlannedCall {
  readonly caller: object;
  readonly call: Call;
  args: readonly unknown[];
  cleared: boolean;
}

interface Entry extends PlannedCall {
  /** The delay or interval, in ms or frames depending on `unit`. */
  readonly span: number;
  readonly unit: 'time' | 'frame';
  readonly repeats: boolean;
  /** The frame in which it was created. */
  readonly made: number;
  due: number;
}

/** Entries by caller and function, in the order in which they came. */
class Entries<Item extends PlannedCall> {
  private list: Item[] = [];
  private lastSnapshot: readonly Item[] | null = null;
  private readonly byCaller = new Map<object, Map<Call, Item>>();

  get(caller: object, call: Call) {
    return this.byCaller.get(caller)?.get(call);
  }
  add(item: Item) {
    this.list.push(item);
    this.lastSnapshot = null;
    const calls = this.byCaller.get(item.caller);
    if (calls) calls.set(item.call, item);
    else this.byCaller.set(item.caller, new Map([[item.call, item]]));
  }
  remove(item: Item | undefined) {
    if (!item || item.cleared) return;
    item.cleared = true;
    this.lastSnapshot = null;
    const calls = this.byCaller.get(item.caller);
    calls?.delete(item.call);
    if (calls?.size === 0) this.byCaller.delete(item.caller);
  }
  removeAll(caller: object) {
    for (const item of [...(this.byCaller.get(caller)?.values() ?? [])]) this.remove(item);
  }
  /** The current entries, in a list that later ones do not change. */
  snapshot(): readonly Item[] {
    if (!this.lastSnapshot) {
      this.list = this.list.filter((item) => !item.cleared);
      this.lastSnapshot = [...this.list];
    }
    return this.lastSnapshot;
  }
}

/**
 * Calls functions later, never in the current frame, except for `callLater`. An entry is identified by caller and
 * function: requesting the same again replaces it, including delay and arguments, so pass a method rather than a new
 * arrow function. Destroying a node or a component clears the entries whose caller it is.
 */
class FrameTimer {
  private readonly entries = new Entries<Entry>();
  private readonly laters = new Entries<PlannedCall>();

  /** Time since the last frame, one second at most. */
  get delta(): number {
    return loop.delta;
  }
  /** Seconds of play. They stand still while the page is hidden. */
  get seconds(): number {
    return loop.time / 1000;
  }
  /** Frames since the start, at most 60 per second. */
  get frame(): number {
    return loop.frame;
  }

  once<Caller extends object, Args extends unknown[]>(
    ms: number,
    caller: Caller,
    call: (this: Caller, ...args: Args) => void,
    ...args: Args
  ): void {
    this.add('time', ms, false, caller, call, args);
  }
  /**
   * Calls every `ms`, counted from the start, so 20 ms gives 50 calls per second. There is at most one call per frame;
   * missed ones are lost.
   */
  loop<Caller extends object, Args extends unknown[]>(
    ms: number,
    caller: Caller,
    call: (this: Caller, ...args: Args) => void,
    ...args: Args
  ): void {
    this.add('time', ms, true, caller, call, args);
  }
  /** Calls once after some frames. 1 is the next frame, never this one. */
  frameOnce<Caller extends object, Args extends unknown[]>(
    frames: number,
    caller: Caller,
    call: (this: Caller, ...args: Args) => void,
    ...args: Args
  ): void {
    this.add('frame', frames, false, caller, call, args);
  }
  frameLoop<Caller extends object, Args extends unknown[]>(
    frames: number,
    caller: Caller,
    call: (this: Caller, ...args: Args) => void,
    ...args: Args
  ): void {
    this.add('frame', frames, true, caller, call, args);
  }
  private add(unit: Entry['unit'], span: number, repeats: boolean, caller: object, key: unknown, args: unknown[]) {
    const call = key as Call;
    this.entries.remove(this.entries.get(caller, call));
    const due = loop[unit] + span;
    this.entries.add({ caller, call, args, span, unit, repeats, made: loop.frame, due, cleared: false });
  }

  /**
   * Calls once at the end of this frame, just before drawing. If it is requested again, it keeps its turn and uses the
   * new arguments.
   */
  callLater<Caller extends object, Args extends unknown[]>(
    caller: Caller,
    call: (this: Caller, ...args: Args) => void,
    ...args: Args
  ): void {
    const key = call as unknown as Call;
    const waiting = this.laters.get(caller, key);
    if (waiting) waiting.args = args;
    else this.laters.add({ caller, call: key, args, cleared: false });
  }
  /** Runs a waiting `callLater` call now. Does nothing if none is waiting. */
  runCallLater(caller: object, call: (...args: never[]) => void): void {
    const waiting = this.laters.get(caller, call);
    if (!waiting) return;
    this.laters.remove(waiting);
    call.apply(caller as never, waiting.args as never[]);
  }

  /** Removes an entry of any kind. It will not run, even if it was due in this frame. */
  clear(caller: object, call: (...args: never[]) => void): void {
    this.entries.remove(this.entries.get(caller, call));
    this.laters.remove(this.laters.get(caller, call));
  }
  clearAll(caller: object): void {
    this.entries.removeAll(caller);
    this.laters.removeAll(caller);
  }

  /** Runs what is due, oldest first. @internal */
  run(): void {
    for (const entry of this.entries.snapshot()) {
      const now = loop[entry.unit];
      if (entry.cleared || entry.made === loop.frame || now + ROUNDING_MS < entry.due) continue;
      if (entry.repeats) entry.due = nextDue(entry, now);
      else this.entries.remove(entry);
      fire(entry);
    }
  }
  /** Runs the waiting `callLater` calls; returns whether there were any. @internal */
  runLaters(): boolean {
    const waiting = this.laters.snapshot();
    for (const later of waiting) {
      if (later.cleared) continue;
      this.laters.remove(later);
      fire(later);
    }
    return waiting.length > 0;
  }
}

function fire({ caller, call, args }: PlannedCall) {
  guarded(() => call.apply(caller as never, args as never[]));
}

/** The next point of the entry's rhythm in the future. */
function nextDue({ due, span }: Entry, now: number) {
  if (span <= 0) return now;
  return due + span * (Math.floor((now + ROUNDING_MS - due) / span) + 1);
}

export const timer: FrameTimer = new FrameTimer();

loop.on('timers', () => timer.run());
