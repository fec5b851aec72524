/** A soft scarf with a knot. */
import { neckCloth, necklace } from '../../sewing/neck';
import { ball, ribbon, tube } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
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
  const end = (x: number, length: number, i: number) =>
    ribbon(
      [
        knot,
        v(x, 1.15, 0.068 + i * 0.004),
        v(x * 1.3, 1.15 - length * 0.5, 0.078 + i * 0.004),
        v(x * 1.4, 1.15 - length, 0.078 + i * 0.004),
      ],
      v(0, 0, 1),
      () => 0.028,
      { rows: 8, picture: neckCloth.on(i ? 'first' : 'second') },
    );
  return {
    cloth: Shape.join(
      tube(ring, 0.0175, { isClosed: true, rings: 27, sides: 9, picture: neckCloth.on('first') }),
      ball(knot, v(0.014, 0.016, 0.012), { picture: neckCloth.on('first') }),
      end(0.034, 0.1, 0),
      end(0.012, 0.075, 1),
    ),
  };
});
