/** The bubble of each animal shows the mark of its horse. */
import { fair } from '../places';
import { give, puzzle } from '../recipes';
import { thing } from '../scene';

/**
 * Matches three riders to three horses by the wish in each drawing. The pairs must agree with
 * those drawings: chickWantsStar goes to the horse drawn as starRide. Nobody waits below the right
 * horse, as the chick at x 110 stands under the moon horse at x 100.
 */
export default puzzle(
  {
    name: '谁骑哪匹马',
    task: '看看大家想要哪匹小马！',
    theme: 'meadow',
    backdrop: fair,
    ground: 420,
  },
  {
    moonHorse: thing('moonRide', [100, 590], { theme: 'sea', size: 1.2 }),
    heartHorse: thing('heartRide', [278, 610], { theme: 'candy', size: 1.2 }),
    starHorse: thing('starRide', [455, 590], { theme: 'sun', size: 1.2 }),
    chick: thing('chickWantsStar', [110, 860]),
    piglet: thing('pigletWantsMoon', [278, 875]),
    mouse: thing('mouseWantsHeart', [445, 860]),
  },
  give({ chick: 'starHorse', piglet: 'moonHorse', mouse: 'heartHorse' }),
);
