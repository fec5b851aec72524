/** She gathers the last light of the day into a golden spark. It turns into the sun staff, and she rises with it. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { after, doll, film, gem, gemRing, prop, shot } from '../language';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi_zyq;
const her = doll(cues.figures[0], 'gold');
const spark = prop('spark', gem('brilliant', 'gold'), { at: [0, 1.09, 0.27], size: 0.6 });
const gift = prop('gift', earned('sunScales'), { at: [-0.8, 3.1, 0.3], size: 2.4 });
const held = prop('staff', earned('sunScales'), { heldBy: her, size: 1.15 });
const jewels = prop('jewels', gemRing('brilliant', 'rose'), { at: [0, 0.6, 0] });

export default film(cues, 'sunrise', 470, [
  shot(0, 'descend', her, her.does('wish', 'asleep'), her.magic('sparkle')),
  shot(66, 'portrait', her, her.does('conjure'), her.magic('fountain'),
    after(14, spark.appears(), spark.sounds('zlvsd_24'), spark.spins(1), her.looks('amazed'))),
  shot(126, 'hero', her, her.does('lookUp', 'laugh'), spark.glides([-1, 2.6, 0.3]), spark.magic('stardust')),
  shot(172, 'hero', gift, spark.vanishes(), gift.appears(), gift.spins(1, 30), gift.magic('burst', 'gold'),
    gift.magic('glory', 'gold')),
  shot(228, 'push', her, her.does('hold', 'amazed'), gift.glides([-0.2, 1.03, 0.2], 42), gift.grows(1.15, 42),
    gift.magic('stardust', 'gold'), after(40, gift.magic('burst', 'gold'), gift.vanishes(), held.appears())),
  shot(290, 'spiral', her, her.does('raise', 'joy'), her.glides([0, 0.35, 0]), her.magic('ribbon', 'rose'),
    her.magic('fountain'), jewels.appears(), jewels.sounds('jgz'), jewels.spins(1, 150), jewels.glides([0, 2.5, -1.3], 100)),
  shot(362, 'portrait', her, her.does('hold', 'wink'), held.magic('shimmer', 'gold'), her.magic('sparkle')),
  shot(400, 'hero', her, her.does('raise', 'laugh'), her.magic('glory'), her.magic('sparkle'),
    after(18, held.magic('burst', 'gold'), held.magic('shimmer', 'gold'), her.magic('petals'))),
]);
