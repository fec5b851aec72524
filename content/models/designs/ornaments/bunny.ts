/** A rabbit's face. */
import { stuff } from '../../sewing/materials';
import { onBelt, ornament, out } from '../../sewing/ornament';
import { ball, type PictureMap } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { type Axes, cross, v } from '../../shape/vectors';

const ear = (side: 1 | -1, far: number, size: number, picture: PictureMap) => {
  const up = v(side * 0.28, 1, 0).normalize();
  const axes: Axes = [cross(up, out), up, out];
  return ball(onBelt(side * 0.02, 0.052, far), v(0.011 * size, 0.03 * size, 0.006), { picture, axes });
};

export default ornament(
  () => ({
    cloth: Shape.join(
      ball(onBelt(0, 0, 0.004), v(0.04, 0.032, 0.016), { picture: stuff.on('feltLight'), columns: 18, rows: 12 }),
      ear(1, 0, 1, stuff.on('feltLight')),
      ear(-1, 0, 1, stuff.on('feltLight')),
      ear(1, 0.005, 0.66, stuff.on('felt')),
      ear(-1, 0.005, 0.66, stuff.on('felt')),
      ...[-0.015, 0.015].map((x) => ball(onBelt(x, 0.004, 0.019), 0.0042, { picture: stuff.on('feltDeep') })),
      ...[-0.025, 0.025].map((x) =>
        ball(onBelt(x, -0.008, 0.015), v(0.006, 0.004, 0.003), { picture: stuff.on('felt') }),
      ),
      ball(onBelt(0, -0.005, 0.021), v(0.0034, 0.0026, 0.0026), { picture: stuff.on('felt') }),
    ),
  }),
  1700,
);
