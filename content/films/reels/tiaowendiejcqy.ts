/** The butterfly dances once more, and fades like a petal. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import butterfly, { onStage } from '../../models/creatures/cast/butterfly';
import { after, animal, film, prop, shot } from '../language';

const pet = prop('twd', animal(butterfly, 'lilac'), { at: [0, 0.5, 0], size: 1.6 });

export default film(FILM_CUES.tiaowendiejcqy, 'garden', 150, [
  shot(0, 'wide', pet, pet.plays(onStage.cheers), pet.leaps([0.2, 0.6, 0], 40), pet.magic('sparkle')),
  shot(50, 'circle', pet, pet.plays(onStage.bows), pet.magic('hearts')),
  shot(92, 'farewell', pet, pet.repeats(onStage.waits), pet.glides([-0.3, 1.4, -0.8]), pet.magic('stardust'), pet.magic('petals'),
    after(6, pet.magic('dazzle')), after(15, pet.magic('dazzle'))),
]);
