/** A girl dances before a mirror, and her reflection is a princess. A tap on the glass lets her out. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { glint, mirror } from '../things/mirror';
import { trinketRing } from '../things/small';

const cues = FILM_CUES.lanjiaowei;
const her = doll(cues.figures[0], 'sky', { at: [-0.62, 0, 0.55], turn: 38 });
const image = doll(cues.figures[1], 'sky', { at: [0.42, 0.03, -0.42], size: 0.94 });
const glass = prop('mirror', mirror('sky'), { at: [0.42, 0, -0.1] });
const shine = prop('mirror/eff_mirror', glint('sky'), { at: [0, 1.1, 0.05] });
const heart = prop('heart', gem('heart', 'rose'), { at: [0.9, 2.2, 0.2] });
const dance = prop('butterflies', trinketRing('butterfly', 'sky'), { at: [0, 0.4, 0] });

export default film(cues, 'palace', 660, [
  shot(0, 'still', [her, image], glass.stands(), shine.stands(), her.does('wave', 'smile'), image.does('wave', 'smile'),
    heart.appears(), heart.invites()),
  shot(106, 'push', [her, image], heart.magic('burst'), heart.vanishes(), her.does('curtsy', 'smile'), image.does('curtsy', 'smile')),
  shot(146, 'portrait', [her, image], her.does('cheer', 'laugh'), image.does('cheer', 'laugh')),
  shot(186, 'push', image, image.does('reach', 'wink'), image.magic('sparkle'), her.glides([-2, 0, 0.55], 1), her.does('gasp', 'amazed')),
  shot(228, 'wide', [her, image], her.glides([-0.62, 0, 0.55], 1), image.glides([0.42, 0, 0.35], 55), image.magic('fountain'), after(55, image.does('welcome', 'laugh')),
    after(30, her.turns(20), her.does('reach', 'joy')), after(50, heart.appears(), heart.invites())),
  shot(383, 'portrait', [her, image], heart.magic('burst'), heart.glides([-0.1, 2.3, 0.3]), her.does('hug', 'joy'), image.does('hug', 'joy'),
    her.glides([-0.42, 0, 0.4]), her.turns(50), image.turns(-50), image.glides([0.22, 0, 0.4])),
  shot(440, 'overhead', [her, image], her.does('twirl', 'laugh'), image.does('twirl', 'laugh'), her.spins(2), image.spins(-2),
    her.turns(10), image.turns(-10), her.magic('ribbon'), image.magic('ribbon', 'pink'), dance.appears(), dance.spins(1), dance.glides([0, 2.2, -1], 70)),
  shot(515, 'hero', [her, image], her.does('idol', 'laugh'), image.does('welcome', 'joy'), image.magic('sparkle')),
  shot(554, 'hero', [her, image], her.magic('fireworks', 'sky'), image.magic('hearts'), her.does('blush', 'joy'), image.does('blush', 'laugh')),
]);
