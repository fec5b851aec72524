/** An open book of spells with a ribbon. */
import { plate, star } from '../../sewing/metal';
import { FACE, propCloth, staff } from '../../sewing/props';
import { sheet } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { along, sum, v } from '../../shape/vectors';

export default staff((top) => {
  const page = (off: number, size: number) => (u: number, down: number) => {
    const x = (u - 0.5) * 0.11 * size;
    return along(
      top,
      FACE,
      x,
      (0.5 - down) * 0.078 * size + 0.006,
      0.012 * Math.cos(u * Math.PI * 2) - 0.3 * Math.abs(x) + off,
    );
  };
  const both = (off: number, size: number, name: 'second' | 'third') =>
    Shape.join(
      sheet(page(off, size), { columns: 10, rows: 2, picture: propCloth.on(name) }),
      sheet((u, down) => page(off - 0.003, size)(1 - u, down), {
        columns: 10,
        rows: 2,
        picture: propCloth.on(name),
        line: 0,
      }),
    );
  return {
    cloth: Shape.join(both(0, 1.1, 'third'), both(0.006, 1, 'second')),
    gold: plate(star(), sum(top, v(0, -0.03, 0.058)), FACE, 0.017, 0.005, propCloth.on('gold')),
  };
});
