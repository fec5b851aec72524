/** She whispers a wish to a small heart. A tap makes it beat; it grows wings and becomes her staff. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { after, doll, film, gem, gemRing, prop, shot } from '../language';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi018;
const her = doll(cues.figures[0], 'sky');
const wish = prop('wish', gem('heart', 'sky'), { at: [0, 1.02, 0.3], size: 0.7 });
const gift = prop('gift', earned('wingedHeart'), { at: [0, 2.9, 0.2], size: 2.2 });
const held = prop('staff', earned('wingedHeart'), { heldBy: her, size: 1.15 });
const hearts = prop('hearts', gemRing('heart', 'pink'), { at: [0, 0.5, 0] });

export default film(cues, 'palace', 520, [
  shot(0, 'descend', her, her.does('wish', 'asleep'), her.magic('sparkle')),
  shot(52, 'closeUp', her, her.does('wish', 'smile'), after(8, wish.appears(), wish.magic('shimmer'))),
  shot(88, 'push', her, her.does('reach', 'laugh'), wish.grows(1.15, 30), wish.invites()),
  shot(177, 'portrait', her, wish.magic('burst', 'pink'), wish.magic('stardust'), wish.glides([0.44, 1.3, 0.1], 34),
    her.does('gasp', 'amazed'), her.magic('hearts')),
  shot(226, 'hero', her, her.does('lookUp', 'laugh'), wish.glides([0, 2.7, 0.2], 46), wish.spins(3), wish.grows(2.2, 60),
    wish.magic('stardust')),
  shot(290, 'push', gift, wish.vanishes(), gift.appears(), gift.magic('burst'), gift.magic('glory', 'sky'), gift.spins(1, 34),
    gift.magic('hearts')),
  shot(338, 'circle', her, her.does('raise', 'joy'), gift.glides([-0.25, 1.34, 0.15], 30), gift.grows(1.15, 30),
    after(28, gift.vanishes(), held.appears(), held.magic('burst')), hearts.appears(), hearts.spins(1, 150),
    hearts.glides([0, 2.3, -1.3], 110), her.magic('ribbon')),
  shot(418, 'portrait', her, her.does('hold', 'wink'), held.magic('shimmer'), her.magic('hearts')),
  shot(456, 'hero', her, her.does('raise', 'laugh'), held.magic('shimmer'), her.magic('glory', 'sky'), her.magic('sparkle'),
    after(8, her.magic('petals'))),
]);
