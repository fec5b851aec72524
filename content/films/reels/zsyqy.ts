/** At the bottom of the sea a shell opens. Whoever touches its pearl gets a gown of waves, and the fish dance. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { pearl, shell, shellActs } from '../things/shell';
import { trinketRing } from '../things/small';

const cues = FILM_CUES.zsyqy;
const her = doll(cues.figures[0], 'sky', { at: [-0.5, 1.3, 0.2], turn: 14 });
const fairy = doll(cues.figures[1], 'mint', { at: [0.62, 0.1, -1], turn: -14 });
const clam = prop('shell', shell('pink'), { at: [0.42, 0, 0.1], size: 0.8 });
const gift = prop('pearl', pearl('sky'), { at: [0.42, 0.35, 0.15], size: 0.9 });
const fish = prop('fish', trinketRing('fish', 'peach'), { at: [0, 0.3, 0] });
const more = prop('shoal', trinketRing('fish', 'lilac'), { at: [0, 1, 0] });

export default film(cues, 'sea', 660, [
  shot(0, 'descend', [her, clam], her.does('float', 'amazed'), her.glides([-0.45, 0, 0.2], 80), clam.repeats(shellActs.sleeps), her.magic('bubbles')),
  shot(80, 'push', [her, clam], clam.plays(shellActs.opens), clam.magic('bubbles'), her.does('wish', 'smile'), after(20, gift.appears(), gift.invites())),
  shot(200, 'push', her, gift.magic('burst'), gift.glides([-0.45, 1.75, 0.4], 40), gift.magic('stardust'), her.does('lookUp', 'amazed')),
  shot(270, 'wide', [her, fairy], fairy.does('conjure', 'laugh'), fairy.glides([0.5, 0.4, -0.55], 60), gift.glides([0.02, 1.35, 0.4], 60), fairy.magic('sparkle'), her.does('gasp', 'joy')),
  shot(340, 'push', her, her.does('twirl', 'joy'), her.spins(2, 110), her.magic('ribbon'), gift.leaps([-0.45, 2.05, 0.2], 50), her.glides([-0.45, 0.25, 0.2], 60),
    after(58, gift.vanishes(), gift.magic('burst')), after(64, her.magic('dazzle'))),
  shot(432, 'wide', [her, fairy], gift.appears(), gift.invites(), her.does('curtsy', 'smile'), her.magic('bubbles'), her.glides([-0.45, 0, 0.2], 40), fairy.does('cheer', 'joy')),
  shot(547, 'circle', her, gift.magic('burst'), gift.glides([0, 2.5, -0.3]), her.does('dance', 'laugh'), fish.appears(), fish.spins(1), fish.glides([0, 0.35, 0]),
    more.appears(), more.spins(-1), more.glides([0, 2.2, -0.6])),
  shot(605, 'hero', [her, fairy], her.does('idol', 'laugh'), fairy.does('cheer', 'joy'), her.magic('bubbles'), her.magic('sparkle')),
]);
