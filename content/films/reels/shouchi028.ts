/** Rain falls into a garden. She waves a fan once; the clouds make way, and the rainbow stays on its silk. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { after, doll, film, gemRing, prop, shot } from '../language';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi028;
const her = doll(cues.figures[0], 'sky');
const gift = prop('zlv_ip028_shouchi_01', earned('rainbowFan'), { at: [-0.42, 0.95, 0.2], size: 1.4 });
const held = prop('staff', earned('rainbowFan'), { heldBy: her, size: 1.15 });
const drops = prop('drops', gemRing('drop', 'sky'), { at: [0, 2.6, -0.4], size: 1.2 });

export default film(cues, 'garden', 380, [
  shot(0, 'push', her, her.does('wish', 'asleep'), gift.spins(1, 60), gift.magic('sparkle'), drops.glides([0, 0.3, -0.4], 62)),
  shot(64, 'portrait', her, her.does('offer', 'amazed'), gift.magic('shimmer'), drops.vanishes()),
  shot(104, 'push', her, her.does('hold', 'smile'), gift.glides([-0.2, 1.05, 0.25], 26), gift.grows(1.15, 26),
    after(24, gift.vanishes(), held.appears(), held.magic('burst', 'mint'))),
  shot(142, 'circle', her, her.does('raise', 'laugh'), her.spins(1, 44), her.magic('ribbon', 'sky'), her.magic('petals')),
  shot(193, 'hero', her, her.does('dance', 'joy'), her.magic('fountain', 'sky')),
  shot(230, 'closeUp', her, her.does('hold', 'wink'), held.magic('shimmer')),
  shot(272, 'hero', her, her.does('raise', 'laugh'), her.magic('glory', 'gold'), her.magic('petals'), her.magic('sparkle'),
    after(40, her.magic('petals'))),
]);
