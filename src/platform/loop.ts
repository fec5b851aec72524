/** The frame loop: what happens in a frame, in which order, and how often. */
import { system } from '#system';
import { host } from './host/host';

/** The phases of a frame, in order. The hooks of one phase run in the order in which they were added. */
const PHASES = [
  'input',
  'update',
  'lateUpdate',
  'skeletons',
  'timers',
  'update3D',
  'animation',
  'particles',
  'lateUpdate3D',
  'later',
  'draw',
  'afterDraw',
] as const;
type Phase = (typeof PHASES)[number];

/** At most 60 frames per second on every screen: drags and hair count frames. */
export const FRAME_MS = 1000 / 60;
/** Sums of frame times miss round numbers by less than this many ms. */
export const ROUNDING_MS = 0.001;
/** Screens are not exact; a frame may come this much too early. */
const TOLERANCE_MS = 2;
/**
 * A longer frame counts as this much. The player has seen nothing of it: the device was busy, or the browser has
 * stopped the page without hiding it, as when she scrolls the page around the game.
 */
const LONGEST_MS = 1000;

/** Reports an error that ended a call of this layer. */
export function reportError(error: unknown): void {
  const known = error instanceof Error ? error : undefined;
  const message = known?.message ?? String(error);
  host.onError({ message, source: '', line: 0, column: 0, error: known });
}

/** Runs a call for the game. An error in it is reported, and the frame continues. */
export function guarded<Args extends unknown[]>(call: (...args: Args) => void, ...args: Args): void {
  try {
    call(...args);
  } catch (error) {
    reportError(error);
  }
}

class FrameLoop {
  /** Ms since the last frame, and their sum: the time that everything uses except the wall clock. */
  delta = 0;
  time = 0;
  frame = 0;

  /** The hooks, in the order of their phases. */
  private hooks: readonly { readonly phase: Phase; readonly call: () => void }[] = [];
  private isRunning = false;
  private last = 0;
  private due = 0;

  on(phase: Phase, call: () => void) {
    this.hooks = [...this.hooks, { phase, call }].sort((a, b) => PHASES.indexOf(a.phase) - PHASES.indexOf(b.phase));
  }

  start() {
    if (this.isRunning) return;
    this.isRunning = true;
    this.last = system.runningTime();
    system.on('frame', (now) => this.tick(now));
    system.on('visibilitychange', () => {
      this.last = system.runningTime();
    });
    system.startFrames();
  }

  private tick(now: number) {
    if (system.isHidden || now < this.due - TOLERANCE_MS) return;
    this.due = Math.max(this.due + FRAME_MS, now);
    this.run(Math.min(Math.max(0, now - this.last), LONGEST_MS));
    this.last = now;
  }

  /** One frame, `delta` ms after the last one. */
  run(delta: number) {
    this.delta = delta;
    this.time += delta;
    this.frame += 1;
    for (const { call } of this.hooks) guarded(call);
  }
}
export const loop = new FrameLoop();
