/**
 * The hairstyles. Each piece is drawn around the middle of the head, except the tails, which hang from their own ties.
 */
import type { Point } from '../../../src/tables/types';
import { bow, flower } from '../../art/motifs';
import { at, downFrom } from '../../art/svg';
import { mix, type Tone } from '../../kit/theme/color';
import { WHITE } from '../colors';
import { bead, both, fill, line, strung, symmetric } from '../pen';
import type { FringeName } from './fringes';
import { bun, bunch, type Lock, paired, plait, ringlet } from './locks';

/** `ribbon` is the tone of the ribbons in the hair. */
type Draw = (hair: Tone, ribbon: Tone) => string;

export interface Hairstyle {
  readonly fringe: FringeName;
  /** Behind head and body; it sways a little. */
  readonly mane: Draw;
  /** The right one of the two locks that frame the face. */
  readonly sideLock?: Draw;
  /** The right tail swings around its tie; `isSingle` leaves the right one out and keeps the left. */
  readonly tail?: { readonly tie: Point; readonly draw: Draw; readonly isSingle?: boolean; readonly inFront?: boolean };
  /** On the head, in front of the fringe. */
  readonly ties?: Draw;
}

/** The dark inside of the hair, down to a height. */
function depths(hair: Tone, bottom: number, half: number): string {
  // Only the right half is listed, from the crown down to the middle of the hem. With a bottom of
  // 128 and a half of 52 it passes 69,-6 and turns inwards at 52,122.
  const shape = symmetric(
    `M0,-78 C44,-78 70,-50 69,-6 C69,20 ${half + 8},${bottom - 22} ${half},${bottom - 6} Q${half / 2},${bottom + 2} 0,${bottom}`,
  );
  // The colour changes between fixed heights, whatever the bottom is, so a short piece that ends
  // at 46 hardly leaves the first colour.
  return fill(shape, downFrom(40, 130, mix(hair.deep, hair.line, 0.5), hair.deep)) + line(shape, hair.line);
}
/**
 * Takes the locks of the right side only, from back to front; `paired` adds the left ones, so four
 * locks become eight.
 */
const loose = (hair: Tone, to: number, ...locks: Lock[]) =>
  bunch(hair, { from: -40, to, belly: 0.6, blunt: 3, root: 0.3, isShaded: true }, paired(...locks));
/**
 * Serves as a whole mane and also as the layer that `buns` and `topknot` draw over the lower part
 * of their buns. It ignores the ribbon, but its type still asks callers for one.
 */
const nape: Draw = (hair) =>
  depths(hair, 44, 44) + loose(hair, 90, ['40,0 42,30 33,56', 20], ['56,-30 61,10 50,47', 20]);

const cropped = (hair: Tone) => depths(hair, 46, 42);

/**
 * Unlike `loose` it does not mirror its locks, because a hairstyle gives just the right side lock.
 */
const sideLock =
  (...locks: Lock[]): Draw =>
  (hair) =>
    bunch(hair, { from: -70, to: 90, belly: 0.45, root: 0.4 }, locks);
const CHIN_LOCK = sideLock(['60,-34 67,0 64,30 51,54', 15]);
const WISP = sideLock(['58,-30 63,0 59,26 61,50', 9]);

/**
 * Heights count from the tie at 0,0. The gradient starts 40 above it, since some locks rise before
 * they fall, and the gloss crosses each lock at 0.3 of its way.
 */
const FULL_TAIL = { from: -40, to: 150, belly: 0.42, root: 0.3, glossAt: 0.3 };

