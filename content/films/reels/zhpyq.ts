/** A drop of amber breaks open, and a bird sings its first song. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import bird, { onStage } from '../../models/creatures/cast/bird';
import { after, animal, doll, film, gem, prop, shot } from '../language';

const cues = FILM_CUES.zhpyq;
const her = doll(cues.figures[0], 'gold', { at: [-0.3, 0, 0] });
const drop = prop('drop', gem('drop', 'gold'), { at: [0.32, 1.05, 0.15], size: 1.4 });
const pet = prop('poyuque', animal(bird, 'gold'), { at: [0.36, 0.85, 0.1], size: 1.2 });

export default film(cues, 'garden', 330, [
  shot(0, 'wide', [her, drop], her.does('conjure', 'smile'), drop.spins(2), drop.magic('stardust')),
  shot(90, 'closeUp', her, her.does('lookUp', 'amazed'), drop.magic('shimmer')),
  shot(135, 'wide', [her, pet], drop.magic('burst'), drop.vanishes(), after(8, pet.appears(), pet.magic('dazzle')),
    pet.repeats(onStage.waits), her.does('gasp', 'joy')),
  shot(195, 'circle', [her, pet], pet.plays(onStage.cheers), pet.leaps([0.3, 1.2, 0.1], 50), her.does('dance', 'laugh')),
  shot(265, 'hero', [her, pet], pet.repeats(onStage.waits), pet.glides([0.4, 1, 0.1], 30), her.does('idol', 'laugh'),
    her.magic('petals'), pet.magic('sparkle')),
]);
