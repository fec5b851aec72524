/** Each present belongs to the teacher whose bow has the same colour as its ribbon. */
import { heart } from '../../art/motifs';
import { lesson } from '../places';
import { give, puzzle } from '../recipes';
import { thing } from '../scene';

/**
 * A present and its teacher match because they share a theme: moon for the elephant, sun for the
 * fox, peach for the frog. The presents are named after the trim of that theme, gold, sky and
 * rose. Change a theme on both sides or the picture contradicts `give`.
 */
export default puzzle(
  {
    name: '谢谢您，老师',
    task: '丝带和谁的领结一样，就送给谁！',
    theme: 'candy',
    backdrop: lesson(
      'candy',
      heart(-80, 0, 70, { fill: '#ffc3d6' }) +
        heart(10, 4, 100, { fill: '#fff' }) +
        heart(100, 0, 70, { fill: '#ffe9a8' }),
    ),
    ground: 420,
  },
  {
    elephant: thing('elephant', [110, 640], { theme: 'moon', size: 1.45 }),
    fox: thing('fox', [280, 640], { theme: 'sun', size: 1.45 }),
    frog: thing('frog', [450, 640], { theme: 'peach', size: 1.45 }),
    flowers: thing('plant', [55, 770], { theme: 'berry', size: 0.9 }),
    roseGift: thing('present', [140, 880], { theme: 'peach', size: 1.3 }),
    goldGift: thing('present', [290, 840], { theme: 'moon', size: 1.3 }),
    skyGift: thing('present', [450, 880], { theme: 'sun', size: 1.3 }),
  },
  give({ goldGift: 'elephant', skyGift: 'fox', roseGift: 'frog' }),
);
