/** She yawns. Her cloud comes and carries her to the stars, asleep. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { doll, film, prop, shot } from '../language';
import { cloud } from '../things/cloud';

const cues = FILM_CUES.hskcjcqy;
const her = doll(cues.figures[0], 'lilac');
const bed = prop('cloud', cloud('lilac', 'asleep'), { at: [1.4, 0.9, -0.6], size: 1.15 });

export default film(cues, 'stars', 190, [
  shot(0, 'push', her, her.does('listen', 'asleep'), her.magic('sparkle'), bed.glides([0.2, -0.42, -0.1])),
  shot(62, 'push', her, her.does('wave', 'wink'), her.magic('hearts'), bed.glides([0, -0.4, -0.05], 20)),
  shot(106, 'wide', her, her.does('dream', 'asleep'), her.glides([0.3, 2, -1.6]), bed.glides([0.3, 1.6, -1.65]), bed.magic('stardust'), bed.sounds('tzz_3')),
]);
