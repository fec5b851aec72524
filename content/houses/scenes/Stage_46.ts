/** Somebody snores under the beach things. */
import { beach } from '../places';
import { puzzle, uncover } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '会打呼噜的沙子',
    task: '收好东西，再点点打呼噜的沙堆！',
    theme: 'sea',
    backdrop: beach,
    ground: 390,
  },
  {
    parasol: thing('parasol', [460, 500], { size: 1.2, theme: 'berry' }),
    bag: thing('beachBag', [190, 530], { size: 1.15, theme: 'candy' }),
    sand: thing('snoringSand', [290, 810], { size: 1.35 }),
    bucket: thing('bucket', [180, 815], { size: 1.3 }),
    shell: thing('seaShell', [385, 820], { size: 1.4 }),
    ball: thing('ball', [285, 830], { size: 1.9, theme: 'berry' }),
  },
  uncover('sand', { bucket: 'bag', shell: 'bag', ball: 'bag' }),
);
