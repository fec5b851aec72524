/** A lotus opens from the outer petals to the inner ones. */
import { pond } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

/**
 * Stacks three rings of petals on one pad in a fixed order. From left to right they lie as small,
 * middle, large, at x 120, 230 and 380, which is exactly the reverse of the answer. The frog and
 * the leaf are just scenery.
 */
export default puzzle(
  {
    name: '莲花开了',
    task: '花瓣从大到小叠，莲花就开啦！',
    theme: 'candy',
    backdrop: pond,
    ground: 420,
  },
  {
    pad: thing('lotusPad', [278, 610], { size: 1.5 }),
    frog: thing('frog', [90, 560], { size: 1.2 }),
    leaf: thing('lotusLeaf', [490, 540]),
    small: thing('smallPetals', [120, 780], { size: 1.3 }),
    large: thing('largePetals', [380, 760], { size: 1.4 }),
    middle: thing('middlePetals', [230, 880], { size: 1.35 }),
  },
  order('pad', ['large', 'middle', 'small']),
);
