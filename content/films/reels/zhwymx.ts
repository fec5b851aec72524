/** A heap of snow moves: the cotton bear has slept in it, and hugs the girl who found it. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import bear, { onStage } from '../../models/creatures/cast/bear';
import { after, animal, doll, film, gemRing, prop, shot } from '../language';

const cues = FILM_CUES.zhwymx;
const her = doll(cues.figures[0], 'sky', { at: [-0.35, 0, 0.2] });
const pet = prop('wymx', animal(bear, 'sky'), { at: [0.4, 0, -0.2], size: 2 });
const flakes = prop('flakes', gemRing('crystal', 'sky'), { at: [0, 0.3, 0] });

export default film(cues, 'snow', 330, [
  shot(0, 'wide', [her, pet], her.does('shy', 'smile'), pet.repeats(onStage.sleeps), pet.magic('sparkle')),
  shot(55, 'push', pet, pet.plays(onStage.wakes), her.does('gasp', 'amazed')),
  shot(140, 'push', [her, pet], pet.plays(onStage.cheers), pet.magic('burst'), her.does('cheer', 'joy')),
  shot(210, 'circle', [her, pet], pet.repeats(onStage.waits), her.does('reach', 'laugh'), her.glides([-0.2, 0, 0.1]),
    flakes.appears(), flakes.spins(1), flakes.glides([0, 2.5, -1.2])),
  shot(270, 'hero', [her, pet], pet.plays(onStage.cheers), her.does('idol', 'laugh'), after(8, her.magic('hearts'), pet.magic('sparkle'))),
]);
