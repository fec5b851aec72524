/** The lids of two bins as one 2D figure: each animation shows one of them in its lane. */
import type { AnimationEntry } from '../../src/platform/skeleton/skeletonFile';
import { down, moved, oval, path } from '../art/svg';
import type { Puppet } from '../skeletons/puppet';
import { bins, face, LANE, lid, MOODS, type Mood, OPENING, RIM } from './bins';

/** The figure is this far above the bottom edge of the screen, and in the middle of it. */
const GROUND = 12;
/**
 * The middle of the four lanes, 294 from their left edge. Lanes are measured from here because the
 * figure stands in the middle of the screen.
 */
const MIDDLE = 2 * LANE;

const IDLE = 3.2;
const OPEN = 1.8;
const CLOSE = 1;
/** How far the lid rises. */
const GAPE = -52;

/**
 * The inside of the mouth with its tongue. It stands on y 0, so scaling its bone in y opens it
 * upwards while the foot stays on the rim. The arc's radii repeat the numbers of `OPENING` and
 * must change with them.
 */
const throat =
  path(
    `M${-OPENING.width},0 C${-OPENING.width},-52 ${OPENING.width},-52 ${OPENING.width},0 A62,13 0 0 1 ${-OPENING.width},0Z`,
    { fill: down('#6a2a5e', '#b8457c') },
  ) +
  moved(
    0,
    4,
    path('M-26,2 C-30,-20 -10,-26 0,-17 C10,-26 30,-20 26,2 Q0,14 -26,2Z', { fill: '#ff8fae' }),
    oval(-8, -12, 5, 3, { fill: '#fff', opacity: 0.5 }),
  );

/**
 * What the animations of one lid have in common. `x` is its lane; a mirrored figure has its lanes on the other side.
 */
const lidAt = (index: number, x: number) => ({
  index,
  number: `0${index + 1}`,
  place: { bin: { move: [[0, x, 0]] } } as const,
  shown: { lid: { show: [[0, `lid${index}`]] } } as const,
  // Turns times and moods into keys for the eyes: for bin 2, `[0, 'open']` becomes `[0, 'open2']`.
  // These names must match the drawings that `binFigure` makes.
  eyes: (...keys: readonly (readonly [time: number, mood: Mood])[]) => ({
    eyes: { show: keys.map(([time, mood]) => [time, `${mood}${index}`] as const) },
  }),
});
type Lid = ReturnType<typeof lidAt>;

/**
 * The first and last keys are equal, so the animation can repeat without a jump. The throat is
 * pressed flat to hide behind the closed lid. The blinks start at 0.5, 1.2, 1.9 and 2.6 and last
 * 0.14, so even the last one ends before 3.2.
 */
function idle({ index, number, place, shown, eyes }: Lid): AnimationEntry {
  // The lids blink one after the other.
  const blink = 0.5 + index * 0.7;
  return {
    name: `idle_${number}`,
    duration: IDLE,
    bones: {
      ...place,
      lid: {
        move: [
          [0, 0, 0, 'smooth'],
          [IDLE / 2, 0, -5, 'smooth'],
          [IDLE, 0, 0],
        ],
        rotate: [
          [0, -1.5, 'smooth'],
          [IDLE / 2, 1.5, 'smooth'],
          [IDLE, -1.5],
        ],
      },
      throat: { scale: [[0, 1, 0.1]] },
    },
    slots: { ...shown, ...eyes([0, 'open'], [blink, 'shut'], [blink + 0.14, 'open']) },
  };
}

/**
 * The lid first ducks by 6 and is squashed, then shoots past its goal to -64 and settles at -52;
 * less than zero is up. The eyes open as it takes off. The last keys of lid and throat are the
 * pose in which `close` begins, so change both together.
 */
