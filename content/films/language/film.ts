/** A film consists of its cues, a backdrop and a list of shots. All times are in frames, 30 per second. */
import type { FilmCues } from '../../../src/scripts/timeline/cues';
import type { BackdropName } from '../backdrops/backdrops';
import type { CameraMove } from './cameraMoves';
import type { Act, Actor } from './cast';

/** What actors do in a shot. Some of their methods return several acts. */
export type Acts = readonly (Act | readonly Act[])[];

export const FPS = 30;

export interface Shot {
  readonly frame: number;
  readonly move: CameraMove;
  /** The actors that the camera follows and keeps in the picture. */
  readonly subjects: readonly Actor[];
  readonly acts: readonly Act[];
}

export interface Film {
  readonly cues: FilmCues;
  /** Missing for a film that plays inside a panel. */
  readonly backdrop?: BackdropName;
  readonly frames: number;
  readonly shots: readonly Shot[];
}

export const film = (cues: FilmCues, backdrop: BackdropName | undefined, frames: number, shots: Shot[]): Film => ({
  cues,
  backdrop,
  frames,
  shots,
});

/**
 * A cut at this frame, and what happens until the next one. A shot that runs into a window finishes all its moves
 * before it, so that the window loops smoothly.
 */
export function shot(frame: number, move: CameraMove, subject: Actor | Actor[], ...acts: Acts): Shot {
  return { frame, move, subjects: [subject].flat(), acts: acts.flat() };
}

/** These acts start this many frames after the cut. */
export const after = (delay: number, ...acts: Acts): Act[] =>
  acts.flat().map((act) => ({ ...act, delay: act.delay + delay }));
