/** The clock strikes. She waves, hops in, and its face closes. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { catClock, clock } from '../things/clock';

const cues = FILM_CUES.ykfjcqy;
const her = doll(cues.figures[0], 'sky', { at: [-0.1, 0, 0.6] });
const home = prop('yry_ps', catClock('sky'), { at: [0.1, 0, -0.1] });

export default film(cues, 'stars', 150, [
  shot(0, 'push', [her, home], home.repeats(clock.open), her.does('wave', 'laugh'), her.magic('sparkle')),
  shot(44, 'push', [her, home], home.repeats(clock.open), her.does('skip', 'smile'), her.leaps([0.1, 0.2, -0.4], 30), after(32, her.does('wave', 'wink'), her.magic('hearts'))),
  shot(86, 'wide', home, her.magic('dazzle'), after(7, her.vanishes()), after(8, home.plays(clock.closes), home.sounds('toy_cuckoo')), home.magic('stardust'), after(40, home.magic('waves', 'gold'))),
]);