const open = ({ number, place, shown, eyes }: Lid): AnimationEntry => ({
  name: `open_${number}`,
  duration: OPEN,
  bones: {
    ...place,
    lid: {
      move: [
        [0, 0, 0, 'in'],
        [0.1, 0, 6, 'out'],
        [0.32, 0, GAPE - 12, 'smooth'],
        [0.5, 0, GAPE, 'smooth'],
        [1.1, 0, GAPE - 5, 'smooth'],
        [OPEN, 0, GAPE],
      ],
      rotate: [
        [0, 0, 'smooth'],
        [0.5, -5, 'smooth'],
        [1.1, 4, 'smooth'],
        [OPEN, -3],
      ],
      scale: [
        [0, 1, 1],
        [0.1, 1.06, 0.86],
        [0.32, 0.96, 1.08],
        [0.5, 1, 1],
      ],
    },
    throat: {
      scale: [
        [0, 1, 0.1, 'in'],
        [0.1, 1, 0.1, 'out'],
        [0.32, 1, 1.75, 'smooth'],
        [0.5, 1, 1.5],
      ],
    },
  },
  slots: { ...shown, ...eyes([0, 'shut'], [0.16, 'open']) },
});

/**
 * Starts from the last pose of `open`: lid at `GAPE`, turned by -3, throat at 1.5. The lid hits
 * the rim at 0.12, and the throat is flat at that same moment, or it would show around the closed
 * lid. Then the lid bounces twice, to -13 and -7, and lies still from 0.78, while its swing fades
 * out until the end.
 */
const close = ({ number, place, shown, eyes }: Lid): AnimationEntry => ({
  name: `close_${number}`,
  duration: CLOSE,
  bones: {
    ...place,
    lid: {
      move: [
        [0, 0, GAPE, 'in'],
        [0.12, 0, 8, 'out'],
        [0.3, 0, -13, 'in'],
        [0.46, 0, 4, 'out'],
        [0.62, 0, -7, 'in'],
        [0.78, 0, 0],
      ],
      scale: [
        [0, 1, 1],
        [0.12, 1.14, 0.76],
        [0.3, 0.95, 1.08],
        [0.46, 1.07, 0.9],
        [0.62, 0.98, 1.04],
        [0.78, 1, 1],
      ],
      rotate: [
        [0, -3],
        [0.12, 0, 'smooth'],
        [0.3, -6, 'smooth'],
        [0.62, 6, 'smooth'],
        [CLOSE, 0],
      ],
    },
    throat: {
      scale: [
        [0, 1, 1.5, 'in'],
        [0.12, 1, 0.1],
      ],
    },
  },
  slots: { ...shown, ...eyes([0, 'glad']) },
});

/** A figure for two neighbours. The one for the right half of the screen is shown mirrored. */
export const binFigure = (first: number, isMirrored = false): Puppet => ({
  // Both bins share the same three bones, so the figure shows one of them at a time, and each
  // animation moves the bones to its lane. `first` may be 2 at most, as `first + 1` must be a bin
  // too.
  make: () => {
    const pair = [first, first + 1];
    // Bins 0 and 1 get -220.5 and -73.5. For the mirrored figure the sign is turned: bin 2 gets
    // -73.5, which the mirror shows at 73.5, its true lane.
    const laneOf = (index: number) => ((index + 0.5) * LANE - MIDDLE) * (isMirrored ? -1 : 1);
    // The bone `bin` is 182 above the figure's origin; with the 12 of `GROUND`, that makes 194,
    // the height of the rim in the front picture. The eyes hang on the lid's bone and so follow
    // each of its moves.
    return {
      bones: [
        { name: 'bin', y: GROUND - RIM },
        { name: 'throat', parent: 'bin' },
        { name: 'lid', parent: 'bin' },
      ],
      slots: [
        { name: 'throat', bone: 'throat' },
        { name: 'lid', bone: 'lid', show: `lid${first}` },
        { name: 'eyes', bone: 'lid', show: `open${first}` },
      ],
      drawings: {
        throat,
        ...Object.fromEntries(
          pair.flatMap((index) => [
            [`lid${index}`, lid(bins[index]!.tone)],
            ...MOODS.map((mood) => [`${mood}${index}`, face(mood, index)]),
          ]),
        ),
      },
      animations: pair.map((index) => lidAt(index, laneOf(index))).flatMap((one) => [idle(one), open(one), close(one)]),
    };
  },
});
