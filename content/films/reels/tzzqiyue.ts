/** A girl wishes on a star, and the moon brings a princess with a heart. A tap on the heart makes them friends. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, gemRing, moon, prop, shot } from '../language';

const cues = FILM_CUES.tzzqiyue;
const her = doll(cues.figures[0], 'lilac', { at: [-0.36, 2.2, -0.5] });
const girl = doll(cues.figures[1], 'sky', { at: [0.36, 0, 0], turn: -6 });
const star = prop('star', gem('star', 'gold'));
const boat = prop('moon', moon('gold'), { at: [-0.36, 2.85, -0.62], size: 1.25 });
const heart = prop('heart', gem('heart', 'rose'), { at: [0.3, 2, -0.5], size: 1.5 });
const stars = prop('stars', gemRing('star', 'gold'), { at: [0, 0.5, 0] });

export default film(cues, 'stars', 545, [
  shot(0, 'still', girl, girl.does('wish', 'smile'), star.invites()),
  shot(121, 'hero', girl, girl.does('lookUp', 'amazed'),
    star.magic('burst'), star.magic('stardust'), star.glides([0.9, 2.6, -0.3]), star.spins(2)),
  shot(160, 'push', her, her.magic('dazzle'), her.does('dream', 'asleep'), her.magic('sparkle'),
    star.vanishes(), boat.appears(), after(6, her.appears()), after(32, her.looks('smile'))),
  shot(208, 'wide', girl, her.does('float'), her.glides([-0.12, 0.95, -0.9], 34), her.turns(14),
    girl.does('reach', 'laugh'), boat.glides([0.7, 3.2, -3.4]),
    after(26, her.does('reach', 'laugh'), heart.appears(), heart.invites())),
  shot(321, 'push', [girl, her], heart.magic('burst'), heart.glides([0, 1.95, 0]),
    girl.does('gasp', 'joy'), her.does('welcome', 'glad'), her.glides([-0.36, 0, 0])),
  shot(372, 'overhead', [girl, her], her.does('cheer', 'joy'), her.spins(2), her.magic('ribbon'),
    girl.does('cheer'), girl.spins(-2), girl.magic('ribbon'),
    stars.appears(), stars.spins(1, 150), stars.glides([0, 2.3, -1.3], 90)),
  shot(434, 'closeUp', her, her.does('wish', 'wink'), her.magic('hearts'), boat.glides([1.1, 4.2, -3.6])),
  shot(470, 'hero', [girl, her], her.does('idol', 'laugh'), girl.does('wish', 'joy'),
    her.magic('fireworks', 'pink'), her.magic('sparkle'), girl.magic('sparkle')),
]);
