/** Nobody gives anything away, but everybody is glad to swap. */
import { street } from '../places';
import { puzzle, trade } from '../recipes';
import { thing } from '../scene';

/**
 * The order of the pairs is the chain of swaps: the bone gets the wool from the puppy, the wool
 * gets the balloon from the kitten, and the balloon is for the chick.
 */
export default puzzle(
  {
    name: '换一换，笑一笑',
    task: '用骨头能给小鸡换来什么呢？',
    theme: 'candy',
    backdrop: street,
    ground: 430,
  },
  {
    puppy: thing('puppyWantsBone', [110, 590], { size: 1.2 }),
    kitten: thing('kittenWantsWool', [440, 590], { size: 1.2 }),
    chick: thing('cryingChick', [280, 810], { size: 1.4 }),
    bone: thing('bone', [90, 800], { size: 1.3 }),
    wool: thing('wool', [210, 600], { size: 1.2 }),
    balloon: thing('balloon', [350, 600], { size: 1.1 }),
  },
  trade(['bone', 'puppy'], ['wool', 'kitten'], ['balloon', 'chick']),
);
