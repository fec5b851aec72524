/** A schoolgirl gets a soap bubble as a present. It holds a dream, in which she wears a gown and rides on a cloud. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { bubble } from '../things/bubble';
import { cloud } from '../things/cloud';
import { trinketRing } from '../things/small';

const cues = FILM_CUES.hskcdjqy;
const her = doll(cues.figures[0], 'lilac', { at: [-0.5, 0, 0.3], turn: 14 });
const fairy = doll(cues.figures[1], 'mint', { at: [0.5, 0.25, -0.1], turn: -14 });
const dream = prop('bubble', bubble('lilac'), { at: [0.3, 1.1, 0.3], size: 0.25 });
const bed = prop('cloud', cloud('lilac', 'asleep'), { at: [0, -0.5, -0.1], size: 1.15 });
const gift = prop('gift', bubble('pink'), { at: [0.6, 1.1, 0.2], size: 0.25 });
const butterflies = prop('butterflies', trinketRing('butterfly', 'lilac'), { at: [0, 0.4, 0] });

export default film(cues, 'sunrise', 790, [
  shot(0, 'wide', [her, fairy], fairy.does('float', 'smile'), fairy.magic('sparkle'), her.does('gasp', 'amazed'), fairy.glides([0.5, 0.1, 0], 50)),
  shot(60, 'push', [her, fairy], fairy.does('offer', 'laugh'), her.does('wish', 'smile'), dream.appears(), dream.invites(), fairy.magic('bubbles')),
  shot(180, 'push', her, dream.glides([-0.5, 0.85, 0.3], 26), dream.grows(1.05, 40), her.does('lookUp', 'amazed'), after(34, her.does('twirl', 'joy'), her.spins(1, 60)),
    after(54, her.magic('dazzle'))),
  shot(262, 'circle', her, dream.magic('burst'), dream.vanishes(), her.does('dance', 'joy'), her.magic('bubbles'), her.magic('sparkle')),
  shot(322, 'wide', [her, fairy], her.does('curtsy', 'smile'), fairy.does('welcome', 'laugh'), gift.appears(), gift.invites()),
  shot(431, 'push', her, gift.magic('burst'), gift.vanishes(), her.does('dream', 'asleep'), her.glides([0, 0.85, 0]), bed.appears(), bed.glides([0, 0.4, -0.05]),
    fairy.glides([0.46, 0.9, -1.7])),
  shot(500, 'rise', her, her.does('dream', 'asleep'), her.glides([0, 1.3, 0]), bed.glides([0, 0.85, -0.05]), bed.magic('stardust'), fairy.does('wave', 'smile'),
    butterflies.appears(), butterflies.spins(1), butterflies.glides([0, 1.9, -0.6])),
  shot(580, 'closeUp', her, her.looks('wink'), her.magic('hearts')),
  shot(639, 'hero', her, her.does('cheer', 'joy'), her.glides([0, 0.6, 0.2]), bed.glides([0, 0.15, 0.1]), her.magic('ribbon')),
  shot(710, 'hero', [her, fairy], her.does('idol', 'laugh'), fairy.glides([0.62, 0.6, -0.3], 24), fairy.does('cheer', 'joy'), her.magic('fireworks', 'lilac'), her.magic('sparkle')),
]);
