/** The butterfly dances once more, and fades like a petal. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import butterfly, { onStage } from '../../models/creatures/cast/butterfly';
import { animal, film, prop, shot } from '../language';

const pet = prop('twd', animal(butterfly, 'lilac'), { at: [0, 0.5, 0], size: 1.6 });

export default film(FILM_CUES.tiaowendiejcqy, 'garden', 200, [
  shot(0, 'push', pet, pet.plays(onStage.cheers), pet.magic('sparkle')),
  shot(65, 'push', pet, pet.plays(onStage.bows), pet.magic('hearts')),
  shot(130, 'pull', pet, pet.repeats(onStage.waits), pet.magic('stardust')),
]);
