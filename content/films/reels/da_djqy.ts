/** The lantern princess floats down into a lotus and wakes. A tap on her little lantern lights the whole feast. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, lantern, lanternRing, lotus, prop, shot } from '../language';

const cues = FILM_CUES.da_djqy;
/**
 * She begins 1.5 above the lotus, and the first shot brings her down to 0.05.
 */
const her = doll(cues.figures[0], 'gold', { at: [0, 1.5, 0] });
/**
 * It starts small and grows to 0.9 while she descends, so the blossom opens out beneath her.
 */
const flower = prop('lotus', lotus('pink'), { size: 0.3 });
const light = prop('lantern', lantern('rose'), { at: [0.9, 0.5, 0.4] });
const feast = prop('lanterns', lanternRing('rose'), { at: [0, 0.3, 0] });

/**
 * The small lantern invites in the shot from 104 and bursts as the next one starts at 207. It
 * vanishes at 250, in the same shot that brings the ring of lanterns. The ring rises from 0.3 to
 * 1.1 and then to 2.1; that last glide of 40 frames from 325 ends at 365, just before the final
 * shot at 370.
 */
export default film(cues, 'lanterns', 450, [
  shot(0, 'wide', her, her.does('dream', 'asleep'), her.glides([0, 0.05, 0]), her.magic('sparkle'), flower.grows(0.9)),
  shot(62, 'closeUp', her, her.does('wish'), her.magic('sparkle'), after(14, her.looks('smile'))),
  shot(104, 'push', her, her.does('reach', 'laugh'), light.appears(), light.invites(), light.magic('stardust')),
  shot(207, 'portrait', her, her.does('lookUp', 'amazed'),
    light.magic('burst', 'gold'), light.glides([0.5, 2.6, -0.3]), light.magic('stardust')),
  shot(250, 'overhead', her, her.does('twirl', 'joy'), her.spins(2), her.magic('ribbon'), light.vanishes(),
    feast.appears(), feast.sounds('sgxz_5'), feast.spins(1, 200), feast.glides([0, 1.1, 0])),
  shot(325, 'closeUp', her, her.does('gasp', 'wink'), her.magic('hearts'), feast.glides([0, 2.1, -1.3], 40)),
  shot(370, 'hero', her, her.does('idol', 'laugh'), her.magic('fireworks', 'pink'), her.magic('petals')),
]);
