/** Her paper birds come and lift her home. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { craneRing } from '../things/crane';

const cues = FILM_CUES.smtpwj_jcqy;
const her = doll(cues.figures[0], 'pearl');
const flock = prop('flock', craneRing('sky'), { at: [0, 2.6, 0] });

export default film(cues, 'stars', 180, [
  shot(0, 'push', her, her.does('curtsy', 'smile'), her.magic('sparkle', 'sky')),
  shot(46, 'push', her, her.does('lookUp', 'glad'), flock.appears(), flock.spins(1), flock.glides([0, 0.45, 0]), after(6, her.magic('hearts'))),
  shot(98, 'wide', her, her.does('float', 'joy'), her.glides([0, 2.6, -1.8]), flock.spins(1), flock.glides([0, 3.1, -1.8]), flock.sounds('pwjsbdjqy'), her.magic('stardust', 'sky')),
]);
