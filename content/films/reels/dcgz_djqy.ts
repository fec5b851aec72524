/** A golden bell hangs in the evening sky. She rings it, and all the small bells answer. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { bell, bellActs, bellRing } from '../things/bell';

const cues = FILM_CUES.dcgz_djqy;
const her = doll(cues.figures[0], 'rose', { at: [-0.3, 0, 0.2] });
const great = prop('bell', bell('rose'), { at: [0.5, 2.2, -0.3], size: 0.95 });
const star = prop('star', gem('star', 'gold'), { at: [0.4, 1.5, 0.4] });
const heart = prop('heart', gem('heart', 'rose'), { at: [0.5, 2.3, 0.3] });
const small = prop('bells', bellRing('rose'), { at: [0, 0.6, 0] });

export default film(cues, 'snow', 440, [
  shot(0, 'still', [her, great], great.repeats(bellActs.hangs), her.does('listen', 'smile'), star.invites()),
  shot(91, 'push', [her, great], great.repeats(bellActs.rings), star.glides([0.5, 1.6, -0.2], 12), after(12, star.magic('quietBurst', 'gold'), star.vanishes()), after(12, great.sounds('film_bell')), great.magic('waves', 'gold'), her.does('gasp', 'amazed')),
  shot(150, 'circle', her, great.repeats(bellActs.rings), after(12, great.sounds('film_bell')), her.does('dance', 'joy'), her.magic('notes', 'gold'), her.spins(1)),
  shot(205, 'still', [her, great], great.repeats(bellActs.hangs), her.does('reach', 'laugh'), heart.appears(), heart.invites()),
  shot(306, 'rise', [her, great], heart.magic('burst'), heart.vanishes(), great.repeats(bellActs.rings), after(12, great.sounds('film_bell')), great.magic('waves', 'gold'), her.does('twirl', 'joy'), her.spins(2),
    small.appears(), after(28, small.sounds('fx_jingle')), small.spins(1), small.glides([0, 1.7, 0])),
  shot(375, 'hero', her, great.repeats(bellActs.rings), after(12, great.sounds('film_bell')), her.does('idol', 'laugh'), her.glides([-0.1, 0, 0.3]), great.glides([0.7, 3, -0.8]), small.glides([0, 0.7, 0]), her.magic('fireworks', 'gold'), her.magic('sparkle')),
]);
