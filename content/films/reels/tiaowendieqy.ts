/** A bud opens on a flower, and the butterfly in it spreads its wings. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import butterfly, { onStage } from '../../models/creatures/cast/butterfly';
import { after, animal, doll, film, lotus, prop, shot } from '../language';

const cues = FILM_CUES.tiaowendieqy;
const her = doll(cues.figures[0], 'pink', { at: [-0.35, 0, 0] });
const flower = prop('flower', lotus('pink'), { at: [0.45, 0, 0], size: 0.12 });
const pet = prop('twd', animal(butterfly, 'lilac'), { at: [0.45, 0.35, 0], size: 1.3 });

export default film(cues, 'garden', 300, [
  shot(0, 'push', [her, flower], her.does('wish', 'smile'), flower.magic('sparkle'), flower.grows(0.5)),
  shot(70, 'wide', [her, pet], flower.magic('burst'), after(6, pet.appears(), pet.magic('dazzle')),
    pet.repeats(onStage.waits), her.does('gasp', 'amazed')),
  shot(130, 'circle', [her, pet], pet.plays(onStage.cheers), pet.leaps([0.2, 1.1, 0.25], 60), her.does('dance', 'joy')),
  shot(195, 'portrait', [her, pet], pet.repeats(onStage.waits), her.does('reach', 'laugh'), her.magic('hearts')),
  shot(245, 'hero', [her, pet], pet.plays(onStage.cheers), her.does('idol', 'laugh'), her.magic('petals'), pet.magic('sparkle')),
]);
