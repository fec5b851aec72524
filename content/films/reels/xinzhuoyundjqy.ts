/** On a blackboard world she paints a rainbow, and then wings for herself. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { brush, trinket, trinketRing } from '../things/small';

const cues = FILM_CUES.xinzhuoyundjqy;
const her = doll(cues.figures[0], 'sky');
const pen = prop('brush', brush('rose'), { heldBy: her, size: 1.1 });
const paint = prop('paint', gem('drop', 'rose'), { at: [0.7, 1.9, 0.3] });
const butterfly = prop('butterfly', trinket('butterfly', 'rose'), { at: [0.5, 1.9, 0.3] });
const butterflies = prop('butterflies', trinketRing('butterfly', 'pink'), { at: [0, 0.4, 0] });

export default film(cues, 'chalk', 470, [
  shot(0, 'push', her, her.does('paint', 'smile'), pen.sounds('fx_brush'), pen.magic('shimmer'), after(8, paint.appears(), paint.invites())),
  shot(116, 'wide', her, paint.magic('burst'), paint.vanishes(), her.does('raise', 'joy'), her.magic('rainbow'), pen.magic('shimmer')),
  shot(190, 'still', her, her.does('paint', 'laugh'), pen.sounds('fx_brush'), pen.magic('shimmer'), butterfly.appears(), butterfly.invites()),
  shot(288, 'push', her, butterfly.magic('burst'), butterfly.glides([0, 1.2, -0.35], 60), her.does('lookUp', 'amazed'), her.spins(1, 80), after(40, her.magic('ribbon', 'pink'))),
  shot(379, 'rise', her, butterfly.vanishes(), her.magic('dazzle', 'pink'), her.sounds('jgz'), after(8, her.does('float', 'joy'), her.glides([0, 0.6, 0])), her.magic('sparkle', 'pink')),
  shot(425, 'hero', her, her.does('cheer', 'laugh'), her.magic('hearts'), butterflies.appears(), butterflies.spins(1), butterflies.glides([0, 0.75, 0])),
]);
