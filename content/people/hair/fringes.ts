/** The hair on top of the head and in front of the forehead. */
import { downFrom, each, group, times } from '../../art/svg';
import { mix, type Tone } from '../../kit/theme/color';
import { fill, inside, line, soft, stroke } from '../pen';
import { type Bunch, bunch, glossColor, type Lock, paired, shapeOf } from './locks';

/**
 * Left open at the bottom because it is only outlined: the line runs from one temple over the
 * crown to the other, and none crosses the forehead.
 */
const DOME = 'M-69,0 C-80,-56 -48,-85 0,-85 C48,-85 80,-56 69,0';
/**
 * Continues from the right end of the dome and comes back along an inner arc, which leaves a band
 * 37 deep in the middle, from -85 to -48, and about 9 wide at the sides.
 */
const CAP = `${DOME} L60,2 C56,-30 30,-48 0,-48 C-30,-48 -56,-30 -60,2Z`;
const TEMPLES: Lock = ['14,-78 50,-56 63,-20 60,16', 20];

/**
 * `from` and `to` may be left out, because `fringe` sets them to -80 and 8 before it spreads the
 * style over them.
 */
interface Fringe extends Partial<Bunch> {
  /** From back to front. */
  readonly locks: readonly Lock[];
  /** Locks that stick out from the round head. */
  readonly tufts?: readonly Lock[];
}

export const fringes = {
  full: {
    belly: 0.66,
    blunt: 3.6,
    locks: [
      ...paired(TEMPLES, ['6,-79 34,-58 46,-30 47,-3', 23], ['3,-79 18,-56 25,-30 24,-7', 25]),
      ['0,-80 0,-56 1,-30 0,-5', 27],
    ],
  },
  wispy: {
    belly: 0.56,
    blunt: 2,
    locks: [
      ...paired(TEMPLES, ['6,-79 34,-58 46,-28 46,3', 24], ['2,-79 12,-56 16,-30 12,-6', 14]),
      ...paired(['3,-79 20,-58 28,-32 29,-6', 21]),
      ['0,-80 -3,-54 -3,-26 3,3', 23],
    ],
  },
  swept: {
    belly: 0.5,
    blunt: 2,
    locks: [
      ...paired(TEMPLES),
      ['22,-74 40,-52 48,-26 57,0', 22],
      ['22,-76 -22,-68 -50,-40 -60,4', 26],
      ['23,-75 -8,-58 -33,-30 -52,-3', 29],
      ['24,-75 6,-52 -10,-26 -30,-6', 26],
      ['24,-75 19,-50 9,-25 -6,-4', 19],
    ],
  },
  parted: {
    belly: 0.5,
    blunt: 2,
    locks: paired(
      TEMPLES,
      ['1,-76 30,-62 51,-32 58,8', 26],
      ['0,-72 18,-52 34,-24 53,-4', 24],
      ['0,-70 7,-48 14,-26 27,-11', 13],
    ),
  },
  spiky: {
    belly: 0.5,
    blunt: 1.6,
    tufts: [
      ...paired(['30,-60 60,-50 81,-40', 24]),
      ['0,-70 -32,-76 -62,-76', 24],
      ['0,-70 30,-80 58,-81', 24],
      ['-14,-70 -6,-88 16,-99', 22],
      ['-6,-70 -16,-85 -32,-93', 16],
    ],
    locks: [
      ...paired(['24,-70 52,-52 66,-28 80,-12', 20], TEMPLES),
      ['-4,-79 -34,-60 -47,-32 -54,-2', 26],
      ['0,-79 32,-60 45,-32 51,-3', 27],
      ['-4,-79 -18,-56 -25,-32 -33,-9', 26],
      ['-2,-79 16,-58 26,-34 27,-8', 26],
      ['-4,-80 -1,-54 0,-28 -8,0', 25],
    ],
  },
  /** Combed back from the forehead. */
  combed: { locks: [] },
} as const satisfies Record<string, Fringe>;
export type FringeName = keyof typeof fringes;

/** The shape whose shade falls on the forehead. */
export function fringeShape(name: FringeName): string {
  // `bunch` calls `shapeOf` with the same belly, blunt and root, so the shade has the outline of
  // the drawn locks. Tufts are left out, and a style without locks gives an empty string.
  const style: Fringe = fringes[name];
  return style.locks.map((lock) => shapeOf(lock, style)).join(' ');
}

/** The ring of light around the head. */
function gloss(tone: Tone): string {
  const lengths = [5, 9, 6, 12, 7, 4, 10, 6];
  const streaks = times(25, (index) => {
    const x = (index - 12) * 4.7;
    // This arc follows the soft line drawn below: -43 in the middle and about -50.6 at the
    // outermost streaks, where x is 56.4 to either side. Move both together.
    const y = -43 - (x * x) / 420;
    const half = lengths[index % lengths.length]! * 0.72;
    // The middle streak is upright; towards the sides the upper ends lean inwards and the lower
    // ends outwards.
    const slant = x / 70;
    return fill(
      stroke(`${x - slant * half},${y - half} ${x},${y} ${x + slant * half},${y + half}`, 4),
      glossColor(tone),
    );
  });
  return soft(3, line('M-58,-51 Q0,-35 58,-51', tone.light, 13, { opacity: 0.55 })) + group({ opacity: 0.82 }, streaks);
}

export function fringe(tone: Tone, name: FringeName): string {
  const style: Fringe = fringes[name];
  const top = mix(tone.main, tone.light, 0.4);
  const paint = downFrom(-83, 0, top, tone.main, tone.deep, tone.deep);
  const tufts = (style.tufts ?? []).map((tuft) => shapeOf(tuft, { belly: 0.3, root: 0.9, blunt: 1.5 }));
  // The outlines come first, so that the fills cover their inner halves and no line shows where
  // the tufts meet the cap. The gloss comes last, cut to the cap and the locks.
  return (
    each([DOME, ...tufts], (shape) => line(shape, tone.line, 2.6)) +
    each([...tufts, CAP], (shape) => fill(shape, paint)) +
    bunch(tone, { from: -80, to: 8, ...style }, style.locks) +
    inside(`${CAP} ${fringeShape(name)}`, gloss(tone))
  );
}
