/** The bird sings goodbye before a curtain of light. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import bird, { onStage } from '../../models/creatures/cast/bird';
import { after, animal, film, gemRing, prop, shot } from '../language';

const pet = prop('poyuque', animal(bird, 'gold'), { at: [0, 0.5, 0], size: 1.5 });
const curtain = prop('kaiping', gemRing('drop', 'gold'), { at: [0, 1, -1.7], size: 1.2 });

export default film(FILM_CUES.poyuque_jcqy, 'garden', 200, [
  shot(0, 'wide', pet, pet.plays(onStage.cheers), pet.magic('sparkle'), curtain.spins(1)),
  shot(65, 'circle', pet, pet.plays(onStage.bows), pet.magic('hearts')),
  shot(130, 'farewell', pet, pet.repeats(onStage.waits), pet.glides([0.3, 1.3, -1]), pet.magic('stardust'),
    after(18, pet.magic('dazzle')), after(27, pet.magic('dazzle'))),
]);
