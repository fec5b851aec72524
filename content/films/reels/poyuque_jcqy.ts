/** The bird sings its last song, flies a round of honour before a curtain of light, and is gone. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import bird, { onStage } from '../../models/creatures/cast/bird';
import { after, animal, film, gemRing, prop, shot } from '../language';
import { trinketRing } from '../things/small';

const pet = prop('poyuque', animal(bird, 'gold'), { at: [0, 0.5, 0], size: 1.5 });
const curtain = prop('kaiping', gemRing('drop', 'gold'), { at: [0, 1, -1.7], size: 1.2 });
const song = prop('song', trinketRing('note', 'rose'), { at: [0, 0.4, -0.2], size: 0.8 });

export default film(FILM_CUES.poyuque_jcqy, 'garden', 200, [
  shot(0, 'push', pet, pet.plays(onStage.sings), pet.magic('waves'), pet.sounds('bc_02'), curtain.spins(1, 200)),
  shot(62, 'wide', pet, pet.repeats(onStage.cheers), pet.magic('stardust'), song.appears(), song.spins(1, 120), song.glides([0, 1.5, -0.6], 120),
    pet.turns(70, 8), pet.glides([0.6, 0.85, -0.3], 16),
    after(16, pet.turns(-70, 10), pet.glides([0, 1.2, -0.8], 14)),
    after(30, pet.glides([-0.6, 0.85, -0.3], 14)),
    after(42, pet.turns(0, 12), pet.glides([0, 0.7, 0], 14))),
  shot(122, 'farewell', pet, pet.plays(onStage.bows), pet.sounds('bc_01'), pet.glides([0, 1, -0.5]), pet.magic('petals'),
    after(26, pet.magic('dazzle')), after(35, pet.magic('dazzle'))),
]);
