/** Things in courtyards. */
import { bow, edged, flower, heart, star } from '../../art/motifs';
import { disc, each, path } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { block, gleam, knob, lit, outlined, type Plaything, seat } from './plaything';

/**
 * Draws a seesaw as two separate playthings, a plank with two seats and the foot below it, so that
 * the plank can tip while the foot stays still.
 */
const { gold } = tones;
/**
 * The plank runs from -145 to 145. Its cushions, 74 wide and centred at 102 on either side, end at
 * 139.
 */
const LENGTH = 290;
/**
 * Adds a node name to an ordinary seat. The height of -21 lies just above the plank, whose upper
 * edge is at -20, and x has to match the cushion drawn in the look.
 */
const seatOf = (node: string, x: number) => ({ ...seat(x, -21, 90), node });

/** Only its plank. The foot of the plank is the hinge around which it tips. */
export const seesaw: Plaything = {
  width: LENGTH,
  height: 66,
  places: { left: seatOf('guadian1', -102), right: seatOf('guadian2', 102) },
  looks: [
    ({ cloth, trim, wood }) =>
      each(
        [-1, 1],
        (side) =>
          outlined(`M${side * 62},-16 V-50 M${side * 50},-50 H${side * 74}`, gold, 11, 7) +
          knob(side * 50, -50, 6, trim) +
          knob(side * 74, -50, 6, trim),
      ) +
      block(0, -20, LENGTH, 20, 10, lit(wood)) +
      gleam(-132, -16, 190, 4) +
      each([-102, 102], (x) => block(x, -28, 74, 15, 7, lit(cloth)) + heart(x, -20, 12, { fill: '#fff' })) +
      star(0, -10, 20, { fill: trim.main, ...edged(trim, 6) }),
  ],
};

/** It is under the plank. */
export const seesawFoot: Plaything = {
  width: 120,
  height: 62,
  looks: [
    ({ cloth, trim }) =>
      path('M-52,0 C-44,-26 -22,-56 0,-58 C22,-56 44,-26 52,0Z', lit(cloth)) +
      disc(0, -24, 15, lit(trim)) +
      flower(0, -24, 26) +
      each([-36, 36], (x) => heart(x, -10, 12, { fill: '#fff', opacity: 0.9 })) +
      bow(0, -52, 30, trim),
  ],
};
