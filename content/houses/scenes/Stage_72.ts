/** Something glows in the dark classroom, under the things that were left there. */
import { star4 } from '../../art/motifs';
import { lesson } from '../places';
import { puzzle, uncover } from '../recipes';
import { thing } from '../scene';

/**
 * The umbrella, scarf and bag lie around the star at (330, 800), and all three go to the same
 * rack. The star is the first argument of `uncover` because it is what they hide. The owl has no
 * part in it.
 */
export default puzzle(
  {
    name: '谁在发光',
    task: '挂好东西，再点点发光的宝贝！',
    theme: 'moon',
    backdrop: lesson('moon', star4(-90, 0, 60) + star4(0, 10, 90, '#fff3b0') + star4(96, -6, 56)),
    ground: 420,
  },
  {
    rack: thing('coatRack', [278, 560], { size: 1.35 }),
    owl: thing('sleepyOwl', [90, 740], { size: 1.4 }),
    star: thing('glowingStar', [330, 800], { size: 2.2 }),
    umbrella: thing('umbrella', [240, 840], { size: 1.5 }),
    scarf: thing('scarf', [435, 835], { size: 1.8 }),
    bag: thing('backpack', [335, 870], { size: 1.8 }),
  },
  uncover('star', { umbrella: 'rack', scarf: 'rack', bag: 'rack' }),
);
