/**
 * A traveller finds a green bud as tall as herself. A princess with wings sleeps in it, and takes her along into the
 * air.
 */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { bud, budActs } from '../things/bud';
import { trinketRing } from '../things/small';

/**
 * The order of the cue's figures matters: the first is the traveller, the second the princess.
 */
const cues = FILM_CUES.cgzdjqy;
const guest = doll(cues.figures[0], 'sky', { at: [-0.7, 0, 0.7], turn: 25 });
const her = doll(cues.figures[1], 'mint', { at: [0.3, 0.1, -0.2], size: 0.9 });
/**
 * It shares x and z with the princess, which puts her inside the bud. Move both together.
 */
const pod = prop('bud', bud('mint'), { at: [0.3, 0, -0.2], size: 0.95 });
/**
 * It waits high above the bud, at the same x, and later glides down to 2 over the bud's middle.
 */
const drop = prop('drop', gem('drop', 'mint'), { at: [0.3, 2.9, 0.2] });
const light = prop('light', gem('heart', 'gold'), { at: [0.9, 2, 0.4] });
const blossoms = prop('blossoms', trinketRing('blossom', 'pink'), { at: [0, 0.3, 0] });

/**
 * The first number of each shot is its starting frame, out of 600. The drop's glide and the
 * `after` that bursts it both use 22, so they belong together; the same goes for the golden heart,
 * which flies to the traveller's own x and z. The bud sleeps, opens once and then repeats its open
 * state, and the princess grows from 0.9 to full size only after that.
 */
export default film(cues, 'forest', 600, [
  shot(0, 'wide', [guest, pod], pod.repeats(budActs.sleeps), guest.does('gasp', 'amazed'), pod.magic('sparkle'), drop.appears(), drop.invites()),
  shot(125, 'push', [guest, pod], drop.glides([0.3, 2, -0.2], 22), after(22, drop.magic('burst'), drop.vanishes()), after(24, pod.plays(budActs.opens)),
    her.does('dream', 'asleep')),
  shot(215, 'push', her, pod.repeats(budActs.open), her.magic('fountain'), after(20, her.looks('smile'))),
  shot(262, 'rise', her, her.does('float', 'joy'), her.glides([0.3, 0.7, 0], 60), her.grows(1, 40), her.magic('ribbon')),
  shot(330, 'wide', [guest, her], her.does('reach', 'laugh'), her.glides([0.25, 0.2, 0.2], 40), guest.does('welcome', 'amazed'),
    after(20, light.appears(), light.invites())),
  shot(459, 'push', [guest, her], light.magic('burst'), light.glides([-0.7, 0.9, 0.7], 22), after(22, light.vanishes(), guest.magic('dazzle', 'mint')),
    guest.does('lookUp', 'amazed')),
  shot(505, 'rise', [guest, her], guest.does('float', 'joy'), her.does('float', 'joy'), guest.turns(0), guest.glides([-0.45, 0.9, 0.2]), her.glides([0.35, 1, 0.2]),
    guest.magic('stardust'), her.magic('stardust'), blossoms.appears(), blossoms.spins(1), blossoms.glides([0, 1.8, -0.6])),
  shot(560, 'hero', [guest, her], her.does('cheer', 'laugh'), guest.does('cheer', 'laugh'), her.magic('petals'), guest.magic('sparkle')),
]);
