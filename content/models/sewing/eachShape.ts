import type { Shape } from '../shape/Shape';
import type { Shapes } from './design';

/** Changes each shape of a design. */
export const eachShape = (shapes: Shapes, change: (shape: Shape) => Shape): Shapes =>
  Object.fromEntries(Object.entries(shapes).map(([surface, shape]) => [surface, change(shape)]));
