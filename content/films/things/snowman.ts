/** A snowman that is rolled ball by ball, gets a face and a hat, and dances. */
import type { ToneName } from '../../kit/theme/color';
import { GONE, ROOT } from '../../models/doll/bones';
import { ball, tube } from '../../models/shape/forms';
import { smooth, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { build, type Thing } from '../language/things';
import { moved, turned } from './forms';

/**
 * Builds a snowman from three balls on a chain of bones, and moves him by scaling and placing
 * those bones. Face and hat are on `dress`, arms, scarf and buttons on `coat`, so they can stay
 * hidden until he wakes. Each act gives `look` a few numbers, and `look` turns them into a pose
 * for the whole chain. The acts join in the order grows, waits, wakes, dances.
 */
const BELLY = 0.78;
const HEAD = 1.22;
const bones = {
  low: ROOT,
  belly: { place: v(0, BELLY, 0), parent: 'low' },
  head: { place: v(0, HEAD, 0), parent: 'belly' },
  /** His face and hat. */
  dress: { place: v(0, HEAD, 0), parent: 'head' },
  /** His arms, scarf and buttons. */
  coat: { place: v(0, BELLY, 0), parent: 'belly' },
};

export const snowman = (tone: ToneName): Thing =>
  build(tone, { height: 1.75, middle: 0.85, bones }, (ramps) => {
    // Neighbouring balls overlap: the lowest reaches up to 0.74, and the belly starts at 0.55.
    const snow = (y: number, radius: number, bone: string) =>
      ramps
        .paint('white', ball(v(0, y, 0), radius, { columns: 24, rows: 14 }))
        .bold(3)
        .on(bone);
    const spot = (name: 'dark' | 'rose', x: number, y: number, z: number, size: number, bone: string) =>
      ramps.paint(name, ball(v(x, y, z), v(size, size * 1.15, size * 0.6))).on(bone);
    const arm = (side: number) =>
      ramps
        .paint('wood', tube([v(side * 0.24, 0.86, 0), v(side * 0.45, 0.98, 0.04), v(side * 0.6, 1.14, 0.04)], 0.02))
        .on('coat');
    // The square lifts the corners of the mouth by 0.035 and sets them back by 0.02, so that the
    // line follows the round head.
    const smile = [-1, -0.5, 0, 0.5, 1].map((x) => v(x * 0.09, HEAD - 0.1 + 0.035 * x * x, 0.215 - 0.02 * x * x));
    // Pairs of radius and height, turned about the upright axis: top, crown, brim, and back to the
    // middle.
    const hat = turned([
      [0.001, 0.36],
      [0.13, 0.36],
      [0.15, 0.34],
      [0.15, 0.15],
      [0.25, 0.14],
      [0.25, 0.11],
      [0.001, 0.11],
    ]);
    // Lies just below the seam where head and belly meet.
    const scarf = ringOf(16, (angle) => v(0.17 * Math.sin(angle), 1.03, 0.17 * Math.cos(angle)));
    return [
      snow(0.36, 0.38, 'low'),
      snow(BELLY + 0.05, 0.28, 'belly'),
      snow(HEAD + 0.02, 0.22, 'head'),
      arm(1),
      arm(-1),
      ...[0.72, 0.85].map((y) => spot('rose', 0, y, 0.275, 0.03, 'coat')),
      ramps
        .paint('body', tube(scarf, 0.05, { rings: 41, sides: 8, isClosed: true }))
        .bold(2)
        .on('coat'),
      ramps
        .paint('body', tube([v(0.1, 1.02, 0.17), v(0.13, 0.9, 0.25), v(0.12, 0.76, 0.29)], 0.045))
        .bold(2)
        .on('coat'),
      spot('dark', -0.085, HEAD + 0.05, 0.195, 0.034, 'dress'),
      spot('dark', 0.085, HEAD + 0.05, 0.195, 0.034, 'dress'),
      spot('rose', -0.135, HEAD - 0.03, 0.165, 0.032, 'dress'),
      spot('rose', 0.135, HEAD - 0.03, 0.165, 0.032, 'dress'),
      ramps.paint('dark', tube(smile, 0.009)).on('dress'),
      ramps
        .paint(
          'gold',
          tube([v(0, HEAD, 0.2), v(0, HEAD - 0.005, 0.3), v(0, HEAD - 0.015, 0.4)], (t) => 0.035 * (1 - t) + 0.004),
        )
        .bold(2)
        .on('dress'),
      ramps
        .paint('body', moved(hat, 0, HEAD + 0.04))
        .bold(3)
        .on('dress'),
    ];
  });

/**
 * Runs ahead of the plain curve in the middle, so a share of 0.5 gives 0.75, but does not pass 1.
 * GONE is the lowest scale, also before `from`.
 */
const pop = (from: number, to: number, t: number) => {
  const share = smooth(from, to, t);
  return Math.max(GONE, share + 0.25 * Math.sin(share * Math.PI));
};
/**
 * What is left out keeps its rest value, so an empty one is the finished snowman. `dress` scales
 * both the `dress` and the `coat` bone.
 */
interface Build {
  readonly low?: number;
  readonly belly?: number;
  readonly head?: number;
  readonly dress?: number;
  readonly hop?: number;
  readonly tilt?: number;
}
/**
 * Places here count from the parent bone, unlike those in `bones`, hence HEAD - BELLY. A ball that
 * is still small hangs higher and comes down as it grows: a belly of 0.5 is raised by 0.3. Tilts
 * add up along the chain, so 7 degrees below become 28 at the head.
 */
const look = ({ low = 1, belly = 1, head = 1, dress = 1, hop = 0, tilt = 0 }: Build) =>
  ({
    low: { place: [0, hop, 0], turn: [0, 0, tilt], scale: low },
    'low/belly': { place: [0, BELLY + 0.6 * (1 - Math.min(1, belly)), 0], turn: [0, 0, tilt], scale: belly },
    'low/belly/head': {
      place: [0, HEAD - BELLY + 0.6 * (1 - Math.min(1, head)), 0],
      turn: [0, 0, 2 * tilt],
      scale: head,
    },
    'low/belly/head/dress': { scale: dress },
    'low/belly/coat': { scale: dress },
  }) as const;

/**
 * Each ball is full before the next begins, at 0.34 and then 0.42. `wakes` starts and ends without
 * a hop, and `dances` starts and ends upright, so they join smoothly. A dance has two hops for one
 * swing to each side.
 */
export const snowmanActs = {
  /** One ball appears on top of the other. */
  grows: motion(6, (t) =>
    look({ low: pop(0, 0.34, t), belly: pop(0.42, 0.64, t), head: pop(0.74, 0.94, t), dress: GONE }),
  ),
  waits: motion(2, () => look({ dress: GONE })),
  wakes: motion(1, (t) => look({ dress: pop(0.1, 0.9, t), hop: 0.12 * Math.sin(t * Math.PI) })),
  dances: motion(1.6, (t) => look({ hop: 0.09 * Math.abs(Math.sin(t * TURN)), tilt: 7 * Math.sin(t * TURN) })),
};
