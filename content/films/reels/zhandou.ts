/**
 * Two girls measure their magic in a dance. The girl of the mirrors wins, and lays five false memories over the other's
 * sleep.
 */
import { FILM_CUES } from '../../../src/features/collect/seals/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { IN_MIRROR, key } from '../things/magicMirror';
import { memories, roseMirror } from '../things/seals';

const cues = FILM_CUES.zhandou;
const her = doll(cues.figures[0], 'pink', { at: [-0.46, 0, 0.9], turn: 30 });
const rival = doll(cues.figures[1], 'lilac', { at: [0.46, 0, 0.9], turn: -30 });
const mirror = roseMirror();
const heart = prop('heart', gem('heart', 'rose'), { at: [-0.35, 1.1, 1.1] });
const star = prop('star', gem('star', 'lilac'), { at: [0.35, 1.1, 1.1] });
const hope = prop('hope', key('rose'), { at: [-1.2, 2.9, 0.5], size: 1.4 });
const plates = memories();

export default film(cues, 'stars', 500, [
  shot(0, 'portrait', her, her.does('proud', 'brave'), her.magic('sparkle')),
  shot(30, 'portrait', rival, rival.does('proud', 'smile'), rival.magic('sparkle')),
  shot(60, 'push', [her, rival], her.does('reach', 'brave'), rival.does('offer', 'laugh'), heart.appears(), star.appears(),
    after(22, heart.glides([0, 1.45, 1.1], 24), star.glides([0, 1.45, 1.1], 24), heart.magic('stardust'), star.magic('stardust'))),
  shot(108, 'circle', [her, rival], heart.magic('burst'), star.magic('quietBurst'), heart.vanishes(), star.vanishes(),
    her.does('twirl', 'joy'), her.spins(2), her.magic('ribbon'), rival.does('twirl', 'joy'), rival.spins(-2), rival.magic('ribbon')),
  shot(180, 'portrait', rival, rival.does('conjure', 'wink'), rival.magic('hearts')),
  shot(218, 'wide', [her, rival], mirror.appears(), mirror.magic('glory'), rival.does('raise', 'smile'), her.does('lookUp', 'amazed')),
  shot(260, 'push', mirror, her.does('float', 'glad'), her.glides(IN_MIRROR, 40), her.turns(0, 40), rival.glides([1.05, 0, 0.75], 30),
    after(36, mirror.magic('dazzle'), her.does('dream', 'asleep'))),
  shot(330, 'wide', [mirror, rival], rival.does('wish', 'smile'), her.magic('hearts'),
    plates.flatMap((plate, index) => after(8 + index * 11, plate.appears(), plate.magic('quietBurst'), plate.sounds('toy_click')))),
  shot(420, 'wide', mirror, rival.vanishes(), rival.magic('dazzle'), her.magic('sparkle'),
    after(8, hope.appears(), hope.glides([-0.7, 1.9, 0.9], 40), hope.spins(1), hope.magic('stardust'))),
]);
