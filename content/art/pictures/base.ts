/** Pictures that code uses for surfaces and effects everywhere. */
import { clouds } from '../clouds';
import type { Picture } from '../picture';
import { box } from '../svg';

/** A picture in one colour. */
export const plain = (path: string, color: string, opacity: number): Picture => ({
  path,
  width: 16,
  height: 16,
  draw: () => box(0, 0, 16, 16, 0, { fill: color, opacity }),
});

export default [
  plain('res/singleColor.png', '#fff', 1),
  // This colour has no red, because painting starts with this picture, and red is what gets painted.
  plain('res/alpha_mask.png', '#001452', 0.62),
  {
    path: 'res/texture/sf_noise_clouds_01.png',
    width: 256,
    height: 256,
    in3D: true,
    draw: () => clouds(256),
  },
] satisfies Picture[];
