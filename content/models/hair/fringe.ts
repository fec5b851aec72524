/** Fringes, drawn as seen from the front in head heights. */
import { Shape } from '../shape/Shape';
import { before, lock } from './lock';

interface FringeLock {
  readonly way: readonly (readonly [x: number, y: number])[];
  readonly width: number;
  /** Head heights off the skin. */
  readonly off: number;
  readonly tip?: number;
}

const curtain: readonly FringeLock[] = [
  { way: [[0.08, 0.985], [-0.04, 0.92], [-0.2, 0.78], [-0.335, 0.62], [-0.425, 0.45], [-0.445, 0.27]], width: 0.05, off: 0.04, tip: 3 },
  { way: [[0.1, 0.985], [0.18, 0.91], [0.285, 0.77], [0.375, 0.62], [0.43, 0.46], [0.445, 0.29]], width: 0.046, off: 0.04, tip: 3 },
  { way: [[0.09, 0.985], [0.01, 0.9], [-0.12, 0.76], [-0.25, 0.65], [-0.36, 0.565]], width: 0.04, off: 0.03 },
  { way: [[0.09, 0.985], [0.045, 0.89], [-0.035, 0.765], [-0.135, 0.675], [-0.245, 0.615]], width: 0.038, off: 0.038 },
  { way: [[0.095, 0.985], [0.09, 0.88], [0.045, 0.765], [-0.025, 0.68], [-0.115, 0.625]], width: 0.03, off: 0.046 },
  { way: [[0.1, 0.985], [0.15, 0.89], [0.225, 0.77], [0.3, 0.665], [0.375, 0.585]], width: 0.038, off: 0.03 },
  { way: [[0.1, 0.985], [0.125, 0.885], [0.165, 0.775], [0.22, 0.69], [0.285, 0.625]], width: 0.026, off: 0.04 },
  { way: [[0.07, 0.985], [-0.05, 0.9], [-0.21, 0.74], [-0.33, 0.575], [-0.4, 0.41]], width: 0.0075, off: 0.062, tip: 2 },
  { way: [[0.08, 0.985], [0, 0.9], [-0.14, 0.745], [-0.27, 0.63], [-0.395, 0.53]], width: 0.0065, off: 0.062, tip: 2 },
  { way: [[0.11, 0.985], [0.2, 0.9], [0.315, 0.74], [0.395, 0.57], [0.425, 0.41]], width: 0.0075, off: 0.062, tip: 2 },
  { way: [[0.1, 0.985], [0.14, 0.88], [0.2, 0.765], [0.265, 0.67], [0.335, 0.6]], width: 0.006, off: 0.055, tip: 2 },
];

const fringes = { curtain };
export type FringeName = keyof typeof fringes;

export function fringe(name: FringeName): Shape {
  return Shape.join(
    ...fringes[name].map(({ way, width, off, tip = 2.4 }, index) => {
      const last = way.length - 1;
      const points = way.map(([x, y], i) =>
        before(x, y, off + 0.055 * Math.sin(Math.PI * Math.min(1, 0.25 + (i / last) * 0.75))),
      );
      return lock(points, { width, thickness: width * 0.4, rings: 14, isDark: index % 2 === 1, tip });
    }),
  );
}
