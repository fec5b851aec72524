/** A chain of stars from the wrist to a ring. */
import { HAND, inHand } from '../../doll/bones';
import { aroundArm, BACK, forHands, onBack } from '../../sewing/hands';
import { stuff } from '../../sewing/materials';
import { circle, plate, star, wire } from '../../sewing/metal';
import { Shape } from '../../shape/Shape';
import { axesOf } from '../../shape/vectors';

export default forHands(() => {
  const finger = inHand(0.05, 0.006, 0.0008);
  const gold = stuff.on('gold');
  return {
    gold: Shape.join(
      wire(aroundArm(0.296, 0.0045), 0.0022, gold, true),
      wire([onBack(0.298, 0.017), onBack(0.32, 0.0155), finger.clone().addScaledVector(BACK, 0.0065)], 0.0011, gold),
      wire(circle(finger, axesOf(HAND[0]), 0.0064, 12), 0.0011, gold, true),
      plate(star(), onBack(0.296, 0.02), axesOf(BACK), 0.0135, 0.0034, gold),
    ),
    gem: Shape.join(
      plate(star(4, 0.36), onBack(0.328, 0.0165), axesOf(BACK), 0.0095, 0.0028, stuff.on('bead')),
      plate(
        star(4, 0.36),
        finger.clone().addScaledVector(BACK, 0.0085),
        axesOf(BACK),
        0.0072,
        0.0024,
        stuff.on('beadLight'),
      ),
    ),
  };
}, 1700);
