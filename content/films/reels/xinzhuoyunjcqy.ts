/** She paints a last rainbow, and flies home under it. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { brush } from '../things/small';

const cues = FILM_CUES.xinzhuoyunjcqy;
const her = doll(cues.figures[0], 'sky');
const pen = prop('brush', brush('rose'), { heldBy: her, size: 1.1 });

export default film(cues, 'chalk', 180, [
  shot(0, 'push', her, her.does('paint', 'smile'), pen.sounds('fx_brush'), pen.magic('shimmer')),
  shot(44, 'wide', her, her.does('raise', 'laugh'), her.magic('rainbow'), pen.magic('shimmer')),
  shot(104, 'wide', her, her.does('float', 'joy'), her.glides([0.5, 2.4, -2.2]), her.magic('stardust', 'pink'), her.sounds('jgz'), after(10, her.magic('hearts'))),
]);
