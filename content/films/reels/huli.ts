/** Colours run over the evening sky, gather, and become a fox. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import fox, { onStage } from '../../models/creatures/cast/fox';
import { after, animal, doll, film, gem, prop, shot } from '../language';

const cues = FILM_CUES.huli;
const her = doll(cues.figures[0], 'lilac', { at: [-0.35, 0, 0.1] });
const pet = prop('hl', animal(fox, 'lilac'), { at: [0.4, 0.4, -0.1], size: 1.5 });
const light = prop('light', gem('drop', 'pink'), { at: [1.2, 2.6, -1.6] });

export default film(cues, 'sunrise', 540, [
  shot(0, 'descend', her, her.does('wish', 'smile'), her.magic('sparkle'), light.spins(2)),
  shot(75, 'push', her, her.does('lookUp', 'amazed'), light.glides([0.4, 0.9, -0.1]), light.magic('stardust')),
  shot(150, 'wide', [her, pet], light.magic('burst'), light.vanishes(), after(10, pet.appears(), pet.magic('dazzle')),
    pet.repeats(onStage.waits), her.does('gasp', 'joy')),
  shot(225, 'push', pet, pet.plays(onStage.bows), pet.magic('sparkle')),
  shot(290, 'circle', [her, pet], pet.plays(onStage.cheers), pet.leaps([0.25, 0, 0.15], 30), her.does('welcome', 'laugh')),
  shot(370, 'push', [her, pet], pet.repeats(onStage.waits), her.does('reach', 'smile'), her.magic('hearts')),
  shot(450, 'hero', [her, pet], pet.plays(onStage.cheers), her.does('idol', 'laugh'), her.magic('fireworks', 'pink'), pet.magic('sparkle')),
]);
