/** The cakes are gone, and crumbs lead behind the fan. */
import { palaceHall } from '../kingdoms';
import { puzzle, uncover } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '桂花糕不见了',
    task: '搬开花瓶和扇子，点点小馋鬼！',
    theme: 'berry',
    backdrop: palaceHall,
    ground: 430,
  },
  {
    table: thing('lowTable', [135, 530], { size: 1.15 }),
    stand: thing('fanStand', [420, 520], { size: 1.2 }),
    cake: thing('cake', [85, 720], { look: 1, size: 1.2 }),
    thief: thing('crumbMouse', [320, 815], { size: 1.1 }),
    vase: thing('tallVase', [250, 838], { size: 1.15 }),
    fan: thing('largeFan', [350, 850], { size: 1.3 }),
  },
  uncover('thief', { vase: 'table', fan: 'stand' }),
);
