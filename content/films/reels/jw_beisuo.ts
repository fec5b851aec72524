/**
 * A girl finds a beautiful mirror and a shining heart. A tap on the heart, and she floats into the mirror and dozes
 * off. Ribbons with locks guard her sleep.
 */
import { FILM_CUES } from '../../../src/features/collect/seals/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { glass, IN_MIRROR, key } from '../things/magicMirror';
import { blueLocks, blueMirror } from '../things/seals';

const cues = FILM_CUES.jw_beisuo;
const her = doll(cues.figures[0], 'sky', { at: [-1.7, 0, 1], turn: 52 });
const mirror = blueMirror();
const pane = prop('glass', glass('sky'));
const heart = prop('heart', gem('heart', 'rose'), { at: [0.2, 2.6, 0.7], size: 0.9 });
const hope = prop('hope', key('rose'), { at: [1.3, 2.9, 0.5], size: 1.4 });
const locks = blueLocks();

export default film(cues, 'palace', 575, [
  shot(0, 'push', mirror, mirror.magic('sparkle'), mirror.magic('glory', 'pearl')),
  shot(50, 'wide', [her, mirror], her.appears(), her.does('walk', 'smile'), her.sounds('fx_steps'), her.glides([-0.62, 0, 0.95], 56),
    after(58, her.does('gasp', 'amazed'), her.turns(34)), mirror.magic('sparkle')),
  shot(140, 'push', [her, mirror], her.turns(24), her.does('reach', 'joy'), after(16, heart.appears(), heart.sounds('zlvsd_24'), heart.invites(), heart.magic('stardust'))),
  shot(274, 'push', [her, mirror], heart.magic('burst'), heart.glides([0, 1.25, 0.42], 26), her.does('lookUp', 'laugh'),
    after(28, heart.vanishes(), mirror.magic('fountain', 'pearl'))),
  shot(322, 'wide', mirror, her.does('float', 'joy'), her.glides(IN_MIRROR, 34), her.turns(0, 34), her.magic('stardust'), her.sounds('tzz_3'),
    after(30, mirror.magic('dazzle'), pane.appears())),
  shot(374, 'push', mirror, her.does('dream', 'asleep'),
    locks.flatMap(({ ribbon, lock }, index) => after(14 + index * 13, ribbon.appears(), lock.appears(), lock.magic('quietBurst', 'pearl'), lock.sounds('toy_click')))),
  shot(444, 'portrait', her, her.does('dream', 'asleep'), her.magic('hearts'), her.magic('sparkle')),
  shot(514, 'wide', mirror, hope.appears(), hope.sounds('sgxz_5'), hope.glides([0.75, 1.75, 0.9], 40), hope.magic('stardust'), hope.spins(1), mirror.magic('sparkle')),
]);
