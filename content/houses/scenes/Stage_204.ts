/** The whale in the tub needs as many buckets of water as there are drops on the board. */
import { beach } from '../places';
import { count, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '小鲸鱼喷水啦',
    task: '几滴水就倒几桶，再点点小鲸鱼！',
    theme: 'sun',
    backdrop: beach,
    ground: 420,
  },
  {
    drops: thing('threeDrops', [278, 320], { theme: 'sea', size: 1.3 }),
    whale: thing('whaleTub', [278, 640], { theme: 'sun', size: 1.5 }),
    parasol: thing('parasol', [470, 530], { size: 1.3 }),
    crab: thing('mermaidCrab', [110, 820], { size: 0.9 }),
    bucket: thing('bucket', [340, 860], { size: 1.7 }),
  },
  count('whale', 'bucket', 3),
);
