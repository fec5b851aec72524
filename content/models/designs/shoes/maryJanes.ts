/** Strap shoes over white socks with a frill. */
import { bodyWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, soft } from '../../sewing/materials';
import { aroundLeg, onFoot, sock, sole, upper } from '../../sewing/shoes';
import { ball, sheet, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { towards, v } from '../../shape/vectors';

/**
 * Joins a sock with a frill, a shoe, a strap and a button into one left foot, then doubles it. The
 * offsets from the foot set what lies on top: shoe 0.0058, strap 0.0068, button 0.0105.
 */
const cloth = new Swatches({ shoe: solid, sole: solid, sock: solid, button: solid });

export default {
  triangles: 2500,
  shapes: async () => {
    // The height equals the sock's top, so the frill grows from its edge.
    const ring = aroundLeg(0.142, 0.004, 24);
    // Needs as many columns as the ring has points. At u = 1 the remainder turns 24 back into 0,
    // which closes the seam. At the lower edge even points stand out 0.011 and odd ones 0.014, and
    // an even count keeps that wave unbroken. The clone keeps the shared ring unchanged, since the
    // vector is altered in place.
    const frill = (side: number) => (u: number, down: number) => {
      const i = Math.round(u * 24) % 24;
      const out = towards(v(0.0445, 0.142, -0.008), ring[i]!);
      return ring[i]!.clone()
        .addScaledVector(out, 0.011 * down + (i % 2 ? 0.003 : 0) * down - side * 0.001)
        .add(v(0, -0.016 * down, 0));
    };
    const shoe = cloth.on('shoe');
    // From one edge of the shoe to the other.
    const over = [0.0245, 0.032, 0.0465, 0.061, 0.0675].map((x) => onFoot(x, 0.016, 0.0068));
    // The end points dip to 0.027 and lie a little inside the outermost points of the arch, which
    // tucks the strap's ends in at the shoe's sides.
    const strap = [v(0.027, 0.027, 0.016), ...over, v(0.066, 0.027, 0.016)];
    const left = Shape.join(
      await sock(0.142, { picture: cloth.on('sock') }),
      sheet(frill(0), { columns: 24, rows: 3, picture: cloth.on('sock') }),
      sheet(frill(1), { columns: 24, rows: 3, picture: cloth.on('sock'), isTurned: true, line: 0 }),
      await upper({ picture: shoe, off: 0.0058, toes: 0.041 }),
      await sole({ picture: cloth.on('sole'), heel: 0.018 }),
      tube(strap, 0.0036, { rings: 14, picture: shoe }),
      ball(onFoot(0.063, 0.017, 0.0105), 0.0044, { picture: cloth.on('button'), columns: 7, rows: 5 }),
    );
    return { cloth: left.withTwin().lead(bodyWeights) };
  },
  picture: ({ deep, accent }) =>
    cloth.draw({ shoe: lacquer(deep), sole: soft('#7a4a64'), sock: soft('#ffffff'), button: lacquer(accent) }, 128),
} satisfies Design;
