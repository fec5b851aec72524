/** She sings to the broken mirror, and it answers. The glass turns into light, and the lyre comes to her. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { after, doll, film, gemRing, prop, shot } from '../language';
import { crack, GLASS } from '../things/mirrorCracks';
import { moonMirror } from '../things/moonMirror';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi012_09;
const her = doll(cues.figures[0], 'rose', { at: [-0.55, 0, 0.35], turn: 16 });
const mirror = prop('mirror', moonMirror(), { at: [0.5, 0.1, -0.5] });
const last = prop('crack', crack(7), { at: [0.5, 0.1 + GLASS.y, -0.5 + GLASS.z] });
const gift = prop('gift', earned('lyre'), { at: [0.5, 1.12, -0.44], size: 1.3 });
const held = prop('staff', earned('lyre'), { heldBy: her, size: 1.15 });
const shards = prop('shards', gemRing('crystal', 'rose'), { at: [0, 0.7, -0.3] });

export default film(cues, 'snow', 440, [
  shot(0, 'wide', [her, mirror], her.does('wish', 'asleep'), gift.magic('shimmer'), her.magic('sparkle')),
  shot(66, 'portrait', her, her.does('conjure', 'smile'), her.magic('fountain'), her.sounds('film_song')),
  shot(118, 'push', mirror, gift.magic('shimmer'), mirror.magic('sparkle'), gift.spins(1, 40), after(16, mirror.sounds('jingzi')),
    after(36, mirror.magic('dazzle'), mirror.magic('quietBurst'), last.vanishes(), mirror.vanishes(), shards.appears())),
  shot(174, 'wide', [her, gift], her.does('gasp', 'amazed'), gift.glides([0.3, 1.6, 0], 46), gift.magic('stardust'),
    shards.spins(1, 160), shards.glides([0, 1.7, -0.8], 110)),
  shot(226, 'push', gift, gift.spins(1, 36), gift.magic('glory', 'rose'), gift.magic('hearts')),
  shot(274, 'portrait', her, her.does('hold', 'joy'), her.turns(0), gift.glides([-0.76, 1.05, 0.55], 26), gift.grows(1.15, 26),
    after(24, gift.vanishes(), held.appears(), held.magic('burst'))),
  shot(328, 'circle', her, her.does('raise', 'laugh'), her.magic('ribbon'), held.magic('shimmer'), shards.glides([-0.5, 2.4, -1], 40)),
  shot(386, 'hero', her, her.does('raise', 'wink'), held.magic('shimmer'), her.magic('glory', 'rose'), her.magic('petals'), her.magic('sparkle')),
]);
