/** The rabbit waves from its cloud and yawns. Three sleepy little clouds have come to take it home. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import rabbit, { onStage } from '../../models/creatures/cast/rabbit';
import { after, animal, film, prop, shot } from '../language';
import { cloud } from '../things/cloud';

const pet = prop('tuzi', animal(rabbit, 'gold'), { at: [0, 0.45, 0], size: 1.4 });
const left = prop('cloudLeft', cloud('sky', 'asleep', 'body'), { at: [-2, 0.9, -0.6], size: 0.42 });
const right = prop('cloudRight', cloud('pink', 'asleep', 'body'), { at: [2, 0.6, -0.5], size: 0.36 });
const high = prop('cloudHigh', cloud('lilac', 'asleep', 'body'), { at: [0.6, 2.4, -0.9], size: 0.3 });

export default film(FILM_CUES.youmiantujcqy, 'stars', 200, [
  shot(0, 'wide', pet, pet.plays(onStage.nodsOff), pet.sounds('fx_chirp'), pet.magic('sparkle'),
    left.glides([-0.42, 0.5, -0.5]), right.glides([0.44, 0.34, -0.45]), high.glides([0.3, 1.4, -0.8])),
  shot(68, 'push', pet),
  shot(130, 'farewell', pet, pet.glides([0, 1.15, -0.8]), pet.magic('stardust'), pet.sounds('tzz_3'),
    left.glides([-0.42, 1.1, -1.3]), right.glides([0.44, 0.95, -1.25]), high.glides([0.25, 1.95, -1.4]), after(20, pet.magic('sparkle', 'sky'))),
]);
