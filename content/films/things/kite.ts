/** A paper kite with a face and a long tail. */
import type { ToneName } from '../../kit/theme/color';
import { ROOT } from '../../models/doll/bones';
import { ball, bow, ribbon, tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { build, type Thing } from '../language/things';
import { biscuit, outline } from './forms';

/**
 * This also sets the wave in lean. The tail reaches from -0.5 down to -1.5, and aboveHer has fixed
 * offsets that do not follow a change of its length.
 */
const JOINTS = 5;
const LINK = 0.2;
const tail = Array.from({ length: JOINTS }, (_, i) => `tail${i}`);
/**
 * These places are measured from the kite's origin, not from the parent: tail2 is at -0.9 although
 * it hangs from tail1. The poses in kiteFlies use steps from the parent instead.
 */
const bones = {
  kite: ROOT,
  ...Object.fromEntries(
    tail.map((name, i) => [name, { place: v(0, -0.5 - LINK * i, 0), parent: i ? tail[i - 1] : 'kite' }]),
  ),
};

export const kite = (tone: ToneName): Thing =>
  build(tone, { height: 1, floats: true, bones }, (ramps) => {
    // The outline runs clockwise, which biscuit accepts because it reverses such points itself.
    // Half the depth of 0.03 puts the front at z = 0.015, and the wings and the face must reach
    // beyond that to be seen.
    const paper = biscuit(
      outline(
        [
          [0, 0.5],
          [0.21, 0.33],
          [0.42, 0.12],
          [0.22, -0.2],
          [0, -0.5],
          [-0.22, -0.2],
          [-0.42, 0.12],
          [-0.21, 0.33],
        ],
        3,
      ),
      0.03,
      0.012,
    );
    // A negative side mirrors the points and so reverses their direction, which biscuit also evens
    // out. The front lies at 0.018, just before the paper.
    const wing = (side: number) =>
      ramps.paint(
        'gold',
        biscuit(
          outline(
            [
              [side * 0.06, 0.3],
              [side * 0.3, 0.14],
              [side * 0.08, 0.06],
            ],
            4,
          ),
          0.036,
          0.01,
        ),
      );
    const eye = (x: number) => ramps.paint('dark', ball(v(x, -0.02, 0.02), v(0.028, 0.04, 0.012)));
    const cheek = (x: number) => ramps.paint('pink', ball(v(x, -0.09, 0.018), v(0.035, 0.024, 0.01)));
    const smile = tube([v(-0.04, -0.09, 0.022), v(0, -0.12, 0.022), v(0.04, -0.09, 0.022)], 0.008);
    // Each link holds its band and the bow at its lower end, and both follow the joint at its
    // upper end.
    const links = tail.flatMap((name, i) => {
      const y = -0.5 - LINK * i;
      const band = ribbon([v(0, y, 0), v(0, y - LINK / 2, 0), v(0, y - LINK, 0)], v(0, 0, 1), () => 0.035);
      return [
        ramps.paint('gold', band).on(name),
        ramps
          .paint(i % 2 ? 'sky' : 'body', bow(v(0, y - LINK, 0.01), v(0, 0, 1), 0.09, { tails: 0 }))
          .bold(2)
          .on(name),
      ];
    });
    // Only the parts of the body are put on the kite bone here. The links already have their own
    // bones and stay outside this step.
    return [
      ...[
        ramps.paint('body', paper).bold(3),
        wing(1),
        wing(-1),
        eye(-0.1),
        eye(0.1),
        cheek(-0.17),
        cheek(0.17),
        ramps.paint('dark', smile),
      ].map((part) => part.on('kite')),
      ...links,
    ];
  });

/** Where the kite flies while a doll stands here and holds the end of its tail. */
export const aboveHer = (x: number, y: number, z: number) => [x - 0.33, y + 2.28, z + 0.16] as const;

/** How far a link of the tail leans in the wind. One whole wave runs along the tail, so its end stays in place. */
const lean = (link: number, t: number) => 20 * Math.sin((t - link / JOINTS) * TURN);
/**
 * A joint inherits the turns of those above it, so the lean of the previous link is subtracted. At
 * t = 0 the first three leans are about 0, -19 and -11.8 degrees, so tail2 itself turns by 7.3.
 * Each path names the whole chain, such as kite/tail0/tail1.
 */
export const kiteFlies = motion(1.6, (t) =>
  Object.fromEntries(
    tail.map((name, i) => [
      ['kite', ...tail.slice(0, i), name].join('/'),
      { place: [0, i ? -LINK : -0.5, 0], turn: [0, 0, lean(i, t) - (i ? lean(i - 1, t) : 0)] } as const,
    ]),
  ),
);
