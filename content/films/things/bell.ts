/** A golden bell with a bow. Its origin is the point from which it hangs. */
import type { ToneName } from '../../kit/theme/color';
import { ROOT } from '../../models/doll/bones';
import { ball, bow, tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { build, flyingRing, type Paint, RING, type Thing } from '../language/things';
import { turned } from './forms';

/**
 * Models a bell from a turned cup, a band, a bow and a clapper, and swings it. The clapper is a
 * bone below the bell, so it is carried along by the bell's turn and adds its own. The ring reuses
 * the same shapes, with fewer corners and shrunk to 0.42.
 */
const bones = { bell: ROOT, clapper: { place: v(0, -0.2, 0), parent: 'bell' } };

/** A small bell needs fewer corners. */
function bellShapes(ramps: Paint, around = 30, rings = 22) {
  const cup = turned(
    [
      [0.001, -0.08],
      [0.12, -0.1],
      [0.2, -0.2],
      [0.24, -0.42],
      [0.3, -0.6],
      [0.4, -0.7],
      [0.38, -0.74],
      [0.28, -0.7],
      [0.001, -0.68],
    ],
    around,
    rings,
  );
  // A straight line between the cup's points 0.24 at -0.42 and 0.3 at -0.6 has radius 0.26 at
  // -0.48, so the band lies right on the metal. It has to follow when that profile changes.
  const band = ringOf(24, (angle) => v(0.262 * Math.sin(angle), -0.48, 0.262 * Math.cos(angle)));
  return [
    ramps.paint('gold', cup).bold(3).on('bell'),
    ramps.paint('body', tube(band, 0.028, { rings: around + 1, isClosed: true })).on('bell'),
    ramps
      .paint('body', bow(v(0, -0.02, 0.06), v(0, 0, 1), 0.3, { tails: 0.7 }))
      .bold(2)
      .on('bell'),
    ramps
      .paint('gold', ball(v(0, -0.78, 0), 0.085))
      .bold(2)
      .on('clapper'),
  ];
}
export const bell = (tone: ToneName): Thing => build(tone, { height: 0.95, middle: -0.42, bones }, bellShapes);

/**
 * The clapper's place repeats the one in bones, so change both together.
 */
const look = (swing: number, late: number) =>
  ({
    bell: { turn: [0, 0, swing] },
    'bell/clapper': { place: [0, -0.2, 0], turn: [0, 0, late] },
  }) as const;
/**
 * The sine makes one whole turn while t goes from 0 to 1, so the end of a clip meets its start.
 * The clapper turns against the bell and lags behind it: a quarter through the ringing, the bell
 * is at 26 degrees and the clapper at about -15.
 */
export const bellActs = {
  hangs: motion(2.4, (t) => look(4 * Math.sin(t * TURN), -3 * Math.sin(t * TURN - 0.6))),
  rings: motion(1.2, (t) => look(26 * Math.sin(t * TURN), -20 * Math.sin(t * TURN - 0.7))),
};
/** Small bells all around her. */
export const bellRing = (tone: ToneName): Thing =>
  build(tone, RING, (ramps) =>
    flyingRing(10, () => bellShapes(ramps, 14, 9).map((shape) => shape.move((place) => place.multiplyScalar(0.42)))),
  );
