/** A girl dances with five lights. They fly into a round mirror, she follows them, and they turn into its locks. */
import { FILM_CUES } from '../../../src/features/collect/seals/filmCues';
import { TURN } from '../../models/shape/numbers';
import { after, doll, film, gem, prop, shot } from '../language';
import { IN_ROUND_MIRROR } from '../things/magicMirror';
import { FIVE_TONES, moonLocks, moonMirror } from '../things/seals';

const cues = FILM_CUES.ruanxiao_beisuo;
const her = doll(cues.figures[0], 'mint', { at: [0, 0, 0.9] });
const mirror = moonMirror();
const lights = FIVE_TONES.map((tone, index) => {
  const angle = (index / 5) * TURN;
  return prop(`light${index}`, gem('star', tone), { at: [Math.sin(angle) * 0.75, 0.9 + 0.3 * Math.cos(angle * 2), 0.9 + Math.cos(angle) * 0.5] });
});
const locks = moonLocks();

export default film(cues, 'garden', 420, [
  shot(0, 'wide', her, her.does('dance', 'smile'), her.magic('sparkle'), lights.map((light) => light.spins(1))),
  shot(70, 'circle', her, her.does('twirl', 'joy'), her.sounds('toy_musicbox'), her.spins(2), her.magic('ribbon'), lights.map((light) => light.magic('stardust'))),
  shot(140, 'wide', [her, mirror], mirror.appears(), mirror.sounds('zlvsd_24'), mirror.magic('glory', 'pearl'), her.does('lookUp', 'amazed'), her.turns(180),
    lights.flatMap((light, index) => after(20 + index * 6, light.glides([0, 1.45, 0.2], 24), light.magic('stardust')))),
  shot(214, 'push', mirror, lights.map((light) => light.vanishes()), her.does('float', 'amazed'), her.sounds('tzz_3'), her.glides(IN_ROUND_MIRROR, 40),
    her.turns(360, 44), after(30, mirror.magic('dazzle'))),
  shot(272, 'push', mirror, her.does('dream', 'asleep'),
    locks.flatMap((lock, index) => after(index * 11, lock.appears(), lock.magic('quietBurst'), lock.sounds('toy_click')))),
  shot(344, 'wide', mirror, her.magic('sparkle'), locks.map((lock) => lock.magic('shimmer'))),
]);
