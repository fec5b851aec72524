/** A bud opens, and the butterfly that slept in it spreads its wings. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import butterfly, { onStage } from '../../models/creatures/cast/butterfly';
import { after, animal, doll, film, prop, shot } from '../language';
import { bud, budActs } from '../things/bud';

const cues = FILM_CUES.tiaowendieqy;
const her = doll(cues.figures[0], 'pink', { at: [-0.5, 0, 0.1], turn: 16 });
const flower = prop('flower', bud('pink'), { at: [0.5, 0, 0], size: 0.5 });
const pet = prop('twd', animal(butterfly, 'lilac'), { at: [0.5, 0.2, 0.02], size: 1.2 });

export default film(cues, 'garden', 300, [
  shot(0, 'push', [her, flower], flower.repeats(budActs.sleeps), her.does('listen', 'smile'), flower.magic('sparkle')),
  shot(56, 'push', flower, flower.plays(budActs.opens), flower.magic('sparkle'),
    after(30, pet.appears(), pet.repeats(onStage.waits), pet.magic('burst'), pet.glides([0.5, 0.42, 0.05], 34))),
  shot(126, 'wide', [her, pet], pet.plays(onStage.cheers), pet.leaps([0.42, 1, 0.3], 50), pet.magic('stardust'), her.does('gasp', 'joy')),
  shot(186, 'portrait', [her, pet], pet.repeats(onStage.waits), her.does('reach', 'laugh'), her.magic('hearts')),
  shot(236, 'hero', [her, pet], pet.plays(onStage.cheers), her.does('idol', 'joy'), her.magic('petals'), her.magic('fireworks', 'pink'), pet.magic('sparkle')),
]);
