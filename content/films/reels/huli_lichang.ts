/** The fox bows, and goes home over the clouds. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import fox, { onStage } from '../../models/creatures/cast/fox';
import { after, animal, film, prop, shot } from '../language';

const pet = prop('hl', animal(fox, 'lilac'), { at: [0, 0, 0], size: 1.5 });

export default film(FILM_CUES.huli_lichang, 'sunrise', 200, [
  shot(0, 'wide', pet, pet.plays(onStage.cheers), pet.magic('sparkle')),
  shot(65, 'push', pet, pet.plays(onStage.bows), pet.magic('hearts')),
  shot(130, 'farewell', pet, pet.repeats(onStage.waits), pet.leaps([0.4, 0.9, -2]), pet.magic('stardust'),
    after(18, pet.magic('dazzle')), after(27, pet.magic('dazzle'))),
]);
