/** A princess knows the way of every star. She calls one down for a friend, and it stays on her staff. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { after, doll, film, gem, gemRing, moon, prop, shot } from '../language';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi005;
const princess = doll(cues.figures[0], 'lilac', { at: [-0.5, 0.9, -0.5], turn: 12 });
const her = doll(cues.figures[1], 'gold', { at: [0.45, 0, 0.1], turn: -12 });
const boat = prop('moon', moon('gold'), { at: [-0.5, 1.55, -0.62], size: 1.2 });
const star = prop('star', gem('star', 'gold'), { at: [1.2, 3.6, -1] });
const gift = prop('gift', earned('starGuide'), { at: [0, 2.6, 0.3], size: 2 });
const held = prop('staff', earned('starGuide'), { heldBy: her, size: 1.15 });
const stars = prop('stars', gemRing('star', 'gold'), { at: [0.2, 0.5, 0] });

export default film(cues, 'stars', 500, [
  shot(0, 'descend', princess, princess.does('dream', 'asleep'), princess.magic('sparkle')),
  shot(60, 'wide', [princess, her], her.does('wave', 'laugh'), princess.does('welcome', 'smile'), princess.glides([-0.45, 0, 0.1]),
    boat.glides([-0.9, 2.9, -2.2])),
  shot(120, 'hero', princess, princess.does('raise', 'smile'), star.glides([-0.4, 2.1, 0.2], 50), star.magic('stardust'), star.sounds('zlvsd_24')),
  shot(176, 'push', [princess, her], star.glides([0, 2.1, 0.3], 40), star.spins(2, 40), star.magic('stardust'),
    princess.does('conjure', 'glad'), her.does('gasp', 'amazed')),
  shot(224, 'push', gift, star.vanishes(), gift.appears(), gift.magic('burst', 'gold'), gift.magic('glory', 'lilac'), gift.spins(1, 36)),
  shot(278, 'portrait', her, her.does('hold', 'joy'), gift.glides([0.24, 1.03, 0.28], 22), gift.grows(1.15, 22),
    after(20, gift.vanishes(), held.appears(), held.magic('burst', 'gold'))),
  shot(330, 'hero', [princess, her], her.does('raise', 'laugh'), princess.does('cheer', 'joy'), stars.appears(), stars.sounds('kp_stars'), stars.glides([0, 2.2, -1.3], 46),
    stars.spins(1, 46), her.magic('glory', 'lilac'), her.magic('sparkle'), princess.magic('sparkle')),
  shot(390, 'circle', her, her.does('raise', 'joy'), held.magic('shimmer', 'gold'), her.magic('ribbon', 'lilac'), her.magic('sparkle')),
  shot(446, 'hero', [princess, her], princess.does('wave', 'laugh'), her.does('hold', 'wink'), her.magic('fireworks', 'lilac')),
]);
