/** Two bells under a little bow. */
import { stuff } from '../../sewing/materials';
import { onBosom, ornament, out } from '../../sewing/ornament';
import { ball, bow } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const bell = (x: number) =>
  Shape.join(
    ball(onBosom(x, -0.012, 0.008), 0.017, { picture: stuff.on('gold'), columns: 14, rows: 10 }),
    ball(onBosom(x, -0.014, 0.008), v(0.0182, 0.003, 0.0182), { picture: stuff.on('gold'), columns: 14, rows: 4 }),
  );

export default ornament(
  () => ({
    satin: Shape.join(
      bow(onBosom(0, 0.024, 0.006), out, 0.046, { tails: 0.5, picture: stuff.on('silk') }),
      ...[-0.019, 0.019].map((x) => ball(onBosom(x, -0.02, 0.024), 0.004, { picture: stuff.on('beadDeep') })),
    ),
    gold: Shape.join(bell(-0.019), bell(0.019)),
  }),
  1700,
);
