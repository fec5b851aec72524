/** White cuffs with large bows. */
import { ribbonRing } from '../../sewing/bands';
import { aroundArm, BACK, forHands, onBack } from '../../sewing/hands';
import { stuff } from '../../sewing/materials';
import { ball, bow } from '../../shape/forms';
import { Shape } from '../../shape/Shape';

export default forHands(
  () => ({
    cloth: Shape.join(
      ribbonRing(aroundArm(0.292, 0.0036, 20), 0.026, stuff.on('silkLight')),
      bow(onBack(0.29, 0.02), BACK, 0.034, { tails: 1.1, picture: stuff.on('silk') }),
      ball(onBack(0.29, 0.027), 0.0052, { picture: stuff.on('gold') }),
    ),
  }),
  1500,
);
