/** A little cloud pouts. She tickles it, it laughs, and gives her its lightning: she is a star of the stage. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { cloud } from '../things/cloud';
import { trinket, trinketRing } from '../things/small';

const cues = FILM_CUES.pwj_djqy;
const her = doll(cues.figures[0], 'gold', { at: [-0.2, 0, 0] });
const friend = prop('cloud', cloud('lilac', 'glad', 'body'), { at: [0.62, 0.8, 0.2], size: 0.52 });
const bolt = prop('bolt', trinket('bolt', 'gold'), { at: [0.3, 1.6, 0.3], size: 1.4 });
const bolts = prop('bolts', trinketRing('bolt', 'gold'), { at: [0, 0.4, 0] });

export default film(cues, 'stage', 450, [
  shot(0, 'still', her, her.does('shy', 'smile'), friend.invites()),
  shot(61, 'push', [her, friend], friend.magic('burst'), after(12, friend.sounds('toy_giggle')), friend.leaps([0.5, 1.5, 0], 36), friend.spins(1, 36), her.does('gasp', 'amazed')),
  shot(108, 'wide', [her, friend], friend.glides([0, 2.25, -0.1], 40), friend.grows(0.95, 40), her.does('lookUp', 'laugh'), friend.magic('notes')),
  shot(158, 'still', her, her.does('welcome', 'joy'), after(6, bolt.appears(), bolt.invites())),
  shot(274, 'push', her, bolt.leaps([0.5, 2.1, 0.1], 22), her.does('raise', 'brave'), after(22, bolt.magic('quietBurst', 'gold'), bolt.sounds('kp_thunder'), bolt.vanishes()), after(44, her.magic('dazzle'))),
  shot(334, 'circle', her, her.does('proud', 'wink'), her.magic('fountain'), bolts.appears(), bolts.spins(1), bolts.glides([0, 0.35, 0]), friend.glides([0.45, 2.35, -0.2])),
  shot(385, 'hero', [her, friend], her.does('cheer', 'laugh'), her.magic('fireworks', 'gold'), friend.spins(1), friend.magic('notes'), her.magic('sparkle')),
]);
