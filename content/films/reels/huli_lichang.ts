/** The fox bows, and hops home over three little clouds. From the last one it looks back once more. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import fox, { onStage } from '../../models/creatures/cast/fox';
import { after, animal, film, prop, shot } from '../language';
import { cloud } from '../things/cloud';

const pet = prop('hl', animal(fox, 'lilac'), { size: 1.5 });
const steps = [
  prop('step1', cloud('pink'), { at: [0.5, 0.22, -0.5], size: 0.4 }),
  prop('step2', cloud('sky'), { at: [-0.4, 0.62, -1.1], size: 0.4 }),
  prop('step3', cloud('gold'), { at: [0.25, 1.05, -1.8], size: 0.46 }),
];

export default film(FILM_CUES.huli_lichang, 'sunrise', 200, [
  shot(0, 'push', pet, pet.plays(onStage.bows), pet.magic('hearts'), pet.sounds('dh01')),
  shot(48, 'wide', pet, pet.plays(onStage.cheers), pet.magic('sparkle'), steps.flatMap((step, i) => after(8 * i, step.appears(), step.magic('stardust')))),
  shot(88, 'farewell', [pet, ...steps], pet.repeats(onStage.waits), pet.magic('stardust'),
    pet.turns(40, 8), pet.leaps([0.5, 0.34, -0.42], 15), after(15, pet.sounds('toy_pillow')),
    after(17, pet.turns(-50, 8), pet.leaps([-0.4, 0.74, -1.02], 15)),
    after(34, pet.turns(30, 8), pet.leaps([0.25, 1.2, -1.7], 15)),
    after(32, pet.sounds('toy_pillow')), after(46, pet.turns(0, 10), pet.plays(onStage.cheers), pet.sounds('dh02')),
    after(60, pet.magic('dazzle')), after(69, pet.magic('dazzle'))),
]);
