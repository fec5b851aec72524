/** The rabbit sleeps on the moon, slides down, and is almost awake. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import rabbit, { onStage } from '../../models/creatures/cast/rabbit';
import { after, animal, film, moon, prop, shot } from '../language';

const boat = prop('moon', moon('gold'), { at: [0, 1.9, -0.5], size: 0.8 });
const pet = prop('tuzi', animal(rabbit, 'gold'), { at: [0, 1.5, -0.4] });

export default film(FILM_CUES.youmiantudengchang, 'stars', 270, [
  shot(0, 'wide', pet, pet.repeats(onStage.sleeps), pet.magic('sparkle')),
  shot(70, 'push', pet, pet.plays(onStage.wakes), pet.sounds('fx_chirp')),
  shot(150, 'descend', pet, pet.plays(onStage.cheers), pet.leaps([0, 0, 0.3], 45), boat.glides([0.9, 2.6, -2]), pet.magic('stardust')),
  shot(215, 'push', pet, pet.plays(onStage.cheers), pet.magic('burst'), after(10, pet.sounds('fx_chirp')), pet.magic('hearts')),
]);
