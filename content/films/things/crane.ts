/** Birds that are folded from paper. */
import type { ToneName } from '../../kit/theme/color';
import { ROOT } from '../../models/doll/bones';
import { TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { build, flyingRing, type Paint, RING, type Thing } from '../language/things';
import { fold } from './forms';

/**
 * Both wings hinge at height 0.03, level with the upper edge of the body. craneFlaps repeats this
 * place in its poses, so the two must change together.
 */
const bones = {
  bird: ROOT,
  left: { place: v(0, 0.03, 0), parent: 'bird' },
  right: { place: v(0, 0.03, 0), parent: 'bird' },
};

/** It flies to the left of the screen. */
function craneShapes(ramps: Paint) {
  // The light is one number for the whole triangle, so neighbouring folds differ in shade and the
  // creases show.
  const paper = (bone: keyof typeof bones, light: number, ...places: Parameters<typeof fold>) =>
    ramps
      .paint('white', fold(...places), () => light)
      .bold(2)
      .on(bone);
  // Two triangles share the edge from (0.04, 0.03, 0) to the wing tip. The sign of the side sends
  // the tip to z = 0.3 or -0.3 and also picks the bone and the shades.
  const wing = (side: 1 | -1) => {
    const bone = side > 0 ? 'left' : 'right';
    return [
      paper(bone, side > 0 ? 0.75 : 0.5, v(-0.13, 0.03, 0), v(0.04, 0.03, 0), v(0.02, 0.16, side * 0.3)),
      paper(bone, side > 0 ? 0.5 : 0.32, v(0.04, 0.03, 0), v(0.14, 0.02, 0), v(0.02, 0.16, side * 0.3)),
    ];
  };
  return [
    paper('bird', 0.62, v(-0.15, 0.03, 0), v(0, -0.1, 0.035), v(0.15, 0.03, 0)),
    paper('bird', 0.42, v(-0.15, 0.03, 0), v(0, -0.1, -0.035), v(0.15, 0.03, 0)),
    paper('bird', 0.68, v(-0.08, -0.02, 0.01), v(-0.15, 0.03, 0), v(-0.26, 0.2, 0)),
    paper('bird', 0.3, v(-0.26, 0.2, 0), v(-0.35, 0.14, 0), v(-0.24, 0.165, 0)),
    paper('bird', 0.58, v(0.08, -0.02, 0.01), v(0.15, 0.03, 0), v(0.34, 0.17, 0)),
    ...wing(1),
    ...wing(-1),
  ];
}
export const crane = (tone: ToneName): Thing => build(tone, { height: 0.35, floats: true, bones }, craneShapes);
/**
 * The wings lie on opposite sides of z = 0, so opposite turns move both tips up and down together.
 * The sine is equal at t = 0 and t = 1, which lets the flapping repeat without a jump.
 */
export const craneFlaps = motion(0.8, (t) => ({
  'bird/left': { place: [0, 0.03, 0], turn: [28 * Math.sin(t * TURN), 0, 0] },
  'bird/right': { place: [0, 0.03, 0], turn: [-28 * Math.sin(t * TURN), 0, 0] },
}));
export const craneRing = (tone: ToneName): Thing =>
  build(tone, RING, (ramps) => flyingRing(12, () => craneShapes(ramps)));
