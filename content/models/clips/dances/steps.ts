/**
 * Where the dancer's feet are at a count of a dance, in metres from the middle between them. Each is written for a step
 * to her left, or with her right leg free; `other` is the mirror image.
 */
export interface Foot {
  readonly x: number;
  readonly z: number;
  /** How high the heel is above the floor. */
  readonly y: number;
  /** How many degrees the toes point down. */
  readonly pitch: number;
}
export interface Step {
  readonly L: Foot;
  readonly R: Foot;
  /** Above which place the hips are. */
  readonly weight: number;
  /** How deep the knees bend. */
  readonly bend?: number;
}

const flat = (x: number, z = 0): Foot => ({ x, z, y: 0, pitch: 0 });
const onToes = (x: number, z = 0, heel = 1): Foot => ({ x, z, y: 0.062 * heel, pitch: 40 * heel });
const free = (x: number, y: number, z: number, pitch: number): Foot => ({ x, z, y, pitch });

/** The same step to the other side. */
export const other = ({ L, R, weight, ...more }: Step): Step => ({
  ...more,
  L: { ...R, x: -R.x },
  R: { ...L, x: -L.x },
  weight: -weight,
});

export const step = {
  together: { L: flat(0.05), R: flat(-0.05), weight: 0 },
  /** A step to the left: the right foot only touches the floor. */
  aside: { L: flat(0.2), R: onToes(-0.1, -0.02, 0.8), weight: 0.15, bend: 0.012 },
  /** The right foot has followed. */
  close: { L: flat(0.2), R: flat(0.1), weight: 0.15 },
  /** The right foot crosses behind. */
  behind: { L: flat(0.11), R: onToes(0.2, -0.15), weight: 0.11, bend: 0.04 },
  /** The right foot crosses in front. */
  before: { L: flat(0.07), R: onToes(0.14, 0.15, 0.8), weight: 0.09, bend: 0.015 },
  /** The right leg is stretched, and its toes point to the side. */
  point: { L: flat(0.05), R: onToes(-0.27, 0.05, 1.1), weight: 0.04, bend: 0.03 },
  /** The same, with the toes pointing ahead. */
  pointAhead: { L: flat(0.045), R: onToes(-0.06, 0.21, 0.8), weight: 0.04, bend: 0.025 },
  /** The right foot swings up behind her. If it were higher, it would come through the back of a long skirt. */
  flick: { L: flat(0.045), R: free(-0.08, 0.25, -0.2, 64), weight: 0.045 },
  /** The right leg swings up to the side. If it were higher, the knee would come through her skirt. */
  swing: { L: flat(0.05), R: free(-0.2, 0.08, -0.03, 44), weight: 0.06 },
  /** The right foot rests on the other calf. */
  knee: { L: onToes(0.02, 0, 0.8), R: free(-0.04, 0.23, -0.09, 62), weight: 0.012 },
  toes: { L: onToes(0.035), R: onToes(-0.035), weight: 0 },
  /** Both knees are bent, and the feet apart. */
  low: { L: flat(0.13), R: flat(-0.13), weight: 0, bend: 0.07 },
  /** A curtsy with the right foot behind the left one. */
  curtsy: { L: flat(0.05, 0.02), R: onToes(0.05, -0.14), weight: 0.04, bend: 0.09 },
} satisfies Record<string, Step>;
