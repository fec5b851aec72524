/** Pictures that code uses for surfaces and effects everywhere. */
import type { Picture } from '../picture';
import { box, effect } from '../svg';

const plain = (path: string, colour: string, opacity: number): Picture => ({
  path,
  width: 16,
  height: 16,
  draw: () => box(0, 0, 16, 16, 0, { fill: colour, opacity }),
});

/** Clouds that fit together at the edges; models dissolve along them. */
const noise = (id: string) =>
  `<filter id="${id}" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">` +
  '<feTurbulence type="fractalNoise" baseFrequency="0.03125" numOctaves="4" seed="7" stitchTiles="stitch"/>' +
  '<feColorMatrix values="2.4 0 0 0 -0.7  2.4 0 0 0 -0.7  2.4 0 0 0 -0.7  0 0 0 0 1"/></filter>';

export default [
  plain('res/singleColor.png', '#fff', 1),
  // Without red: painting begins with this picture, and red is what is painted.
  plain('res/alpha_mask.png', '#001452', 0.62),
  {
    path: 'res/texture/sf_noise_clouds_01.png',
    width: 256,
    height: 256,
    in3D: true,
    draw: () => box(0, 0, 256, 256, 0, { fill: '#fff', filter: effect('clouds', noise) }),
  },
] satisfies Picture[];
