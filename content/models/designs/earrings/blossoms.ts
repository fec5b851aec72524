/** Hanging flowers. */
import { below, earrings, hook } from '../../sewing/ears';
import { stuff } from '../../sewing/materials';
import { flower } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

export default earrings(() => {
  const look = { picture: stuff.on('felt'), heart: stuff.on('gold') };
  return {
    gold: hook(0.05),
    cloth: Shape.join(
      flower(below(0.008), v(0.6, 0, 1), 0.014, look),
      flower(below(0.036), v(0.6, 0, 1), 0.0115, { ...look, picture: stuff.on('feltLight') }),
      flower(below(0.058), v(0.6, 0, 1), 0.009, look),
    ),
  };
});
