/** The four films in which a key opens one lock of the blue mirror. With the last one the girl in it wakes. */
import { FILM_CUES } from '../../../src/features/collect/seals/filmCues';
import { figureOf } from '../../models/wardrobe/characters';
import { after, doll, film, prop, shot } from '../language';
import { glass, IN_MIRROR, key, likeness, lockOpens as springs } from '../things/magicMirror';
import { blueLocks, blueMirror } from '../things/seals';

const WHO = 16;

function staging(number: 1 | 2 | 3 | 4) {
  const left = blueLocks().slice(number - 1);
  return { mirror: blueMirror(), pane: prop('glass', glass('sky')), golden: prop('key', key('rose'), { at: [0.4, 0.62, 1], size: 1.1 }), left, ...left[0]! };
}
type Staging = ReturnType<typeof staging>;

/** The key flies to the lock, and the lock springs open. The whole mirror and her face stay in the picture. */
const opens = ({ mirror, golden, lock }: Staging) => {
  const [x, y, z] = lock.start.at;
  return shot(11, 'push', mirror, golden.glides([x, y + 0.2, z + 0.16], 16), golden.magic('stardust'), after(16, golden.spins(1, 12)),
    after(20, lock.plays(springs), after(18, lock.sounds('toy_click')), lock.magic('shimmer', 'gold')), after(30, golden.vanishes()));
};
const fallsOff = ({ lock, ribbon }: Staging) => [lock.magic('burst', 'gold'), ...after(4, lock.vanishes(), ribbon.vanishes(), ribbon.magic('petals'))];
const stands = ({ pane, golden, mirror, left }: Staging) => [pane.stands(), golden.stands(), mirror.magic('sparkle'),
  ...left.flatMap(({ ribbon, lock }) => [ribbon.stands(), lock.stands()])];

export function lockOpens(number: 1 | 2 | 3) {
  const all = staging(number);
  const her = prop('her', likeness(figureOf(WHO), 'sky'));
  return film(FILM_CUES[`jw_kaisuo0${number}`], undefined, 120, [
    shot(0, 'panel', all.mirror, her.stands(), stands(all)),
    opens(all),
    shot(58, 'panel', all.mirror, fallsOff(all), after(10, all.mirror.magic('hearts'))),
  ]);
}

export function lastLockOpens() {
  const cues = FILM_CUES.jw_kaisuo04;
  const all = staging(4);
  const her = doll(cues.figures[0], 'sky', { at: IN_MIRROR });
  return film(cues, undefined, 120, [
    shot(0, 'panel', all.mirror, her.does('dream', 'asleep'), stands(all)),
    opens(all),
    shot(58, 'panel', all.mirror, fallsOff(all), her.does('welcome', 'joy'), after(6, all.pane.vanishes(), her.glides([0, 0, 0.85], 26), her.grows(1.15, 26)),
      after(26, her.does('cheer', 'joy')), after(10, all.mirror.magic('fireworks', 'sky'), her.magic('hearts'))),
  ]);
}
