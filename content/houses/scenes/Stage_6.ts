/** Somebody has started a snowman and forgotten the rest. */
import { snow } from '../places';
import { assemble, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '雪人变变变',
    task: '鼻子帽子围巾扣子，一样不能少！',
    theme: 'berry',
    backdrop: snow,
    ground: 400,
  },
  {
    penguin: thing('penguin', [90, 560], { size: 1.1 }),
    snowman: thing('snowBody', [285, 660], { size: 1.35 }),
    bear: thing('coldPolarBear', [485, 560], { size: 1.1 }),
    hat: thing('topHat', [80, 750], { size: 1.6 }),
    scarf: thing('scarf', [210, 830], { size: 1.6 }),
    buttons: thing('snowButtons', [350, 830]),
    carrot: thing('carrot', [470, 780], { size: 0.9 }),
  },
  assemble('snowman', { carrot: 'nose', hat: 'onHead', scarf: 'neck', buttons: 'belly' }),
);
