/** A doll as small as a hand knocks on a pumpkin. It turns into a coach, and the schoolgirl into a princess. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { coach, coachActs, pumpkin } from '../things/coach';

const cues = FILM_CUES.gongzhukecenqy;
const her = doll(cues.figures[0], 'mint', { at: [-0.45, 0, 0.3], turn: 12 });
const little = doll(cues.figures[1], 'gold', { at: [0.38, 1.9, 0.3], size: 0.36, turn: -10 });
const fruit = prop('pumpkin', pumpkin('peach'), { at: [0.38, 0, 0.2], size: 0.9 });
const ride = prop('coach', coach('peach'), { at: [0.3, 0, -0.9] });
const star = prop('star', gem('star', 'gold'), { at: [0.8, 1.9, 0.4] });
const crown = prop('heart', gem('heart', 'rose'), { at: [0.6, 2.2, 0.2] });

export default film(cues, 'palace', 600, [
  shot(0, 'wide', [her, little], little.does('float', 'laugh'), little.glides([0.38, 0.42, 0.2], 60), little.magic('stardust'), her.does('gasp', 'amazed')),
  shot(66, 'push', [her, fruit], little.does('wave', 'smile'), her.does('wish', 'smile'), star.appears(), star.invites()),
  shot(175, 'wide', [her, ride], star.glides([0.38, 0.4, 0.2], 16), after(16, star.magic('burst'), star.vanishes()),
    little.leaps([0.85, 0, 0.6], 30), her.does('gasp', 'amazed'), after(20, fruit.vanishes(), ride.magic('dazzle')), after(28, ride.appears(), ride.plays(coachActs.rolls))),
  shot(250, 'push', her, her.does('twirl', 'joy'), her.spins(2, 90), her.magic('ribbon'), after(44, her.magic('dazzle'))),
  shot(342, 'circle', [her, little], her.does('curtsy', 'smile'), little.does('cheer', 'joy'), little.spins(1), her.magic('sparkle')),
  shot(385, 'wide', [her, ride], ride.repeats(coachActs.stands), her.does('reach', 'laugh'), crown.appears(), crown.invites()),
  shot(481, 'push', her, crown.glides([-0.45, 1.9, 0.35], 24), after(24, crown.magic('burst', 'gold')), her.does('wish', 'glad'), little.does('dance', 'laugh')),
  shot(530, 'hero', [her, little, ride], her.does('idol', 'laugh'), little.does('cheer', 'joy'), her.glides([-0.25, 0, 0.4]), her.magic('fireworks', 'mint'), her.magic('sparkle')),
]);
