/** The class has buried a box. The puppy can dig up the key, but wants its bone first. */
import { forest } from '../places';
import { puzzle, work } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '时光宝箱',
    task: '宝箱的钥匙在谁那里呢？',
    theme: 'meadow',
    backdrop: forest,
    ground: 420,
  },
  {
    apple: thing('apple', [80, 890], { size: 1.6 }),
    hedgehog: thing('hedgehogWantsApple', [105, 740], { size: 1.35 }),
    bone: thing('bone', [225, 790], { size: 1.5 }),
    puppy: thing('puppyWantsBone', [450, 630], { size: 1.35 }),
    key: thing('oldKey', [325, 650], { size: 1.5 }),
    box: thing('chest', [390, 870], { size: 1.6, theme: 'candy' }),
  },
  work('apple', 'hedgehog', 'bone'),
  work('bone', 'puppy', 'key'),
  work('key', 'box'),
);
