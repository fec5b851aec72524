/** A great bud opens for the butterfly. It settles in the middle, and the petals close round it for the night. */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import butterfly, { onStage } from '../../models/creatures/cast/butterfly';
import { after, animal, film, prop, shot } from '../language';
import { bud, budActs } from '../things/bud';
import { trinket } from '../things/small';

const pet = prop('twd', animal(butterfly, 'lilac'), { at: [-0.34, 0.95, 0.2], size: 1.4 });
const bed = prop('bed', bud('rose'), { at: [0, 0, -0.1], size: 0.58 });
const first = prop('first', trinket('butterfly', 'sky'), { at: [-1.4, 1.3, 0.2], size: 0.5 });
const second = prop('second', trinket('butterfly', 'gold'), { at: [1.5, 1, 0.2], size: 0.42 });

export default film(FILM_CUES.tiaowendiejcqy, 'roses', 150, [
  shot(0, 'wide', bed, bed.plays(budActs.opens), pet.plays(onStage.cheers), pet.sounds('twd01'), pet.leaps([0.32, 0.95, 0.1], 40), pet.magic('sparkle')),
  shot(46, 'push', bed, pet.plays(onStage.bows), pet.glides([0, 0.42, -0.05], 30), pet.magic('hearts')),
  shot(80, 'wide', bed, bed.plays(budActs.closes), bed.sounds('tzz_3'), pet.repeats(onStage.sleeps), pet.glides([0, 0.25, -0.1], 20), pet.grows(1, 20), bed.magic('petals'),
    first.glides([-0.4, 1.1, 0.2], 60), second.glides([0.42, 0.8, 0.25], 60), after(36, bed.magic('sparkle'))),
]);