export const hairstyles = {
  long: {
    fringe: 'swept',
    // The dark inside ends at 128 and the tips reach 138 to 148, so the locks hang over its hem.
    mane: (hair) =>
      depths(hair, 128, 52) +
      loose(
        hair,
        150,
        ['20,10 24,60 26,110 20,144', 28],
        ['40,-10 45,50 49,105 42,148', 28],
        ['52,-50 66,10 73,80 78,116 72,138', 22],
        ['50,-40 58,30 63,100 58,146', 24],
      ),
    sideLock: sideLock(['60,-34 68,0 68,40 60,78', 12], ['58,-34 64,4 58,50 50,96', 15]),
  },
  wavy: {
    fringe: 'parted',
    mane: (hair) =>
      depths(hair, 122, 56) +
      loose(
        hair,
        150,
        ['20,10 30,56 22,90 32,120 24,144', 28],
        ['52,-50 72,0 72,36 88,68 82,98 92,120 86,134', 24],
        ['40,-10 52,40 44,76 56,112 44,148', 30],
        ['52,-40 62,10 60,44 72,76 66,106 73,128 62,146', 25],
      ),
    sideLock: sideLock(['59,-34 66,0 60,28 66,54 55,78 58,98', 16]),
  },
  bob: {
    fringe: 'full',
    mane: (hair) =>
      depths(hair, 60, 50) +
      loose(hair, 70, ['40,0 46,40 30,68', 26], ['52,-52 73,-6 77,34 60,63', 24], ['50,-40 64,4 64,42 44,68', 24]),
    sideLock: sideLock(['60,-34 68,0 64,32 46,57', 17]),
  },
  twintails: {
    fringe: 'wispy',
    mane: nape,
    sideLock: CHIN_LOCK,
    tail: {
      tie: [58, -54],
      // Points are relative to the tie: the tip at 36,160 hangs at 94,106 from the middle of the
      // head while the tail is at rest.
      draw: (hair) =>
        bunch(hair, FULL_TAIL, [
          ['0,0 14,20 14,70 8,110 16,142', 24],
          ['0,0 26,-6 46,30 47,80 56,118', 22],
          ['0,0 20,4 30,50 25,105 36,160', 30],
          ['0,0 24,-2 39,36 38,90 44,140', 20],
        ]),
    },
    ties: (_, ribbon) => both(bow(59, -57, 36, ribbon, 42)),
  },
  ponytail: {
    fringe: 'swept',
    mane: nape,
    sideLock: WISP,
    tail: {
      tie: [46, -68],
      isSingle: true,
      draw: (hair) =>
        bunch(hair, FULL_TAIL, [
          ['0,0 20,10 26,66 20,116 30,152', 28],
          ['0,0 24,-20 54,10 60,70 72,112', 26],
          ['0,0 26,-6 42,48 38,110 50,168', 34],
          ['0,0 24,-15 49,22 51,86 60,142', 22],
        ]),
    },
    // Stands on the left without `both`, because `isSingle` keeps the left tail. The tie is given
    // for the right side, so its x of 46 becomes about -47 here; move the two together.
    ties: (_, ribbon) => bow(-47, -69, 46, ribbon, -36),
  },
  buns: {
    fringe: 'full',
    mane: (hair, ribbon) => both(bun(hair, 55, -70, 26, 10)) + nape(hair, ribbon),
    sideLock: sideLock(['59,-34 65,0 61,36 64,70 58,90', 12]),
    ties: (_, ribbon) =>
      both(
        strung('33,-75 49,-65 61,-49', 6, (x, y) => bead(x, y, 3.3, WHITE)),
        flower(65, -46, 21, 10, ribbon),
      ),
  },
  braids: {
    fringe: 'parted',
    mane: (hair) => depths(hair, 50, 48) + loose(hair, 80, ['54,-44 68,0 58,48', 22]),
    tail: {
      tie: [53, 32],
      inFront: true,
      // `plait` calls back with the place of the bow, 0,68: five links of 13 and 3 more. With this
      // tie that is 53,100 from the middle of the head.
      draw: (hair, ribbon) => plait(hair, (x, y) => bow(x, y, 22, ribbon)),
    },
  },
  ringlets: {
    fringe: 'full',
    mane: nape,
    sideLock: CHIN_LOCK,
    tail: {
      tie: [60, -52],
      // The ringlet is drawn first, so that the two short locks cover its top. The changed fields
      // must follow the spread, or `FULL_TAIL` would win.
      draw: (hair) =>
        at(21, 30, 1.12, -4, ringlet(hair)) +
        bunch(hair, { ...FULL_TAIL, from: -70, to: 50, blunt: 4, belly: 0.6, glossAt: 0.5 }, [
          ['-8,0 10,-5 27,8 30,32', 22],
          ['-8,2 6,4 14,18 11,38', 22],
        ]),
    },
    ties: (_, ribbon) => both(flower(66, -46, 26, 0, ribbon), flower(56, -61, 17, 30)),
  },
  topknot: {
    fringe: 'parted',
    mane: (hair, ribbon) => bun(hair, 0, -92, 29, 35) + nape(hair, ribbon),
    sideLock: sideLock(['58,-30 64,0 58,24 63,44 56,60', 9]),
    ties: () => strung('-25,-79 0,-82 25,-79', 8, (x, y) => bead(x, y, 3.6, WHITE)),
  },
  puffs: {
    fringe: 'wispy',
    mane: nape,
    tail: {
      tie: [58, -48],
      // Seven small buns lie around a larger one, which is drawn last and covers their inner
      // edges. Each is turned 40 degrees further than the one before, so their windings differ.
      draw: (hair) =>
        strung('2,-22 22,-26 37,-8 34,14 14,24', 7, (x, y, index) => bun(hair, x, y, 13, index * 40)) +
        bun(hair, 16, -2, 21),
    },
    ties: (_, ribbon) => both(strung('52,-61 60,-51 65,-39', 3, (x, y) => bead(x, y, 6, ribbon))),
  },
  tousled: { fringe: 'spiky', mane: cropped },
  neat: { fringe: 'swept', mane: cropped },
} as const satisfies Record<string, Hairstyle>;
