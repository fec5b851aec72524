/** A red kite comes down to her on the wind, and with a tap it carries her over the clouds. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { aboveHer, kite, kiteFlies } from '../things/kite';
import { trinketRing } from '../things/small';

const cues = FILM_CUES.jgzdjqy;
const her = doll(cues.figures[0], 'rose', { at: [-0.15, 0, 0] });
const flyer = prop('kite', kite('rose'), { at: [-1.5, 3.3, -1.4], size: 0.9 });
const blossoms = prop('blossoms', trinketRing('blossom', 'rose'), { at: [0, 0.4, 0] });

export default film(cues, 'garden', 480, [
  shot(0, 'descend', her, flyer.repeats(kiteFlies), her.does('lookUp', 'amazed'), flyer.glides([-0.8, 2.5, -0.5]), flyer.magic('stardust')),
  shot(76, 'push', [her, flyer], flyer.repeats(kiteFlies), her.does('wave', 'laugh'), flyer.grows(0.7, 1), flyer.glides([0.5, 1.8, -0.2])),
  shot(150, 'push', her, flyer.repeats(kiteFlies), her.does('skip', 'joy'), her.leaps([-0.45, 0, 0.2], 40), her.magic('petals'), flyer.glides([0.35, 1.95, -0.2])),
  shot(222, 'portrait', her, her.does('reach', 'smile'), her.glides([-0.25, 0, 0]), flyer.glides([0.6, 1.7, 0])),
  shot(270, 'still', her, flyer.repeats(kiteFlies), her.does('reach', 'laugh'), flyer.grows(0.4), flyer.invites()),
  shot(326, 'rise', [her, flyer], flyer.repeats(kiteFlies), flyer.magic('burst', 'gold'), flyer.grows(0.6, 20), her.does('raise', 'joy'), flyer.glides(aboveHer(-0.25, 0, 0), 18), after(20, flyer.glides(aboveHer(0, 1, 0)), her.glides([0, 1, 0])), her.magic('ribbon')),
  shot(395, 'circle', [her, flyer], flyer.repeats(kiteFlies), her.does('raise', 'laugh'), her.magic('sparkle'), her.glides([0.1, 0.7, 0.1]), flyer.glides(aboveHer(0.1, 0.7, 0.1)),
    blossoms.appears(), blossoms.spins(1), blossoms.glides([0, 0.9, 0])),
  shot(440, 'hero', her, flyer.repeats(kiteFlies), her.glides([0, 0, 0.1], 24), flyer.glides([0.5, 1.9, -0.2], 24), her.does('idol', 'laugh'), her.magic('hearts'), after(4, her.magic('petals'))),
]);
