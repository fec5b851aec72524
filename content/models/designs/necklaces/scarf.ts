/** A soft scarf with a knot. */
import { onBust } from '../../doll/figure';
import { neckCloth, necklace } from '../../sewing/neck';
import { ball, ribbon, tube } from '../../shape/forms';
import { degrees, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

export default necklace(() => {
  const ring = Array.from({ length: 18 }, (_, i) => {
    const angle = (i / 18) * TURN;
    return v(
      Math.sin(angle) * 0.047,
      1.214 + 0.006 * Math.cos(angle * 2) - 0.008 * Math.cos(angle),
      Math.cos(angle) * 0.046 - 0.008,
    );
  });
  const knot = v(0.018, 1.196, 0.044);
  /** Over the collar or cape that she may wear, and beside its bow. */
  const end = (aside: number, length: number, i: number) => {
    const over = (up: number) => onBust(degrees(aside), degrees(up), 0.033 + i * 0.004);
    const chest = over(12);
    return ribbon([knot, over(40), chest, chest.clone().add(v(0.002, -length, 0))], v(0, 0, 1), () => 0.028, {
      rows: 10,
      picture: neckCloth.on(i ? 'first' : 'second'),
    });
  };
  return {
    cloth: Shape.join(
      tube(ring, 0.0175, { isClosed: true, rings: 27, sides: 9, picture: neckCloth.on('first') }),
      ball(knot, v(0.014, 0.016, 0.012), { picture: neckCloth.on('first') }),
      end(34, 0.07, 0),
      end(20, 0.045, 1),
    ),
  };
});
