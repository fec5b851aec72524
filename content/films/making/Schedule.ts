/** When things happen in a film. Everything that makes its windows loop smoothly is here. */
import type { StopCue } from '../../../src/scripts/timeline/cues';
import { JUMP_FADE_SECONDS, LOOP_FADE_SHARE } from '../../../src/scripts/timeline/fades';
import { clamp } from '../../models/shape/numbers';
import type { Act, Actor } from '../language/cast';
import { type Film, FPS, type Shot } from '../language/film';

/** Frames of one beat, outside of windows. */
export const BEAT = 96;
/** Nothing sways in a window that is shorter than this. */
const SHORTEST_SWAY = 30;

export interface Span {
  readonly from: number;
  readonly to: number;
}
/** An act with its frames; `cut` is the frame at which its shot ends. */
export type Timed<Kind extends Act['kind'] = Act['kind']> = Extract<Act, { kind: Kind }> &
  Span & { readonly cut: number };
/** The camera moves until `to`, and its picture is visible until `cut`. */
export type TimedShot = Shot & Span & { readonly cut: number };

/** How much of a span has passed at a frame, from 0 to 1. */
export const shareOf = ({ from, to }: Span, frame: number) =>
  to > from ? clamp((frame - from) / (to - from)) : Number(frame >= from);

export class Schedule {
  readonly windows: readonly Span[];
  readonly shots: readonly TimedShot[];
  readonly acts: readonly Timed[];
  readonly actors: readonly Actor[];

  constructor(readonly film: Film) {
    this.windows = film.cues.stops.map(({ window: [from, to] }) => ({ from, to }));
    this.shots = film.shots.map((shot, index) => {
      const cut = film.shots[index + 1]?.frame ?? film.frames;
      return { ...shot, from: shot.frame, to: this.endBeforeWindow(shot.frame, cut), cut };
    });
    const acts = this.shots.flatMap(({ acts, frame, cut }) => acts.map((act) => this.time(act, frame, cut)));
    this.acts = acts.sort((a, b) => a.from - b.from);
    this.actors = [...new Set([...film.shots.flatMap(({ subjects }) => subjects), ...acts.map(({ actor }) => actor)])];
  }
  private time(act: Act, shotStart: number, cut: number): Timed {
    const from = shotStart + act.delay;
    // She has her first pose from the start.
    if (act.kind === 'pose' && from === 0) return { ...act, from, to: from, cut };
    return { ...act, from, to: this.endBeforeWindow(from, act.frames === undefined ? cut : from + act.frames), cut };
  }
  /** What starts at a frame must end before the next window opens. */
  endBeforeWindow(from: number, to: number): number {
    return Math.min(to, this.windows.find((window) => window.from >= from)?.from ?? to);
  }

  actsOf<Kind extends Act['kind']>(actor: Actor, ...kinds: Kind[]): Timed<Kind>[] {
    return this.acts.filter((act): act is Timed<Kind> => act.actor === actor && kinds.includes(act.kind as Kind));
  }
  /** The window that contains the frame; its first frame does not count. */
  windowAround(frame: number): Span | undefined {
    return this.windows.find(({ from, to }) => frame > from && frame <= to);
  }

  /** Where the film waits during this shot. */
  stopIn({ from, cut }: Span & { readonly cut: number }): StopCue | undefined {
    return this.film.cues.stops.find(({ window: [start, end] }) => start < cut && end > from);
  }

  /** The clock of everything that sways. Over each window it counts a whole number of beats. */
  beat(frame: number): number {
    return this.windows.reduce((beats, window) => {
      const length = window.to - window.from;
      const whole = length < SHORTEST_SWAY ? 0 : Math.max(1, Math.round(length / BEAT));
      return beats + (whole - length / BEAT) * shareOf(window, frame);
    }, frame / BEAT);
  }

  /** The frames in which the game's player may blend: after each jump, and at the start of each window. */
  get blends(): Span[] {
    const { cues, frames } = this.film;
    const jumps = [...cues.stops.map(({ jump }) => jump), ...(cues.jumps ?? [])];
    return [
      ...cues.stops.map(({ window: [from, end] }) => ({ from, to: Math.min(end, from + LOOP_FADE_SHARE * frames) })),
      ...jumps.map((jump) => ({ from: jump - 1, to: jump + JUMP_FADE_SECONDS * FPS })),
    ];
  }
}
