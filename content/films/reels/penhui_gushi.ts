/** A dress is spoilt. A fairy paints it with her bottle of colours, and it is more beautiful than before. */
import { FILM_CUES } from '../../../src/features/craft/tailor/story/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { dressForm, sprayBottle } from '../things/dressForm';

const cues = FILM_CUES.penhui_gushi;
const her = doll(cues.figures[0], 'sky', { at: [-0.55, 0, 0.35], turn: 24 });
const fairy = doll(cues.figures[1], 'mint', { at: [0.62, 0, 0.35], turn: -24 });
const plain = prop('plain', dressForm('pink', false), { at: [0.02, 0, -0.35] });
const painted = prop('painted', dressForm('pink', true), { at: [0.02, 0, -0.35] });
const bottle = prop('bottle', sprayBottle('rose'), { heldBy: fairy });
const star = prop('star', gem('star', 'gold'), { at: [0.62, 2.3, 0.2] });

export default film(cues, 'roses', 420, [
  shot(0, 'push', [her, plain], plain.stands(), her.does('sad', 'sad')),
  shot(66, 'wide', [her, plain], star.appears(), star.glides([0.62, 0.9, 0.3], 26), star.magic('stardust'), her.does('gasp', 'amazed'),
    after(26, star.vanishes(), fairy.magic('dazzle')), after(32, fairy.appears(), fairy.does('welcome', 'laugh'))),
  shot(124, 'portrait', fairy, bottle.appears(), fairy.does('raise', 'wink'), bottle.magic('sparkle')),
  shot(168, 'push', [fairy, plain], fairy.does('paint', 'smile'), fairy.glides([0.5, 0, 0.2], 30), bottle.magic('stardust'), plain.magic('ribbon', 'rose'),
    plain.spins(1), after(48, plain.magic('dazzle')), after(54, plain.vanishes(), painted.appears())),
  shot(246, 'circle', painted, her.glides([-2.2, 0, -0.1], 1), fairy.glides([2.2, 0, -0.1], 1), painted.spins(1), painted.magic('petals'), painted.magic('sparkle')),
  shot(300, 'push', [her, painted, fairy], her.glides([-0.55, 0, 0.35], 1), fairy.glides([0.55, 0, 0.3], 1), bottle.vanishes(), her.does('cheer', 'joy'), fairy.does('dance', 'laugh'), painted.magic('hearts'), painted.magic('sparkle')),
]);
