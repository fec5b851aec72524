/** Bracelets in three colours, and a ring with a stone. */
import { HAND, inHand } from '../../doll/bones';
import { aroundArm, BACK, forHands } from '../../sewing/hands';
import { stuff } from '../../sewing/materials';
import { beads, circle, wire } from '../../sewing/metal';
import { gem } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { axesOf } from '../../shape/vectors';

export default forHands(() => {
  const finger = inHand(0.047, 0.006, 0.0008);
  return {
    gold: Shape.join(
      wire(aroundArm(0.292, 0.0045), 0.0028, stuff.on('gold'), true),
      wire(aroundArm(0.302, 0.0045), 0.0028, stuff.on('gold'), true),
      wire(circle(finger, axesOf(HAND[0]), 0.0064, 12), 0.0012, stuff.on('gold'), true),
    ),
    gem: Shape.join(
      beads(aroundArm(0.282, 0.005, 14), 0.0045, stuff.on('bead')),
      gem(finger.clone().addScaledVector(BACK, 0.008), BACK, 0.0058, { picture: stuff.on('gemLight') }),
    ),
  };
}, 2200);
