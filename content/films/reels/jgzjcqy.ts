/** The red kite comes back for her. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { aboveHer, kite, kiteFlies } from '../things/kite';

const cues = FILM_CUES.jgzjcqy;
const her = doll(cues.figures[0], 'rose');
const flyer = prop('kite', kite('rose'), { at: [1.4, 3, -1.2], size: 0.6 });

export default film(cues, 'garden', 190, [
  shot(0, 'push', her, flyer.repeats(kiteFlies), her.does('wave', 'smile'), flyer.glides([0.4, 1.9, -0.1]), her.magic('sparkle')),
  shot(64, 'push', her, flyer.repeats(kiteFlies), her.does('lookUp', 'laugh'), flyer.glides(aboveHer(0, 0, 0), 34), after(10, her.magic('hearts'))),
  shot(108, 'wide', her, flyer.repeats(kiteFlies), her.does('raise', 'joy'), her.glides([-0.6, 2.5, -2]), flyer.glides(aboveHer(-0.6, 2.5, -2)), her.magic('stardust'), flyer.sounds('jgz')),
]);
