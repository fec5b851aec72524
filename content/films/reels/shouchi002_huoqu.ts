/** The book is whole again. The girl to whom it belonged gives it away, and a soft rain ends in sunlight. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { doll, film, gemRing, prop, shot } from '../language';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi002_huoqu;
const girl = doll(cues.figures[0], 'lilac', { at: [-0.45, 0, 0], turn: 14 });
const her = doll(cues.figures[1], 'sky', { at: [0.45, 0, 0], turn: -14 });
const book = prop('book', earned('mistBook'), { at: [-0.24, 1.05, 0.4], size: 1.25 });
const held = prop('staff', earned('mistBook'), { heldBy: her, size: 1.15 });
const drops = prop('drops', gemRing('drop', 'sky'), { at: [0.2, 0.5, 0] });

export default film(cues, 'sea', 330, [
  shot(0, 'wide', [girl, her], girl.does('offer', 'smile'), her.does('gasp', 'amazed'), book.magic('shimmer'), book.magic('sparkle')),
  shot(51, 'push', [girl, her], book.leaps([0.22, 1.1, 0.42], 44), book.spins(1, 44), book.magic('stardust'),
    girl.does('welcome', 'glad'), her.does('reach', 'laugh')),
  shot(104, 'portrait', her, her.does('hold', 'joy'), book.vanishes(), held.appears(), held.magic('quietBurst'), held.magic('shimmer')),
  shot(160, 'circle', her, her.does('raise', 'laugh'), her.magic('ribbon'), drops.appears(), drops.sounds('kp_water'), drops.spins(1, 150),
    drops.glides([0.2, 2.3, -1.3], 110)),
  shot(228, 'closeUp', girl, girl.does('wish', 'glad'), girl.magic('hearts')),
  shot(262, 'hero', [girl, her], her.does('raise', 'joy'), girl.does('wave', 'laugh'), her.magic('glory', 'sky'),
    held.magic('shimmer'), her.magic('petals'), girl.magic('sparkle')),
]);
