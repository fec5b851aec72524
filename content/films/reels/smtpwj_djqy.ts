/** She folds a paper bird and breathes on it. It flies, and a tap later a whole flock carries her veil. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { crane, craneFlaps, craneRing } from '../things/crane';

const cues = FILM_CUES.smtpwj_djqy;
const her = doll(cues.figures[0], 'pearl');
const bird = prop('bird', crane('sky'), { at: [0, 1.12, 0.32], size: 0.55 });
const heart = prop('heart', gem('heart', 'pearl'), { at: [0.7, 2, 0.2] });
const flock = prop('flock', craneRing('sky'), { at: [0, 0.4, 0] });
const high = prop('high', craneRing('lilac'), { at: [0, 1, -0.3], size: 1.25 });

export default film(cues, 'stars', 500, [
  shot(0, 'portrait', her, her.does('conjure', 'smile'), bird.magic('shimmer', 'sky')),
  shot(48, 'push', her, bird.repeats(craneFlaps), her.does('wish', 'asleep'), after(6, bird.invites())),
  shot(181, 'wide', her, bird.repeats(craneFlaps), bird.magic('burst', 'sky'), bird.magic('stardust', 'sky'), her.does('lookUp', 'amazed'), bird.leaps([-0.6, 2.3, -0.2])),
  shot(240, 'push', her, bird.repeats(craneFlaps), bird.glides([-0.5, 1.7, 0.2]), her.does('reach', 'laugh'), heart.appears(), heart.invites()),
  shot(351, 'circle', her, heart.magic('quietBurst', 'pink'), heart.vanishes(), her.does('twirl', 'joy'), her.spins(1), flock.appears(), flock.spins(1), flock.glides([0, 1.3, 0]), her.magic('ribbon', 'sky')),
  shot(415, 'rise', her, her.does('float', 'joy'), her.glides([0, 0.6, 0]), flock.spins(1), flock.glides([0, 0.75, 0]), high.appears(), high.spins(-1), high.glides([0, 2.95, -0.8]), her.magic('sparkle', 'sky')),
  shot(460, 'hero', her, her.does('welcome', 'laugh'), her.magic('glory', 'sky')),
]);
