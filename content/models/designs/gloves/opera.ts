/** Satin gloves over the elbow, with a bow at the top. */
import { aroundArm, BACK, forHands, glove, onBack } from '../../sewing/hands';
import { stuff } from '../../sewing/materials';
import { bow, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';

export default forHands(
  async () => ({
    cloth: Shape.join(
      await glove(0.128, stuff.on('silk')),
      tube(aroundArm(0.13, 0.0045), 0.0034, { isClosed: true, rings: 21, sides: 5, picture: stuff.on('silkDeep') }),
      bow(onBack(0.13, 0.028), BACK, 0.02, { tails: 0.5, picture: stuff.on('silkDeep') }),
    ),
  }),
  2500,
);
