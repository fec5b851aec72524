/** She lies down in her green bud, and it closes over her like a blanket. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { bud, budActs } from '../things/bud';

const cues = FILM_CUES.cgzjcqy;
/**
 * She starts at a height of 0.8 and sinks to 0.08 in the first shot, into the bud at the origin.
 */
const her = doll(cues.figures[0], 'mint', { at: [0, 0.8, 0.2] });
const pod = prop('bud', bud('mint'), { size: 0.95 });

/**
 * In the last shot she shrinks while the bud closes, and vanishes after 58 frames. The bud's own
 * shrinking takes 24 more, which makes 82 of the 90 frames left after frame 100.
 */
export default film(cues, 'forest', 190, [
  shot(0, 'push', her, pod.repeats(budActs.open), her.does('float', 'smile'), her.glides([0, 0.08, 0]), her.grows(0.9), her.magic('sparkle')),
  shot(54, 'portrait', her, pod.repeats(budActs.open), her.does('wave', 'glad'), her.magic('hearts')),
  shot(100, 'wide', pod, her.does('dream', 'asleep'), pod.plays(budActs.closes), pod.sounds('tzz_3'), pod.magic('sparkle'), her.grows(0.7, 40), after(58, her.vanishes(), pod.magic('hearts'), pod.magic('shimmer'), pod.grows(0.8, 24))),
]);
