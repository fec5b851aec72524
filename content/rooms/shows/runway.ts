/**
 * Where things are on a runway, in metres. The dolls walk from the far end towards the camera, one metre per second,
 * and cross five sections in which the player picks what they wear. The game puts the stage 10 m into the picture.
 */
import type { Triple } from '../../../src/tables/types';

const ROUNDS = 5;
/** The distance from the start of one section to the start of the next. A section takes four seconds. */
const STEP = 4.7;
const STRETCH = 4;
const FIRST = 0.2;

/** Where the walk starts and ends. Then they pose in front of the judges, a little further on. */
export const START = -1;
export const END = 24;
const DISPLAY = END + 1.2;
/** How far each of the two is from the middle, and the loser at the end: just outside the last picture. */
const ASIDE = 0.4;
const OFF = 1.45;

/** Half the width of the runway. */
export const EDGE = 0.88;
/** How far the hall's floor is below the runway. */
export const FLOOR = -0.45;

const begins = (round: number) => FIRST + round * STEP;
const rounds = Array.from({ length: ROUNDS }, (_, round) => round);
/** A sign hangs over the start of each section. */
export const SIGN_HEIGHT = 2.36;
export const gates = rounds.map((round) => begins(round) - 0.3);

/** The lights along both edges. Each is as long as the distance to the next. */
const LIGHTS = 4;
export const LIGHT_LENGTH = (END - START) / LIGHTS;

/** The places that the shows find by their names. */
export const runwayMarks = {
  places: {
    endPosNode: [0, 0, END],
    displayPosNode: [0, 0, DISPLAY],
    originPosMyNode2: [-ASIDE, 0, START],
    originPosEnemyNode2: [ASIDE, 0, START],
    originPosMyNode1: [-OFF, 0, DISPLAY],
    originPosEnemyNode1: [OFF, 0, DISPLAY],
  } satisfies Record<string, Triple>,
  paths: {
    paiziNodes: gates.map((z): Triple => [0, SIGN_HEIGHT, z]),
    lineLightNodes: Array.from({ length: LIGHTS }, (_, i): Triple => [0, 0, START + (i + 0.5) * LIGHT_LENGTH]),
  },
  groups: {
    eventRanges: {
      groups: Object.fromEntries(
        rounds.map((round) => {
          const places: Record<string, Triple> = {
            size1: [0, 0, begins(round)],
            size2: [0, 0, begins(round) + STRETCH],
          };
          return [`range${round + 1}`, { places }];
        }),
      ),
    },
  },
};
