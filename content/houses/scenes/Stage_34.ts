/** Tea things and writing things are mixed up. */
import { palaceHall } from '../kingdoms';
import { puzzle, sort } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '书桌与茶桌',
    task: '吃喝用的放茶桌，读写用的放书桌！',
    icon: 'teapot',
    theme: 'peach',
    backdrop: palaceHall,
    ground: 400,
  },
  {
    tea: thing('teaBoard', [140, 570], { size: 1.06 }),
    desk: thing('writingBoard', [415, 570], { size: 1.06 }),
    scroll: thing('scroll', [80, 700], { size: 1.15 }),
    teapot: thing('teapot', [220, 710], { theme: 'sea' }),
    brush: thing('inkBrush', [350, 720], { size: 0.9 }),
    moonCake: thing('moonCake', [480, 700], { size: 1.15 }),
    book: thing('blueBook', [150, 830], { size: 1.15 }),
    cup: thing('tea', [400, 830], { size: 1.15 }),
  },
  sort({ tea: ['teapot', 'moonCake', 'cup'], desk: ['brush', 'scroll', 'book'] }),
);
