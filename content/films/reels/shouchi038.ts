/** Sweets rain from a cloud of sugar. One box of glass catches them all, and never gets empty. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { trinket, trinketRing } from '../things/small';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi038;
const her = doll(cues.figures[0], 'pink');
const gift = prop('zlv_ip038_shouchi001', earned('candyDome'), { at: [-0.42, 0.95, 0.2], size: 1.4 });
const held = prop('staff', earned('candyDome'), { heldBy: her, size: 1.15 });
const sweet = prop('sweet', trinket('sweet', 'rose'), { at: [-0.42, 3, 0.2] });
const sweets = prop('sweets', trinketRing('sweet', 'mint'), { at: [0, 2.5, -0.2] });

export default film(cues, 'candy', 360, [
  shot(0, 'push', her, her.does('gasp', 'amazed'), gift.spins(1, 60), gift.magic('sparkle'), sweet.glides([-0.42, 1.9, 0.2], 50)),
  shot(62, 'portrait', her, her.does('offer', 'laugh'), sweet.glides([-0.42, 1.62, 0.2], 20), after(20, sweet.vanishes(), gift.magic('burst'))),
  shot(108, 'wide', her, her.does('cheer', 'joy'), sweets.glides([0, 0.4, -0.2]), sweets.spins(1), gift.glides([-0.1, 2.4, 0.2], 46),
    gift.magic('stardust')),
  shot(168, 'push', her, her.does('hold', 'smile'), sweets.vanishes(), gift.glides([-0.2, 1.03, 0.25], 32), gift.grows(1.15, 32),
    after(30, gift.vanishes(), held.appears(), held.magic('burst'), her.magic('hearts'))),
  shot(222, 'spiral', her, her.does('raise', 'joy'), her.spins(1, 50), her.magic('ribbon'), her.magic('fountain')),
  shot(284, 'hero', her, her.does('raise', 'wink'), held.magic('shimmer'), her.magic('fireworks', 'pink'), her.magic('sparkle')),
]);
