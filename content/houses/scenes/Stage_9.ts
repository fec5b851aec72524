/** A kitten sleeps under things that belong elsewhere. */
import { puzzle, uncover } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

/**
 * The hat, cake and teddy lie close around the kitten at (285, 800), and each has a place of its
 * own. Moved further away, they would no longer hide it.
 */
export default puzzle(
  {
    name: '小猫躲猫猫',
    task: '收好东西，点点小猫：找到你啦！',
    theme: 'moon',
    backdrop: room('moon', 'flowers'),
    ground: 520,
  },
  {
    hooks: thing('coatRack', [278, 230]),
    table: thing('table', [430, 620], { size: 1.2 }),
    bed: thing('bed', [150, 630], { size: 1.2 }),
    kitten: thing('sleepyCat', [285, 800], { size: 1.5 }),
    teddy: thing('teddy', [360, 830], { size: 1.5, theme: 'sun' }),
    cake: thing('cake', [215, 835], { size: 1.25 }),
    hat: thing('strawHat', [285, 845], { size: 2 }),
  },
  uncover('kitten', { hat: 'hooks', cake: 'table', teddy: 'bed' }),
);
