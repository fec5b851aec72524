/** A crystal held by golden arms. */
import { stuff } from '../../sewing/materials';
import { wire } from '../../sewing/metal';
import { staff } from '../../sewing/props';
import { gem } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

export default staff((top) => {
  const foot = v(0, 0, 0.21);
  const claws = [0, 1, 2, 3].map((i) => {
    const x = Math.sin((i / 4) * TURN + 0.8);
    const y = Math.cos((i / 4) * TURN + 0.8);
    return wire(
      [
        foot,
        sum(top, v(x * 0.034, y * 0.034, -0.016)),
        sum(top, v(x * 0.036, y * 0.036, 0.016)),
        sum(top, v(x * 0.018, y * 0.018, 0.05)),
      ],
      0.0034,
      stuff.on('gold'),
    );
  });
  const stone = { picture: stuff.on('gem'), depth: 1.9, sides: 7 };
  return {
    gold: Shape.join(...claws),
    gem: Shape.join(
      gem(sum(top, v(0, 0, 0.006)), v(0, 0, 1), 0.028, stone),
      gem(sum(top, v(0, 0, 0.006)), v(0, 0, -1), 0.028, { ...stone, depth: 1.2, picture: stuff.on('gemLight') }),
    ),
  };
});
