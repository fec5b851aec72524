/** The magnifying glass shows on the paper where the key is, and the key opens the box. */
import { palaceHall } from '../kingdoms';
import { find, puzzle, work } from '../recipes';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '看不见的字',
    task: '用放大镜照照白纸，打开宝箱吧！',
    icon: 'scroll',
    theme: 'moon',
    backdrop: palaceHall,
    ground: 440,
  },
  {
    cupboard: thing('cupboard', [110, 600], { size: 1.15, theme: 'berry' }),
    magnifier: thing('magnifier', inside('cupboard', 'lower'), { size: 1.1 }),
    scroll: thing('secretScroll', [375, 620], { size: 1.4 }),
    key: thing('oldKey', [375, 740], { size: 1.2 }),
    box: thing('chest', [160, 820], { size: 1.3, theme: 'sea' }),
  },
  find('cupboard', 'magnifier'),
  work('magnifier', 'scroll', 'key'),
  work('key', 'box'),
);
