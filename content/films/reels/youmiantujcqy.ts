/** The rabbit yawns: it is time for bed. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import rabbit, { onStage } from '../../models/creatures/cast/rabbit';
import { animal, film, prop, shot } from '../language';

const pet = prop('tuzi', animal(rabbit, 'gold'), { at: [0, 0, 0], size: 1.4 });

export default film(FILM_CUES.youmiantujcqy, 'stars', 200, [
  shot(0, 'wide', pet, pet.plays(onStage.cheers), pet.magic('sparkle')),
  shot(65, 'push', pet, pet.plays(onStage.bows), pet.magic('hearts')),
  shot(130, 'farewell', pet, pet.repeats(onStage.sleeps), pet.glides([0, 0.9, -0.6]), pet.magic('stardust')),
]);
