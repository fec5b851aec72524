/** Splinters of ice that float behind the doll. */
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { ice } from '../../sewing/materials';
import { beating, bothWings, wingBones } from '../../sewing/wings';
import { degrees } from '../../shape/numbers';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { cross, v } from '../../shape/vectors';

/**
 * Builds a fan of six slim crystals for one side, which bothWings turns into the pair. Colour
 * travels by swatch name: a splinter is laid on the swatch it names, and the picture paints that
 * swatch with ice in one of the design's colours. The three names must therefore agree here, in
 * the splinters and in the picture.
 */
const cloth = new Swatches({ first: solid, second: solid, third: solid });

/** A splinter has six sides and is pointed at both ends. */
function splinter(
  turn: number,
  near: number,
  length: number,
  width: number,
  name: 'first' | 'second' | 'third',
): Shape {
  // A turn of 0 points up and 90 points sideways, with a constant lean backwards. Sine and cosine
  // are never both 0, so the cross product with the z axis cannot vanish.
  const way = v(Math.sin(degrees(turn)), Math.cos(degrees(turn)), -0.25).normalize();
  const side = cross(way, v(0, 0, 1)).normalize();
  const front = cross(side, way);
  const root = v(0.03, 1.06, -0.11).addScaledVector(way, near);
  // The width is a radius: 0.034 at size 1 reaches 0.034 sideways but only 0.017 to the front.
  const ring = (at: number, size: number) =>
    ringOf(6, (angle) =>
      root
        .clone()
        .addScaledVector(way, at * length)
        .addScaledVector(side, Math.cos(angle) * width * size)
        .addScaledVector(front, Math.sin(angle) * width * size * 0.5),
    );
  const low = ring(0.3, 0.8);
  const high = ring(0.68, 1);
  const tip = root.clone().addScaledVector(way, length);
  const shape = new Shape();
  for (let i = 0; i < 6; i++) {
    // Wraps 5 + 1 to 0, which closes the ring.
    const next = (i + 1) % 6;
    shape.face([low[i]!, low[next]!, root]);
    shape.face([high[i]!, high[next]!, low[next]!, low[i]!]);
    shape.face([tip, high[next]!, high[i]!]);
  }
  return shape.of(cloth.on(name));
}

export default {
  bones: wingBones,
  animator: beating(4, 5),
  shapes: () => ({
    glass: bothWings(
      Shape.join(
        splinter(40, 0.09, 0.34, 0.034, 'first'),
        splinter(62, 0.1, 0.27, 0.03, 'second'),
        splinter(84, 0.11, 0.21, 0.026, 'first'),
        splinter(108, 0.1, 0.17, 0.023, 'third'),
        splinter(132, 0.09, 0.14, 0.02, 'second'),
        splinter(24, 0.12, 0.2, 0.02, 'third'),
      ),
    ),
  }),
  picture: ({ light, main, under }) =>
    cloth.drawLayer({ first: ice(main), second: ice(light), third: ice(under) }, 128),
} satisfies Design;
