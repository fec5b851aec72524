/** A butterfly at rest. */
import { stuff } from '../../sewing/materials';
import { wire } from '../../sewing/metal';
import { onBosom, ornament } from '../../sewing/ornament';
import { ball, type PictureMap } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { type Axes, cross, v } from '../../shape/vectors';

const wing = (side: 1 | -1, up: number, size: number, picture: PictureMap) => {
  const along = v(side, up * 1.1, 0.45).normalize();
  const flat = cross(along, v(0, 1, 0)).normalize();
  const axes: Axes = [along, cross(flat, along), flat];
  const place = onBosom(0, up * 0.016, 0.006).addScaledVector(along, size);
  return ball(place, v(size, size * 0.72, 0.0026), { picture, axes, columns: 12 });
};

export default ornament(
  () => ({
    gem: Shape.join(
      ...([1, -1] as const).flatMap((side) => [
        wing(side, 0.55, 0.03, stuff.on('bead')),
        wing(side, -0.6, 0.021, stuff.on('beadLight')),
      ]),
    ),
    gold: Shape.join(
      ball(onBosom(0, 0, 0.008), v(0.0048, 0.021, 0.0048), { picture: stuff.on('gold') }),
      ...[1, -1].map((side) =>
        wire(
          [onBosom(0, 0.019, 0.008), onBosom(side * 0.008, 0.034, 0.012), onBosom(side * 0.015, 0.042, 0.012)],
          0.0012,
          stuff.on('gold'),
        ),
      ),
    ),
  }),
  1700,
);
