/** A dress is spoilt. A fairy paints it with her bottle of colours, and it is more beautiful than before. */
import { FILM_CUES } from '../../../src/features/craft/tailor/story/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { dressForm, sprayBottle } from '../things/dressForm';

const cues = FILM_CUES.penhui_gushi;
const her = doll(cues.figures[0], 'sky', { at: [-0.55, 0, 0.35], turn: 24 });
const fairy = doll(cues.figures[1], 'mint', { at: [0.62, 0, 0.35], turn: -24 });
const stained = prop('stained', dressForm('stained'), { at: [0.02, 0, -0.35] });
/** The player's answer in the talk removes one of these from the film. */
const painted = (['flowers', 'stars'] as const).map((look) => prop(look, dressForm(look), { at: [0.02, 0, -0.35] }));
const bottle = prop('bottle', sprayBottle('rose'), { heldBy: fairy });
const star = prop('star', gem('star', 'gold'), { at: [0.62, 2.3, 0.2] });

export default film(cues, 'roses', 420, [
  shot(0, 'push', [her, stained], her.does('sad', 'sad')),
  shot(91, 'wide', [her, stained, fairy], star.appears(), star.glides([0.62, 0.9, 0.3], 20), star.magic('stardust'), her.does('gasp', 'amazed'),
    after(18, star.vanishes(), fairy.magic('dazzle')), after(24, fairy.appears(), fairy.does('welcome', 'laugh'))),
  shot(140, 'push', fairy, bottle.appears(), fairy.does('raise', 'wink'), bottle.magic('sparkle')),
  shot(226, 'push', [fairy, stained], fairy.does('paint', 'smile'), bottle.magic('stardust'), bottle.sounds('fx_spray'), stained.magic('ribbon', 'rose'), stained.spins(1),
    after(24, stained.magic('dazzle')), after(30, stained.vanishes(), painted.map((dress) => dress.appears()))),
  shot(262, 'push', [her, ...painted, fairy], bottle.vanishes(), her.does('cheer', 'joy'), fairy.does('dance', 'laugh'), painted[0]!.magic('petals'), painted[0]!.magic('sparkle')),
  shot(345, 'push', [her, ...painted, fairy], her.does('idol', 'joy'), fairy.does('wave', 'laugh'), painted[0]!.magic('hearts'), painted[0]!.magic('sparkle')),
]);
