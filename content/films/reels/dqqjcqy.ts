/** She makes a curtsy in her rose. The rose closes, and only petals are left. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { bud, budActs } from '../things/bud';

const cues = FILM_CUES.dqqjcqy;
const her = doll(cues.figures[0], 'pink', { at: [0, 0.1, 0] });
const rose = prop('rose', bud('rose'), { size: 0.9 });

export default film(cues, 'roses', 180, [
  shot(0, 'push', her, rose.repeats(budActs.open), her.does('curtsy', 'smile'), her.magic('sparkle')),
  shot(50, 'portrait', her, rose.repeats(budActs.open), her.does('blush', 'laugh'), her.magic('hearts')),
  shot(92, 'push', rose, her.does('dream', 'asleep'), rose.plays(budActs.closes), rose.sounds('tzz_3'), after(62, rose.magic('petals'), rose.magic('burst'), rose.vanishes(), her.vanishes())),
]);
