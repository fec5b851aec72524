/** Two golden wings around a stone. */
import { stuff } from '../../sewing/materials';
import { onBelt, ornament, out } from '../../sewing/ornament';
import { ball, gem } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { type Axes, cross, v } from '../../shape/vectors';

const feather = (side: 1 | -1, i: number) => {
  const along = v(side, 0.75 - i * 0.42, 0.05).normalize();
  const axes: Axes = [along, cross(out, along), out];
  const length = 0.038 - i * 0.006;
  const place = onBelt(0, 0.002 - i * 0.004, 0.002 * i).addScaledVector(along, length + 0.008);
  return ball(place, v(length, 0.0085, 0.0036), { picture: stuff.on('gold'), axes, rows: 6 });
};

export default ornament(() => ({
  gold: Shape.join(...([1, -1] as const).flatMap((side) => [0, 1, 2, 3].map((i) => feather(side, i)))),
  gem: gem(onBelt(0, 0, 0.008), out, 0.0185, { picture: stuff.on('gem'), tall: 1.25 }),
}));
