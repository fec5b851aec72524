/** A lantern carries her small wish away. A lucky cloud of jade comes back with it, and a whole feast besides. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { doll, film, lantern, lanternRing, lotus, prop, shot } from '../language';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi_yry;
const her = doll(cues.figures[0], 'mint');
const wish = prop('wish', lantern('mint'), { size: 1.3 });
const gift = prop('gift', earned('ruyi'), { at: [0.5, 3, -0.2], size: 2.2 });
const held = prop('staff', earned('ruyi'), { heldBy: her, size: 1.15 });
const flower = prop('lotus', lotus('pink'), { size: 0.2 });
const feast = prop('lanterns', lanternRing('rose'), { at: [0, 0.3, 0] });

export default film(cues, 'lanterns', 530, [
  shot(0, 'still', her, her.does('reach', 'smile'), wish.invites(), her.magic('sparkle')),
  shot(61, 'portrait', her, wish.magic('burst', 'gold'), wish.magic('stardust', 'gold'), wish.glides([0.5, 2.6, -0.3]),
    her.does('wish', 'asleep')),
  shot(116, 'hero', her, her.does('lookUp', 'amazed'), wish.glides([0.7, 3.2, -0.6], 40), wish.magic('stardust', 'gold')),
  shot(160, 'push', gift, wish.vanishes(), gift.appears(), gift.spins(1, 34), gift.magic('burst'), gift.magic('glory', 'mint'),
    gift.magic('petals')),
  shot(222, 'wide', her, her.does('welcome', 'laugh'), gift.glides([-0.2, 1.3, 0.35], 52), gift.magic('stardust'),
    gift.grows(1.15, 52), flower.appears(), flower.grows(0.85, 50)),
  shot(284, 'push', her, her.does('hold', 'joy'), gift.vanishes(), held.appears(), held.magic('burst'), her.magic('hearts')),
  shot(330, 'overhead', her, her.does('raise', 'laugh'), her.spins(2), her.magic('ribbon'), feast.appears(), feast.sounds('sgxz_5'),
    feast.spins(1, 200), feast.glides([0, 1.1, 0])),
  shot(396, 'hero', her, her.does('raise', 'joy'), held.magic('shimmer'), feast.glides([0, 2.1, -1.3], 34), her.magic('petals')),
  shot(434, 'hero', her, her.does('hold', 'wink'), held.magic('quietBurst'), her.magic('fireworks', 'mint'), her.magic('sparkle')),
]);
