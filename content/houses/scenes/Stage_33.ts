/** A vase is broken into three pieces. The fish painted on it shows how they fit. */
import { palaceHall } from '../kingdoms';
import { assemble, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '花瓶碎碎案',
    task: '把碎花瓶上的小鱼拼回来吧！',
    icon: 'kitten',
    theme: 'sun',
    backdrop: palaceHall,
    ground: 420,
  },
  {
    kitten: thing('kitten', [90, 560], { size: 1.3 }),
    vase: thing('brokenVase', [300, 640], { size: 1.25 }),
    ball: thing('ball', [500, 560], { theme: 'sea' }),
    right: thing('shardRight', [100, 830], { size: 1.25 }),
    neck: thing('shardNeck', [270, 800], { size: 1.25 }),
    left: thing('shardLeft', [440, 830], { size: 1.25 }),
  },
  assemble('vase', { left: 'left', right: 'right', neck: 'neck' }),
);
